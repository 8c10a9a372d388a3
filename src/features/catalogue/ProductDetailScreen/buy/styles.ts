import { StyleSheet } from 'react-native';
import { ThemeColors } from '~/ui/theme';

/** The styles of the buttons that share a row. */
export const styles = StyleSheet.create({
  button: { minWidth: 0, paddingHorizontal: 4, borderRadius: 11 },
  half: { width: '48%' },
  twoThirds: { width: '67%' },
  text: { fontSize: 13 },
  longText: { fontSize: 12 },
  busy: { borderColor: ThemeColors.fontColorGray, backgroundColor: ThemeColors.fontColorGray },
});
