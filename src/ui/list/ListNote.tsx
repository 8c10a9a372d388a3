import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';

/** Says in the list of a picker or a filter why there are no options. */
export const ListNote = ({ children }: { children: ReactNode }) => (
  <ZofText fontSize={15} accessibilityLiveRegion="polite" style={styles.text}>
    {children}
  </ZofText>
);

export const NoMatches = ({ typed }: { typed: string }) => (
  <ListNote>No encontramos &quot;{typed.trim()}&quot;</ListNote>
);

const styles = StyleSheet.create({
  text: { padding: 15, color: ThemeColors.warmGray, textAlign: 'center' },
});
