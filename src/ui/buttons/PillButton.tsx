import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '../press';
import { ZofMediumText, ZofText } from '../text';
import { ThemeColors } from '../theme';

interface PillButtonProps {
  text: string;
  /** Shown above the text, for example a count. */
  additionalText?: string | number;
  active?: boolean;
  /** Whether other pills can be active at the same time. */
  several?: boolean;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** One option in a row of options. */
export function PillButton({ text, additionalText, active = false, several, ...rest }: PillButtonProps) {
  const color = active ? ThemeColors.zofRed : ThemeColors.fontColorGray;
  const counted = additionalText !== undefined && additionalText !== '';
  return (
    <Press
      accessibilityRole={several ? 'checkbox' : 'radio'}
      aria-checked={active}
      onPress={rest.onPress}
      style={[styles.pill, { borderColor: color, borderWidth: active ? 3 : 1 }, rest.style]}
    >
      {counted && (
        <ZofMediumText numberOfLines={1} style={[styles.upper, { color }]}>
          {additionalText}
        </ZofMediumText>
      )}
      <ZofText numberOfLines={counted ? 1 : 2} style={[styles.text, counted && styles.under, { color }]}>
        {text}
      </ZofText>
    </Press>
  );
}

const styles = StyleSheet.create({
  pill: {
    // Not `flex: 1`, because in a row that scrolls sideways a pill has to be as wide as its text.
    flexGrow: 1,
    flexShrink: 1,
    height: 56,
    minWidth: 56,
    paddingHorizontal: 10,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  upper: { fontSize: 20, lineHeight: 24 },
  text: { fontSize: 16, textAlign: 'center' },
  under: { lineHeight: 20 },
});
