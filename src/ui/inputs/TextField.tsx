/*
 * Wraps the native text input with the app's font and colours and with font scaling switched off.
 * The props from `inputEvents(rest)` are spread after the defaults, so one that it returns, such
 * as a placeholder colour, replaces the default above it.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { inputEvents } from '~/platform/input';
import { textSize } from '../text';
import { ThemeColors } from '../theme';

/** The native text field, for callers that set the focus. */
export type FieldRef = TextInput;

export interface TextFieldProps extends TextInputProps {
  inputRef?: Ref<TextInput>;
  disabled?: boolean;
}

/**
 * In the style array later entries win: the caller's `style` over `styles.text`, and what
 * `textSize(style)` returns over both.
 */
export const TextField = ({ inputRef, disabled, style, ...rest }: TextFieldProps) => (
  <TextInput
    ref={inputRef}
    allowFontScaling={false}
    underlineColorAndroid="transparent"
    placeholderTextColor={ThemeColors.warmGray}
    editable={!disabled}
    {...inputEvents(rest)}
    style={[styles.text, style, textSize(style)]}
  />
);

const styles = StyleSheet.create({
  text: { fontFamily: 'Montserrat-Regular', color: ThemeColors.darkGrey },
});
