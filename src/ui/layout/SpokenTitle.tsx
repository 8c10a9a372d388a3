import { StyleSheet } from 'react-native';
import { ZofText } from '../text';

/** The heading of a page that shows something else in its place: it is read aloud, and not seen. */
export const SpokenTitle = ({ children }: { children: string }) => (
  <ZofText accessibilityRole="header" numberOfLines={1} style={styles.unseen}>
    {children}
  </ZofText>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, color: 'transparent', pointerEvents: 'none' },
});
