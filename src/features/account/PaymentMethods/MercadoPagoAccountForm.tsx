import { View } from 'react-native';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import { NameField } from '~/ui/inputs/NameField';
import { formStyles, type AccountFormProps } from './accountForm';
import type { GatewayForm } from './forms';

export const MercadoPagoAccountForm = (props: AccountFormProps<GatewayForm>) => {
  const { form, onChange, isValid, isSaving, onSubmit } = props;
  return (
    <View style={formStyles.form}>
      <LabeledTextInput
        label="Mail de usuario"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        value={form.email}
        onChangeText={(email) => onChange({ email })}
        style={formStyles.field}
      />
      <NameField
        label="Nombre y apellido como figura en el DNI"
        autoCapitalize="words"
        value={form.name}
        onChangeText={(name) => onChange({ name })}
        style={formStyles.field}
      />
      <DigitsField
        label="DNI"
        maxLength={8}
        value={form.cuit1}
        onChangeText={(cuit1) => onChange({ cuit1 })}
        style={formStyles.field}
      />
      <PrimaryButton
        text="CONFIRMAR"
        disabled={!isValid}
        loading={isSaving}
        onPress={onSubmit}
        style={formStyles.submit}
      />
    </View>
  );
};
