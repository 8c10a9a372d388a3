import type { TextFieldProps } from '~/ui/inputs/TextField';
import { RoundField } from './RoundField';
import { writeDate } from './writeDate';

interface DateMaskFieldProps extends Pick<TextFieldProps, 'accessibilityLabel' | 'value' | 'style'> {
  mask: 'DD/MM/YYYY' | 'MM/YYYY';
  /** Whether the text is a date, or the beginning of one. The field accepts no other text. */
  canBe: (text: string) => boolean;
  onChange: (text: string) => void;
}

/** A field for a date. It adds the slashes while the user types. */
export const DateMaskField = ({ mask, canBe, onChange, ...rest }: DateMaskFieldProps) => (
  <RoundField
    {...rest}
    placeholder={mask}
    keyboardType="number-pad"
    maxLength={mask.length}
    onChangeText={(typed) => {
      const text = writeDate(typed, mask);
      if (canBe(text)) onChange(text);
    }}
  />
);
