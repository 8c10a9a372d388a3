import { StyleSheet, View } from 'react-native';
import { TextField } from '~/ui/inputs/TextField';
import { Picture } from '~/ui/Picture';

interface AmountFieldProps {
  /** The accessible name. */
  label: string;
  placeholder: string;
  /** 0 leaves the field empty. */
  value: number;
  /** The highest amount. If the user types more, the field changes it to this. */
  most: number;
  onChange: (amount: number) => void;
  hasPencil?: boolean;
}

/** A field for a number of garments. */
export const AmountField = ({ label, value, most, onChange, hasPencil, ...rest }: AmountFieldProps) => (
  <View style={styles.box}>
    <TextField
      {...rest}
      accessibilityLabel={label}
      keyboardType="number-pad"
      value={value ? String(value) : ''}
      onChangeText={(text) => onChange(Math.min(Number(text.replace(/\D/g, '')), most))}
      style={[styles.field, !hasPencil && styles.centred]}
    />
    {hasPencil && <Picture name="edit" size={18} style={styles.pencil} />}
  </View>
);

const styles = StyleSheet.create({
  box: { borderBottomWidth: 1, borderBottomColor: 'rgba(65,64,66,0.3)' },
  field: { height: 40, fontSize: 15 },
  centred: { textAlign: 'center' },
  pencil: { position: 'absolute', right: 4, top: 11, pointerEvents: 'none' },
});
