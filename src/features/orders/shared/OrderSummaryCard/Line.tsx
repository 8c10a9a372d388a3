/*
 * Draws one row of the order summary: a label on the left, optionally followed by an icon, and an
 * amount on the right. The flag for the total changes the font weight and the colour of both texts
 * together, so they can't drift apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZofLightText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface LineProps {
  label: string;
  amount: string;
  /** For the line with the total. */
  strong?: boolean;
  /** Shown after the label. */
  icon?: ReactNode;
}

export function Line({ label, amount, strong, icon }: LineProps) {
  const Text = strong ? ZofMediumText : ZofLightText;
  return (
    <View style={styles.line}>
      <View style={styles.label}>
        <Text fontSize={16} style={strong && styles.strong}>
          {label}
        </Text>
        {icon}
      </View>
      <Text fontSize={16} style={strong && styles.strong}>
        {amount}
      </Text>
    </View>
  );
}

/**
 * The label's box takes all the free width, which pushes the amount to the right edge however
 * short the label is.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  strong: { color: ThemeColors.zofRed },
});
