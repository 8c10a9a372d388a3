import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TextField, type TextFieldProps } from './TextField';
import { Picture } from '../Picture';

interface SearchInputProps extends Omit<TextFieldProps, 'style'> {
  /** Used instead of the default rounded shape. */
  style?: StyleProp<ViewStyle>;
}

/** Keeps the typed text in its own state. When `value` changes, it replaces that text. */
export function SearchInput({ value, onChangeText, style, ...rest }: SearchInputProps) {
  const [text, setText] = useState(value ?? '');
  const [given, setGiven] = useState(value);
  if (value !== given) {
    setGiven(value);
    setText(value ?? '');
  }
  const type = (typed: string) => {
    setText(typed);
    onChangeText?.(typed);
  };
  return (
    <View style={[searchField.row, style ?? searchField.shape]}>
      <Picture name="search" size={16} />
      <TextField
        accessibilityLabel={rest.placeholder}
        placeholderTextColor={GREY}
        returnKeyType="search"
        autoCorrect={false}
        {...rest}
        value={text}
        onChangeText={type}
        style={[searchField.text, styles.input]}
      />
    </View>
  );
}

const GREY = 'rgb(110,110,110)';

/** Also for elements that only look like a search field. */
export const searchField = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingHorizontal: 10,
    backgroundColor: 'white',
  },
  shape: { height: 30, borderRadius: 15 },
  text: { flex: 1, minWidth: 0, color: GREY },
});

const styles = StyleSheet.create({
  input: { height: '100%', paddingVertical: 0, paddingHorizontal: 0, fontSize: 15 },
});
