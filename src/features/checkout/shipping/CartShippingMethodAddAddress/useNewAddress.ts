/*
 * Keeps the state of the form for a new address, checks it and sends it. Typed texts live in
 * `useSending`, while the province and the locality live in `usePlaces`; the check and the request
 * bring both together. Saving copies the chosen locality into the typed state first, then sends
 * the address and opens the list of home addresses when that is done.
 */
import { houseNumberError } from '~/base/fieldRules';
import type { LocalityRecord } from '~/base/records/shipping';
import { usePlaces } from '~/blocks/branches/usePlaces';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { addShippingAddress } from '~/state/checkout/shippingCreators';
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
  locality?: LocalityRecord;
}
/**
 * `additional` and `locality` are left out, so both start as undefined.
 */
const empty: Form = { street: '', number: '', postalCode: '', alias: '', firstName: '', lastName: '' };

/**
 * The keys are the names of the checked fields. `additional` has no text here because the buyer
 * may leave it empty.
 */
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
  const { typed, change, send, isSending } = useSending('new address', empty);
  // The stored locality is only a starting value for `usePlaces`. It is kept out of `form` so that
  // it is neither checked nor sent as a field.
  const { locality, ...form } = typed;
  const places = usePlaces(undefined, undefined, locality);
  // Undefined as soon as another province is chosen, which makes the form incomplete again.
  const region = places.locality.chosen?.id;
  const { additional, ...needed } = form;
  const { isWhole, errors } = useCheckedForm({ ...needed, region }, missing, {
    number: houseNumberError(form.number),
  });

  const field = (name: keyof typeof form) => ({
    value: form[name] ?? '',
    error: name === 'additional' ? undefined : errors[name],
    // Passes only the changed field, under its own name: typing in 'Calle' gives { street: text }.
    onChangeText: (text: string) => change({ [name]: text }),
  });
  const save = () => {
    // The button is disabled without a locality, but the type of `region` still allows undefined,
    // and the request needs an id.
    if (region === undefined) return;
    // Splits the flat form into the two parts of the request: `street` takes the street, the
    // number and the postal code, and the other three describe the person.
    const { alias, firstName, lastName, ...street } = needed;
    const address = { address: { ...street, additional, region }, user: { alias, firstName, lastName } };
    // If the request fails while the page is closed, it opens again with this locality.
    change({ locality: places.locality.chosen });
    void send('guardar tu domicilio', addShippingAddress(address), {
      onDone: () => navigate('ShippingAddressList', { addressType: 'address' }),
      news: 'Guardamos tu domicilio',
      failure: notSaved,
      // The page belongs to a purchase.
      page: null,
    });
  };
  return { places, regionError: errors.region, field, isWhole, isSending, save };
}
