/*
 * Edits a tax id as an array of strings that the parent holds, one string for each box. `parts`
 * sets both the boxes and the lengths that count as complete, so its order must match the order in
 * the array.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '~/ui/inputs/TextField';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** How many digits each part has, and its share of the width. */
const parts = [
  { digits: 2, width: '18%', name: 'Primeros dos números' },
  { digits: 8, width: '40%', name: 'DNI' },
  { digits: 1, width: '18%', name: 'Último número' },
] as const;

/**
 * Compares lengths only. ['20', '1234567', '3'] fails because the middle part has 7 of 8 digits,
 * and a missing part fails too.
 */
export const isWholeTaxId = (taxId: string[]): boolean =>
  parts.every(({ digits }, i) => taxId[i]?.length === digits);

interface TaxIdBoxesProps {
  value: string[];
  onChange: (value: string[]) => void;
}

/** A tax id in its three parts. */
export const TaxIdBoxes = ({ value, onChange }: TaxIdBoxesProps) => (
  <View style={styles.row}>
    {parts.map(({ digits, width, name }, i) => (
      <Fragment key={name}>
        {i > 0 && <ZofText fontSize={16}> - </ZofText>}
        <TextField
          accessibilityLabel={name}
          keyboardType="number-pad"
          maxLength={digits}
          value={value[i]}
          onChangeText={(text) => {
            const typed = text.replace(/\D/g, '').slice(0, digits);
            // `map` keeps the length of the array, so `value` needs its three parts from the
            // start, even if empty: typing into [] would change nothing.
            onChange(value.map((part, of) => (of === i ? typed : part)));
          }}
          style={[styles.box, { width }]}
        />
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: {
    height: 44,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ThemeColors.fontColorGray,
    fontSize: 16,
    textAlign: 'center',
  },
});
