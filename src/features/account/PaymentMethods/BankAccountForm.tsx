/*
 * Draws the fields for a payout by bank transfer: holder, tax id, CBU or alias, and bank. The form
 * keeps no text of its own: the values come in through form, and each edit goes out through
 * onChange as just the fields that changed. useBankCheck derives the errors and isWhole from the
 * same values, and isWhole is passed to submit, which renders the caller's button.
 */
import { StyleSheet, View } from 'react-native';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import { NameField } from '~/ui/inputs/NameField';
import { TaxIdBoxes } from '~/ui/inputs/TaxIdBoxes';
import { NotYet } from '~/ui/layout/Ready';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useBankCheck, type BankForm } from './forms';
import { formStyles, type AccountFormProps } from './accountForm';
import { useBanks } from './useBanks';

export function BankAccountForm({ form, onChange, submit }: AccountFormProps<BankForm>) {
  // errorDialog is taken out of the rest, because asked is spread as props onto NotYet and
  // LoadedField, while the dialog is drawn once at the end of the form.
  const { banks, errorDialog, ...asked } = useBanks();
  // Must stay above the early return, since React needs the same hooks in the same order on every
  // render.
  const { isWhole, errors } = useBankCheck(form);
  // Replaces the whole form while the banks load. Texts already typed survive this, because the
  // caller holds them.
  if (asked.loading) return <NotYet {...asked} partOfPage />;

  // An alias may contain letters, dots and hyphens, which a field for digits couldn't take. The
  // limit of 22 characters below fits both, as a CBU has exactly 22 and an alias at most 20.
  const AccountField = form.cbuSelect === 'cbu' ? DigitsField : LabeledTextInput;
  return (
    <View style={formStyles.form}>
      <NameField
        label="Nombre y apellido del titular"
        autoCapitalize="words"
        value={form.name}
        error={errors.name}
        onChangeText={(name) => onChange({ name })}
        style={formStyles.field}
      />
      <CheckedField error={errors.taxId} style={styles.taxId}>
        <ZofText fontSize={16} style={styles.label}>
          CUIT o CUIL
        </ZofText>
        <TaxIdBoxes
          value={[form.cuit1, form.cuit2, form.cuit3]}
          onChange={([cuit1, cuit2, cuit3]) => onChange({ cuit1, cuit2, cuit3 })}
        />
      </CheckedField>
      <AccountField
        label="CBU"
        maxLength={22}
        autoCapitalize="none"
        autoCorrect={false}
        value={form.accountNumber}
        error={errors.accountNumber}
        onChangeText={(accountNumber) => onChange({ accountNumber })}
        style={formStyles.field}
      />
      <CheckedField error={errors.bank} style={styles.bank}>
        <LoadedField {...asked}>
          <DropdownSelect
            title="Seleccionar Banco"
            label="Banco"
            options={banks}
            optName="name"
            optValue="name"
            optSelected={form.bank}
            onSelect={({ name }) => onChange({ bank: name })}
          />
        </LoadedField>
      </CheckedField>
      {submit(isWhole)}
      {errorDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  taxId: { paddingVertical: 10 },
  label: { color: ThemeColors.fontColorGray },
  bank: { marginTop: 14 },
});
