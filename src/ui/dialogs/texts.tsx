import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ZofMediumText, ZofText } from '../text';
import { ThemeColors } from '../theme';

export const DialogTitle = ({ children }: { children: ReactNode }) => (
  <ZofMediumText fontSize={20} accessibilityRole="header" style={styles.title}>
    {children}
  </ZofMediumText>
);

/** A text in the look of a message; a view as it comes. */
export const DialogMessage = ({ children }: { children: ReactNode }) =>
  typeof children === 'string' ? (
    <ZofText fontSize={16} style={styles.message}>
      {children}
    </ZofText>
  ) : (
    children
  );

const styles = StyleSheet.create({
  title: { color: ThemeColors.zofRed, textAlign: 'center' },
  message: { marginVertical: 20, textAlign: 'center' },
});
