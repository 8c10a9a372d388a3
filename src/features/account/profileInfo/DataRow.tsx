import { StyleSheet } from 'react-native';
import { FormField, type FormFieldProps } from '~/ui/inputs/FormField';

/** One of her data, with what can be done about it at the end of its line. Most are there to be read. */
export const DataRow = (props: FormFieldProps) => (
  <FormField disabled {...props} value={props.value ?? ''} containerStyle={styles.row} />
);

const styles = StyleSheet.create({ row: { marginTop: 20 } });
