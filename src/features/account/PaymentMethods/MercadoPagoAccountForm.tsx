/*
 * Draws the fields for a payout to a Mercado Pago account: mail, holder and DNI. The caller holds
 * the values, gets each edit as a partial form through onChange, and supplies the button through
 * submit.
 */
import { View } from 'react-native';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import { NameField } from '~/ui/inputs/NameField';
import { formStyles, type AccountFormProps } from './accountForm';
import { useGatewayCheck, type GatewayForm } from './forms';

export function MercadoPagoAccountForm({ form, onChange, submit }: AccountFormProps<GatewayForm>) {
  // The DNI is kept in cuit1 and must have 7 or 8 digits: "301234" leaves isWhole false, "3012345"
  // is enough. The field's maxLength only guards the upper end.
  const { isWhole, errors } = useGatewayCheck(form);
  return (
    <View style={formStyles.form}>
      <LabeledTextInput
        label="Mail de usuario"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        value={form.email}
        error={errors.email}
        onChangeText={(email) => onChange({ email })}
        style={formStyles.field}
      />
      <NameField
        label="Nombre y apellido como figura en el DNI"
        autoCapitalize="words"
        value={form.name}
        error={errors.name}
        onChangeText={(name) => onChange({ name })}
        style={formStyles.field}
      />
      <DigitsField
        label="DNI"
        maxLength={8}
        value={form.cuit1}
        error={errors.cuit1}
        onChangeText={(cuit1) => onChange({ cuit1 })}
        style={formStyles.field}
      />
      {submit(isWhole)}
    </View>
  );
}
