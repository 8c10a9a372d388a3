import { StyleSheet } from 'react-native';
import { ZofText } from '../text';

/** An invisible heading for screen readers, for a page without a visible title. */
export const SpokenTitle = ({ children }: { children: string }) => (
  <ZofText accessibilityRole="header" numberOfLines={1} style={styles.unseen}>
    {children}
  </ZofText>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, color: 'transparent', pointerEvents: 'none' },
});
