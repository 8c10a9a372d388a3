/*
 * Edits a tax id as a list of three strings, one for each box. `parts` sets the order and the
 * length of the strings, and the boxes, the empty value and the completeness check all follow it.
 * The caller keeps the value and gets a new list with each change.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';
import { TextField } from './TextField';

const parts = [
  { digits: 2, name: 'Primeros dos dígitos' },
  { digits: 8, name: 'Ocho dígitos del medio' },
  { digits: 1, name: 'Último dígito' },
];

/**
 * A starting value with an empty string for each box. `onChange` maps over the present value, so
 * that has to have all three entries.
 */
export const noTaxId = parts.map(() => '');
/**
 * Compares lengths only: 2, 8 and 1 characters are whole, while a missing or shorter part gives
 * false.
 */
export const isWholeTaxId = (taxId: string[]): boolean =>
  parts.every(({ digits }, i) => taxId[i]?.length === digits);

interface TaxIdBoxesProps {
  value: string[];
  onChange: (value: string[]) => void;
  /** For a dialog: the boxes have a border and a fixed share of the width. */
  framed?: boolean;
}

/** Three boxes for the three parts of a tax id. */
export const TaxIdBoxes = ({ value, onChange, framed }: TaxIdBoxesProps) => (
  <View style={styles.row}>
    {parts.map(({ digits, name }, i) => (
      <Fragment key={name}>
        {i > 0 && <ZofText fontSize={16}> - </ZofText>}
        <TextField
          accessibilityLabel={name}
          keyboardType="number-pad"
          autoComplete="off"
          importantForAutofill="no"
          maxLength={digits}
          value={value[i]}
          onChangeText={(text) => {
            // A number pad doesn't keep other characters out, for example pasted ones: "1a" in the
            // first box becomes "1".
            const typed = text.replace(/\D/g, '').slice(0, digits);
            // Copies the list with one part replaced, so the caller's array isn't changed.
            onChange(value.map((part, of) => (of === i ? typed : part)));
          }}
          style={[
            styles.box,
            framed && styles.framed,
            digits === 8 && (framed ? styles.middle : styles.wide),
          ]}
        />
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: {
    width: '18%',
    height: 44,
    fontSize: 16,
    textAlign: 'center',
    borderColor: ThemeColors.fontColorGray,
    borderBottomWidth: 1,
  },
  framed: { borderWidth: 1, borderRadius: 8 },
  middle: { width: '40%' },
  wide: { flex: 1 },
});
