import { StyleSheet } from 'react-native';

/** Shared by the column titles and the rows, so that they line up. */
export const columns = StyleSheet.create({
  concept: { width: '50%', paddingLeft: 20, paddingRight: 8 },
  amount: { width: '25%' },
});
