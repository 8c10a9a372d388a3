/*
 * Draws three boxes for a date with a message below them. The typed digits live in `useDateParts`,
 * which gets the date properties unchanged and returns, through `box`, the value, the ref and the
 * handlers of each box. It also refuses digits that don't fit, moves the focus on after the second
 * digit of day and month, and reports the date to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { TextField, type TextFieldProps } from '~/ui/inputs/TextField';
import { ReadAloud } from '~/ui/layout/ReadAloud';
import { fieldStyles } from '~/ui/pickers/field';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useDateParts, type DateProps } from './useDateParts';

/**
 * Used twice: as the visible message and as the text for `ReadAloud`.
 */
const MISFIT = 'Día y mes no forman una fecha válida';

interface BirthDateInputProps extends DateProps {
  radius?: boolean;
  shadow?: boolean;
  /**
   * Drops the white field and its side padding, and leaves the boxes at their full height of 44
   * instead of 34.
   */
  transparent?: boolean;
  /** A line along the bottom. */
  border?: boolean;
  /**
   * Has an effect only together with `border`.
   */
  borderColor?: string;
  fontSize?: number;
}

/** Three boxes for day, month and year. The caller has to check whether the date exists. */
export function BirthDateInput({
  radius = true,
  shadow = true,
  transparent = false,
  border = false,
  borderColor = ThemeColors.black,
  fontSize = 16,
  ...date
}: BirthDateInputProps) {
  // `misfit` is set when a box is left and the month lacks the day: 31 with 02 clears the month
  // and shows the message.
  const { misfit, box } = useDateParts(date);
  // Spread first into each box, so that the year can replace the length 2 by 4 and the key "next"
  // by "done".
  const shared: TextFieldProps = {
    keyboardType: 'number-pad',
    returnKeyType: 'next',
    maxLength: 2,
    style: [styles.box, !transparent && styles.inside, { fontSize }],
  };
  return (
    <View>
      <View
        style={[
          fieldStyles.row,
          transparent ? styles.transparent : fieldStyles.white,
          radius && fieldStyles.round,
          shadow && fieldStyles.shadow,
          border && { borderBottomWidth: 1, borderBottomColor: borderColor },
        ]}
      >
        <TextField {...shared} {...box('day')} accessibilityLabel="Día" placeholder="DD" />
        <ZofText fontSize={fontSize}>/</ZofText>
        <TextField {...shared} {...box('month')} accessibilityLabel="Mes" placeholder="MM" />
        <ZofText fontSize={fontSize}>/</ZofText>
        <TextField
          {...shared}
          {...box('year')}
          accessibilityLabel="Año"
          placeholder="AAAA"
          maxLength={4}
          returnKeyType="done"
        />
      </View>
      <ReadAloud says={misfit ? MISFIT : undefined}>
        {misfit && <ZofText style={styles.message}>{MISFIT}</ZofText>}
      </ReadAloud>
    </View>
  );
}

const styles = StyleSheet.create({
  transparent: { paddingHorizontal: 0 },
  box: {
    width: 60,
    height: 44,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.darkGrey,
    color: ThemeColors.black,
    textAlign: 'center',
  },
  // Lower than the white field, so that the line below the digits lies inside it.
  inside: { height: 34, paddingVertical: 0 },
  message: { marginTop: 5, color: ThemeColors.error },
});
