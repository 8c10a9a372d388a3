import { houseNumberOf } from '~/base/fieldRules';
import { LabeledTextInput, type LabeledTextInputProps } from './LabeledTextInput';

/** For the number of a house: accepts digits, or "S/N" if it has none. */
export const HouseNumberField = ({ onChangeText, ...rest }: LabeledTextInputProps) => (
  <LabeledTextInput
    // It also has letters.
    keyboardType="numbers-and-punctuation"
    autoCorrect={false}
    {...rest}
    onChangeText={(text) => onChangeText?.(houseNumberOf(text))}
  />
);
