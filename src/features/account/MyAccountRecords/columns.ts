import { StyleSheet } from 'react-native';

/** The titles stand over what they name. */
export const columns = StyleSheet.create({
  concept: { width: '50%', paddingLeft: 20, paddingRight: 8 },
  amount: { width: '25%' },
});
