/*
 * A rounded search field with a magnifying glass, which leaves the text and its events to the
 * caller. The placeholder doubles as the label for screen readers.
 */
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { softShadow } from '../layout/shadow';
import { Picture } from '../Picture';
import { ThemeColors } from '../theme';
import { TextField } from './TextField';

/**
 * Only these props can be passed: the look and the search key of the keyboard are set after the
 * spread and stay fixed.
 */
type SearchBarProps = Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'onSubmitEditing' | 'onEndEditing' | 'onBlur' | 'placeholder'
>;

export const SearchBar = (props: SearchBarProps) => (
  <View style={styles.box}>
    <Picture name="search" size={20} />
    <TextField
      accessibilityLabel={props.placeholder}
      {...props}
      returnKeyType="search"
      placeholderTextColor="rgb(190,190,190)"
      style={styles.input}
    />
  </View>
);

/**
 * `minWidth: 0` lets the input shrink beside the icon instead of pushing beyond the box.
 */
const styles = StyleSheet.create({
  box: {
    height: 45,
    marginVertical: 20,
    marginHorizontal: 10,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    borderRadius: 25,
    backgroundColor: ThemeColors.lightGray,
    boxShadow: softShadow,
  },
  input: { flex: 1, height: '100%', minWidth: 0, fontSize: 16, color: 'rgb(110,110,110)' },
});
