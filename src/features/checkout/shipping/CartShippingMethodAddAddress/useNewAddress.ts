import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { usePlaces } from '~/blocks/branches/usePlaces';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { addShippingAddress } from '~/state/checkout/shippingCreators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';

interface Form {
  street: string;
  number: string;
  /** Undefined until the buyer types something. */
  additional?: string;
  postalCode: string;
  alias: string;
  firstName: string;
  lastName: string;
}
const empty: Form = { street: '', number: '', postalCode: '', alias: '', firstName: '', lastName: '' };

const notSaved = {
  title: 'Error',
  message: 'Hubo un error guardando tu domicilio. Por favor revisá los datos cargados.',
};

export function useNewAddress() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const errorDialog = useErrorDialog();
  const places = usePlaces();
  const [form, setForm] = useState(empty);
  const [saving, setSaving] = useState(false);
  const region = places.locality.chosen?.id;
  const { additional, ...needed } = form;

  const field = (name: keyof Form) => ({
    value: form[name] ?? '',
    onChangeText: (text: string) => setForm((before) => ({ ...before, [name]: text })),
  });
  const save = async () => {
    if (region === undefined) return;
    const { alias, firstName, lastName, ...street } = needed;
    setSaving(true);
    const last = await dispatch(
      addShippingAddress({
        address: { ...street, additional, region },
        user: { alias, firstName, lastName },
      }),
    );
    setSaving(false);
    if (isFailure(last)) errorDialog.tell(last, notSaved);
    else if (addShippingAddress.done.match(last) && navigation.isFocused())
      navigate('ShippingAddressList', { addressType: 'address' });
  };
  return {
    places,
    field,
    isWhole: region !== undefined && !Object.values(needed).includes(''),
    saving,
    save,
    errorDialog: errorDialog.dialog,
  };
}
