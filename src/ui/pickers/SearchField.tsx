import type { Ref } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { TextField } from '../inputs/TextField';

interface SearchFieldProps {
  inputRef?: Ref<TextInput>;
  /** How many letters the user has to type before options are listed. */
  searchInit: number;
  underlined: boolean;
  onChangeText: (text: string) => void;
}

/** Has no `value`: it is empty whenever the pop-up opens, because that mounts a new field. */
export const SearchField = ({ searchInit, underlined, ...rest }: SearchFieldProps) => (
  <TextField
    {...rest}
    accessibilityLabel="Buscar"
    placeholder={searchInit > 0 ? `Ingrese ${searchInit} letras` : 'Buscar...'}
    autoCorrect={false}
    style={[styles.field, underlined && styles.line]}
  />
);

const styles = StyleSheet.create({
  field: { minHeight: 45, marginHorizontal: 15, fontSize: 15 },
  line: { borderBottomWidth: 1, borderBottomColor: '#AFAFB0' },
});
