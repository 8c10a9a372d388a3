import { useState } from 'react';
import { houseNumberError } from '~/base/fieldRules';
import { usePlaces } from '~/blocks/branches/usePlaces';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useWhileHere } from '~/blocks/useWhileHere';
import { navigate } from '~/navigation/navigation';
import { addShippingAddress } from '~/state/checkout/shippingCreators';
import { useAppDispatch } from '~/state/hooks';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';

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

const missing = {
  region: 'Elegí la localidad',
  street: 'Falta la calle',
  number: 'Falta la altura: si no tiene, escribí S/N',
  postalCode: 'Falta el código postal',
  alias: 'Ponele un nombre a esta dirección, por ejemplo Casa',
  firstName: 'Falta el nombre',
  lastName: 'Falta el apellido',
};

const notSaved = {
  title: 'Error',
  message: 'Hubo un error guardando tu domicilio. Por favor revisá los datos cargados.',
};

export function useNewAddress() {
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const errorDialog = useErrorDialog();
  const places = usePlaces();
  const [form, setForm] = useState(empty);
  const [saving, setSaving] = useState(false);
  const region = places.locality.chosen?.id;
  useLeavingQuestion(!saving && Object.values(form).some(Boolean));
  const { additional, ...needed } = form;
  const { isWhole, errors } = useCheckedForm({ ...needed, region }, missing, {
    number: houseNumberError(form.number),
  });

  const field = (name: keyof Form) => ({
    value: form[name] ?? '',
    error: name === 'additional' ? undefined : errors[name],
    onChangeText: (text: string) => setForm((before) => ({ ...before, [name]: text })),
  });
  const save = async () => {
    if (region === undefined) return;
    const { alias, firstName, lastName, ...street } = needed;
    setSaving(true);
    const last = await whileHere(
      dispatch(
        addShippingAddress({
          address: { ...street, additional, region },
          user: { alias, firstName, lastName },
        }),
      ),
    );
    setSaving(false);
    if (addShippingAddress.done.match(last)) {
      setForm(empty);
      navigate('ShippingAddressList', { addressType: 'address' });
    } else errorDialog.tell(last, notSaved);
  };
  return {
    places,
    regionError: errors.region,
    field,
    isWhole,
    saving,
    save,
    errorDialog: errorDialog.dialog,
  };
}
