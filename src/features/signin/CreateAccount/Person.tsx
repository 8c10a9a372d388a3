/*
 * Lays out the birth date and the gender, which aren't typed into an `Entry`, inside `Choice`.
 * Both take their value and error from the form and report back in two steps: `changeText` stores
 * the value and `leave` says that the input has ended.
 */
import { StyleSheet, View } from 'react-native';
import { GENDERS } from '~/base/labels/genders';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ThemeColors } from '~/ui/theme';
import { BirthDateInput } from '../shared/BirthDateInput';
import { Choice } from './Entry';
import type { useCreateAccount } from './useCreateAccount';

/** The fields that a person has to fill in, but not a brand. */
export function Person({ form, changeText, leave }: ReturnType<typeof useCreateAccount>) {
  // An error is undefined until the field is checked and false if it is right, so `!!` marks
  // neither case as failed.
  const { errors, values } = form;
  return (
    <>
      <Choice label="Fecha de nacimiento" failed={!!errors.birthDate}>
        <BirthDateInput
          birthDate={values.birthDate}
          setBirthDate={(date) => changeText('birthDate', date)}
          onEndEditing={() => void leave('birthDate')}
          radius={false}
          shadow={false}
          transparent
          fontSize={16}
        />
      </Choice>
      <Choice label="Género" failed={!!errors.gender}>
        <View style={[styles.line, !!errors.gender && styles.failed]}>
          <View style={styles.select}>
            <DropdownSelect
              title="Seleccioná"
              label="Género"
              options={GENDERS}
              optName="name"
              optValue="value"
              optSelected={values.gender}
              onSelect={({ value }) => {
                // Picking an option both fills in the field and ends the input. The value is
                // stored first, so that the field is left with the new choice in it.
                changeText('gender', value);
                void leave('gender');
              }}
              radius={false}
              shadow={false}
              transparent
              chevronColor={ThemeColors.black}
            />
          </View>
        </View>
      </Choice>
    </>
  );
}

/**
 * `failed` comes after `line` in the style array, so it replaces the colour and keeps the width.
 */
const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderBottomColor: ThemeColors.darkGrey },
  failed: { borderBottomColor: ThemeColors.error },
  // Aligns the text with the texts of the other fields.
  select: { marginHorizontal: -15 },
});
