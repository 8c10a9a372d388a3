import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ZofMediumText, ZofText } from '../text';
import { ThemeColors } from '../theme';

export const DialogTitle = ({ children }: { children: ReactNode }) => (
  <ZofMediumText fontSize={20} accessibilityRole="header" style={styles.title}>
    {children}
  </ZofMediumText>
);

/** Styles a text as a message, also a text of several parts. Other elements are rendered as they are. */
export function DialogMessage({ children, fontSize = 16 }: { children: ReactNode; fontSize?: number }) {
  const parts = Children.toArray(children);
  if (parts.length === 0 || parts.some(isValidElement)) return children;
  return (
    <ZofText fontSize={fontSize} style={styles.message}>
      {children}
    </ZofText>
  );
}

const styles = StyleSheet.create({
  title: { color: ThemeColors.zofRed, textAlign: 'center' },
  // Together with the space above the buttons, the message is as far from them as from the title.
  message: { marginTop: 20, marginBottom: 10, textAlign: 'center' },
});
