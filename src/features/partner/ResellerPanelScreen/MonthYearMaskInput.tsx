import { StyleSheet } from 'react-native';
import { RoundField } from '../shared/RoundField';
import { canBeMonth, writeMonth } from './monthYear';

interface MonthYearMaskInputProps {
  monthYear: string;
  setMonthYear: (text: string) => void;
}

/** Takes a month as "MM/YYYY". What can't become one isn't written. */
export const MonthYearMaskInput = ({ monthYear, setMonthYear }: MonthYearMaskInputProps) => (
  <RoundField
    accessibilityLabel="Mes y año"
    placeholder="MM/YYYY"
    keyboardType="number-pad"
    maxLength={7}
    value={monthYear}
    onChangeText={(typed) => {
      const text = writeMonth(typed);
      if (canBeMonth(text)) setMonthYear(text);
    }}
    style={styles.field}
  />
);

const styles = StyleSheet.create({ field: { flex: 3, minWidth: 0, paddingHorizontal: 0, fontSize: 15 } });
