import type { TextFieldProps } from '~/ui/inputs/TextField';
import { RoundField } from './RoundField';
import { writeDate } from './writeDate';

interface DateMaskFieldProps extends Pick<TextFieldProps, 'accessibilityLabel' | 'value' | 'style'> {
  mask: 'DD/MM/YYYY' | 'MM/YYYY';
  /** Whether this can be a date, or the beginning of one. Nothing else is written. */
  canBe: (text: string) => boolean;
  onChange: (text: string) => void;
}

/** Takes a date and puts its slashes in place. */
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
