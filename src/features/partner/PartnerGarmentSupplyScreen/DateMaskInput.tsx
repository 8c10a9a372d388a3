/*
 * Binds the shared masked field to a delivery date written as DD/MM/YYYY, with `canBeDate` as the
 * test for its text.
 */
import { DateMaskField } from '../shared/DateMaskField';
import { canBeDate } from './deliveryDate';

interface DateMaskInputProps {
  date: string;
  setDate: (text: string) => void;
}

export const DateMaskInput = ({ date, setDate }: DateMaskInputProps) => (
  <DateMaskField
    mask="DD/MM/YYYY"
    canBe={canBeDate}
    accessibilityLabel="Fecha de entrega"
    value={date}
    onChange={setDate}
  />
);
