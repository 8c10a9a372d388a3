import { useState } from 'react';
import { houseNumberError } from '~/base/fieldRules';
import type { UserRecord } from '~/base/records/account';
import { usePlaces, type Step } from '~/blocks/branches/usePlaces';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';

export type SavedAddress = UserRecord['selling_address'];

const formOf = (saved: SavedAddress) => ({
  postalCode: saved?.postal_code ?? '',
  street: saved?.street ?? '',
  streetNumber: String(saved?.number ?? ''),
  additional: saved?.additional ?? '',
});
type Form = ReturnType<typeof formOf>;

const missing = {
  region: 'Elegí la localidad',
  postalCode: 'Falta el código postal',
  street: 'Falta la calle',
  streetNumber: 'Falta la altura: si no tiene, escribí S/N',
};

/** The form of the address. Choosing another province or locality clears the postal code. */
export function useSellingAddress(saved: SavedAddress) {
  const [form, setForm] = useState(() => formOf(saved));
  const places = usePlaces(undefined, undefined, saved?.region);
  const change = (fields: Partial<Form>) => setForm((before) => ({ ...before, ...fields }));
  const clearing = <Item>(step: Step<Item>): Step<Item> => ({
    ...step,
    choose: (item) => {
      step.choose(item);
      change({ postalCode: '' });
    },
  });
  const { postalCode, street, streetNumber: number, additional } = form;
  const region = places.locality.chosen;
  const { isWhole, errors } = useCheckedForm(
    { region, postalCode, street: street.trim(), streetNumber: number.trim() },
    missing,
    {
      postalCode: !/^\d{4}$/.test(postalCode) && 'El código postal tiene 4 dígitos',
      streetNumber: houseNumberError(number),
    },
  );
  return {
    form,
    errors,
    change,
    province: clearing(places.province),
    locality: clearing(places.locality),
    /** The address as the request sends it. Undefined while a field is missing. */
    sellingAddress:
      isWhole && region ? { postalCode, region: region.id, street, number, additional } : undefined,
  };
}
