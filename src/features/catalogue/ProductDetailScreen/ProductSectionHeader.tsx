/*
 * Draws the heading of a section: a title that takes the free width of its row, an optional button
 * with a chevron at the right, and an optional smaller line below. It keeps no state, so what is
 * shown follows from the props.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ProductSectionHeaderProps {
  primaryText: string;
  /**
   * An empty text counts as none, so that no empty line with its margin is drawn.
   */
  secondaryText?: string;
  /**
   * Required even without `action`, though it is not shown then.
   */
  actionLabel: string;
  /** Without an action there is no button. */
  action?: () => unknown;
}

export const ProductSectionHeader = (props: ProductSectionHeaderProps) => (
  <View>
    <View style={styles.row}>
      <ZofMediumText fontSize={20} accessibilityRole="header" style={styles.title}>
        {props.primaryText}
      </ZofMediumText>
      {props.action && (
        <Press onPress={props.action} hitSlop={15} style={styles.action}>
          <ZofText fontSize={14}>{props.actionLabel}</ZofText>
          <Picture name="chevron-right" size={16} />
        </Press>
      )}
    </View>
    {!!props.secondaryText && (
      <ZofLightText fontSize={12} style={styles.secondary}>
        {props.secondaryText}
      </ZofLightText>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { flex: 1 },
  action: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  secondary: { marginTop: 4, color: ThemeColors.warmGray },
});
