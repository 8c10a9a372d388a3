/*
 * Keeps the address form, checks it and turns it into the body of the request. The saved record
 * becomes the starting values, and useSending holds what is typed over them. The locality comes
 * from usePlaces, whose steps are wrapped so that a choice there also updates the form.
 */
import { houseNumberError } from '~/base/fieldRules';
import type { UserRecord } from '~/base/records/account';
import { usePlaces, type Step } from '~/blocks/branches/usePlaces';
import { useSending } from '~/blocks/sending/useSending';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
import type { CarrierChoice } from './useCarriersAt';

export type SavedAddress = UserRecord['selling_address'];

/**
 * Turns absent values into empty strings for the inputs. A saved number 12 becomes '12'.
 */
const formOf = (saved: SavedAddress) => ({
  region: saved?.region,
  postalCode: saved?.postal_code ?? '',
  street: saved?.street ?? '',
  streetNumber: String(saved?.number ?? ''),
  additional: saved?.additional ?? '',
  /** The carriers that she has switched on. Undefined while they are the saved ones. */
  carriers: undefined as CarrierChoice | undefined,
});
type Form = ReturnType<typeof formOf>;

/**
 * Messages for required fields that are empty; additional isn't among them because it is optional.
 */
const missing = {
  region: 'Elegí la localidad',
  postalCode: 'Falta el código postal',
  street: 'Falta la calle',
  streetNumber: 'Falta la altura: si no tiene, escribí S/N',
};

/**
 * The form of the address and its carriers, which `send` saves. Choosing another province or locality clears the postal
 * code.
 */
export function useSellingAddress(saved: SavedAddress) {
  const held = formOf(saved);
  const { typed: form, change, forget, ...sending } = useSending('selling address', held);
  // Compares contents, as held is a new object on each render. A carrier choice counts as a change
  // even if it equals the saved one, because held has undefined there.
  const isChanged = JSON.stringify(form) !== JSON.stringify(held);
  useLeavingQuestion(isChanged && !sending.isSending, undefined, forget);
  const places = usePlaces(undefined, undefined, form.region);
  const clearing = <Item>(step: Step<Item>, regionOf: (item: Item) => Form['region']): Step<Item> => ({
    ...step,
    // Moves the step on first, then stores the region. For a province that is undefined, so the
    // old locality doesn't stay in the form.
    choose: (item) => {
      step.choose(item);
      change({ region: regionOf(item), postalCode: '' });
    },
  });
  const { postalCode, street, streetNumber: number, additional } = form;
  const region = places.locality.chosen;
  // Street and number are trimmed for this check, so spaces alone count as missing.
  const { isWhole, errors } = useCheckedForm(
    { region, postalCode, street: street.trim(), streetNumber: number.trim() },
    missing,
    {
      postalCode: !/^\d{4}$/.test(postalCode) && 'El código postal tiene 4 dígitos',
      streetNumber: houseNumberError(number),
    },
  );
  return {
    ...sending,
    form,
    errors,
    change,
    province: clearing(places.province, () => undefined),
    locality: clearing(places.locality, (item) => item),
    /** The address as the request sends it. Undefined while a field is missing. */
    sellingAddress:
      isWhole && region ? { postalCode, region: region.id, street, number, additional } : undefined,
  };
}
