/*
 * Draws the form for a new home address and leaves its state, checks and request to
 * `useNewAddress`. The province comes before the locality because the localities offered depend on
 * it. Each typed field gets its value, error and change handler from `field`, and the button stays
 * disabled until the hook says that the form is whole.
 */
import { PlacePicker } from '~/blocks/branches/PlacePicker';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { HouseNumberField } from '~/ui/inputs/HouseNumberField';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import { NameField } from '~/ui/inputs/NameField';
import { FormPage } from '../shared/FormPage';
import { useNewAddress } from './useNewAddress';

/** The buyer adds a home address to which purchases can be sent. */
export default function CartShippingMethodAddAddress() {
  useHeader({ title: 'Agregá tu domicilio' });
  // `regionError` comes apart from `field` because the locality is picked from a list rather than
  // typed, so `CheckedField` has to show its error around the picker.
  const { places, regionError, field, isWhole, isSending, save } = useNewAddress();
  return (
    <FormPage>
      <PlacePicker title="Provincia" step={places.province} />
      <CheckedField error={regionError}>
        <PlacePicker title="Localidad" step={places.locality} searchInit={3} />
      </CheckedField>
      <NameField label="Calle" {...field('street')} maxLength={30} autoComplete="street-address" />
      <HouseNumberField label="Altura" {...field('number')} />
      <LabeledTextInput label="Piso / Depto." {...field('additional')} maxLength={15} />
      <DigitsField label="Código Postal" {...field('postalCode')} maxLength={4} />
      <NameField label="Guardar direccion como" {...field('alias')} maxLength={15} />
      <NameField label="Nombre" {...field('firstName')} maxLength={20} />
      <NameField label="Apellido" {...field('lastName')} maxLength={20} />
      <PrimaryButton text="GUARDAR" disabled={!isWhole} loading={isSending} onPress={save} />
    </FormPage>
  );
}
