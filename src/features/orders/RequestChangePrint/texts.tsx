/*
 * Three text components, a centred heading, a step and a warning, which only wrap their children
 * in the shared styles at the bottom.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface TextOf {
  children: ReactNode;
}

export const Title = ({ children }: TextOf) => (
  <ZofMediumText fontSize={20} accessibilityRole="header" style={styles.title}>
    {children}
  </ZofMediumText>
);
export const Step = ({ children }: TextOf) => (
  <ZofText fontSize={16} style={styles.text}>
    {children}
  </ZofText>
);
/**
 * Takes its spacing and line height from the same style as Step, so a change to that style moves
 * both; only the font and the colour differ.
 */
export const Warning = ({ children }: TextOf) => (
  <ZofMediumText fontSize={16} style={[styles.text, styles.red]}>
    {children}
  </ZofMediumText>
);

const styles = StyleSheet.create({
  title: { paddingTop: 24, paddingBottom: 8, textAlign: 'center' },
  text: { paddingTop: 12, paddingHorizontal: 24, lineHeight: 23, textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
