import { StyleSheet, View } from 'react-native';
import { LoadedField } from '~/blocks/branches/LoadedField';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import { NameField } from '~/ui/inputs/NameField';
import { NotYet } from '~/ui/layout/NotYet';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { BankForm } from './forms';
import { formStyles, type AccountFormProps } from './accountForm';
import { useBanks } from './useBanks';

export function BankAccountForm({ form, onChange, isValid, isSaving, onSubmit }: AccountFormProps<BankForm>) {
  const { banks, errorDialog, ...asked } = useBanks();
  if (asked.loading) return <NotYet loading onRetry={asked.retry} />;

  const AccountField = form.cbuSelect === 'cbu' ? DigitsField : LabeledTextInput;
  return (
    <View style={formStyles.form}>
      <NameField
        label="Nombre y apellido del titular"
        autoCapitalize="words"
        value={form.name}
        onChangeText={(name) => onChange({ name })}
        style={formStyles.field}
      />
      <ZofText fontSize={16} style={styles.label}>
        CUIT o CUIL
      </ZofText>
      <View style={styles.taxId}>
        <View style={styles.short}>
          <DigitsField
            accessibilityLabel="Primeros dos dígitos"
            maxLength={2}
            value={form.cuit1}
            onChangeText={(cuit1) => onChange({ cuit1 })}
            style={[formStyles.field, styles.digits]}
          />
        </View>
        <ZofText> - </ZofText>
        <View style={styles.long}>
          <DigitsField
            accessibilityLabel="Ocho dígitos del medio"
            maxLength={8}
            value={form.cuit2}
            onChangeText={(cuit2) => onChange({ cuit2 })}
            style={[formStyles.field, styles.digits]}
          />
        </View>
        <ZofText> - </ZofText>
        <View style={styles.short}>
          <DigitsField
            accessibilityLabel="Último dígito"
            maxLength={1}
            value={form.cuit3}
            onChangeText={(cuit3) => onChange({ cuit3 })}
            style={[formStyles.field, styles.digits]}
          />
        </View>
      </View>
      <AccountField
        label="CBU"
        maxLength={22}
        autoCapitalize="none"
        autoCorrect={false}
        value={form.accountNumber}
        onChangeText={(accountNumber) => onChange({ accountNumber })}
        style={formStyles.field}
      />
      <View style={styles.bank}>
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
      </View>
      <PrimaryButton
        text="CONFIRMAR"
        disabled={!isValid}
        loading={isSaving}
        onPress={onSubmit}
        style={formStyles.submit}
      />
      {errorDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 10, color: ThemeColors.fontColorGray },
  taxId: { flexDirection: 'row', alignItems: 'center', marginTop: -10 },
  short: { width: 56 },
  long: { flex: 1 },
  bank: { marginTop: 14 },
  digits: { textAlign: 'center' },
});
