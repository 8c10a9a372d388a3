import { StyleSheet } from 'react-native';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Says what the seller still has to choose before she can press the button. */
export const MissingNote = ({ children }: { children: string }) => (
  <ZofText fontSize={14} accessibilityLiveRegion="polite" style={styles.text}>
    {children}
  </ZofText>
);

const styles = StyleSheet.create({ text: { color: ThemeColors.error } });
