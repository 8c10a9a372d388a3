/*
 * Draws a checkbox whose state is held by the parent: a press only calls `onPress`, and the tick
 * changes once `checked` arrives with a new value. An `accessibilityLabel` takes precedence over
 * `label` as the name that is read out.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface CartCheckBoxProps {
  label?: string;
  /** What a screen reader says if there is no `label`. */
  accessibilityLabel?: string;
  checked: boolean;
  onPress: () => void;
  /**
   * Applied after the box's own style, so it can override that, for example the minimum height of
   * 45.
   */
  style?: StyleProp<ViewStyle>;
}

export const CartCheckBox = ({ label, accessibilityLabel, checked, onPress, style }: CartCheckBoxProps) => (
  <Press
    label={accessibilityLabel ?? label}
    accessibilityRole="checkbox"
    aria-checked={checked}
    onPress={onPress}
    style={[styles.box, style]}
  >
    <Picture name={checked ? 'check-square' : 'square'} size={22} tint={ThemeColors.warmGray} />
    {label !== undefined && (
      <ZofText fontSize={15} style={styles.label}>
        {label}
      </ZofText>
    )}
  </Press>
);

const styles = StyleSheet.create({
  box: { minHeight: 45, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  label: { color: ThemeColors.warmGray },
});
