import { LabeledTextInput, type LabeledTextInputProps } from './LabeledTextInput';

/** For names: a blank alone is none. */
export const NameField = ({ onChangeText, ...rest }: LabeledTextInputProps) => (
  <LabeledTextInput {...rest} onChangeText={(text) => onChangeText?.(text === ' ' ? '' : text)} />
);
