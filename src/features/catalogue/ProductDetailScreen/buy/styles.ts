import { StyleSheet } from 'react-native';

/** Of the buttons that share a row. */
export const styles = StyleSheet.create({
  button: { minWidth: 0, paddingHorizontal: 4, borderRadius: 11 },
  half: { width: '48%' },
  twoThirds: { width: '67%' },
  text: { fontSize: 13 },
  longText: { fontSize: 12 },
});
