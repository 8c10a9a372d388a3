/*
 * Binds the shared masked field to a month written as MM/YYYY, with `canBeMonth` as the test for
 * its text. The parent holds the value.
 */
import { StyleSheet } from 'react-native';
import { DateMaskField } from '../shared/DateMaskField';
import { canBeMonth } from './monthYear';

interface MonthYearMaskInputProps {
  monthYear: string;
  setMonthYear: (text: string) => void;
}

export const MonthYearMaskInput = ({ monthYear, setMonthYear }: MonthYearMaskInputProps) => (
  <DateMaskField
    mask="MM/YYYY"
    canBe={canBeMonth}
    accessibilityLabel="Mes y año"
    value={monthYear}
    onChange={setMonthYear}
    style={styles.field}
  />
);

/**
 * The zero minimum width lets the field shrink when a row is narrow.
 */
const styles = StyleSheet.create({ field: { flex: 3, minWidth: 0, paddingHorizontal: 0, fontSize: 15 } });
