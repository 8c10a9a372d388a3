import { useState } from 'react';
import type { UserRecord } from '~/base/records/account';
import { usePlaces, type Step } from '~/blocks/branches/usePlaces';

export type SavedAddress = UserRecord['selling_address'];

const formOf = (saved: SavedAddress) => ({
  postalCode: saved?.postal_code ?? '',
  street: saved?.street ?? '',
  streetNumber: String(saved?.number ?? ''),
  additional: saved?.additional ?? '',
});
type Form = ReturnType<typeof formOf>;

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
  const isWhole = !!region && /^\d{4}$/.test(postalCode) && !!street.trim() && !!number.trim();
  return {
    form,
    change,
    province: clearing(places.province),
    locality: clearing(places.locality),
    /** The address as the request sends it. Undefined while a field is missing. */
    sellingAddress: isWhole ? { postalCode, region: region.id, street, number, additional } : undefined,
  };
}
