import { RoundField } from '../shared/RoundField';
import { canBeDate, writeDate } from './deliveryDate';

interface DateMaskInputProps {
  date: string;
  setDate: (text: string) => void;
}

/** Takes a date as "DD/MM/YYYY". What can't become one isn't written. */
export const DateMaskInput = ({ date, setDate }: DateMaskInputProps) => (
  <RoundField
    accessibilityLabel="Fecha de entrega"
    placeholder="DD/MM/YYYY"
    keyboardType="number-pad"
    maxLength={10}
    value={date}
    onChangeText={(typed) => {
      const text = writeDate(typed);
      if (canBeDate(text)) setDate(text);
    }}
  />
);
