import type { CarrierRecord, LocalityRecord } from '~/base/records/shipping';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getCarrierOptions } from '~/state/shipping/creators';

/** The marketplace's own offices are called "OFFICE", which users don't know. */
export const nameOf = ({ name, display_name }: CarrierRecord): string =>
  name === 'OFFICE' ? display_name : name;
const idOf = ({ id }: CarrierRecord) => String(id);

/** The ids of carriers. */
export type CarrierChoice = string[] | 'all';

/**
 * Loads the carriers for an address and knows which of them are on: the saved ones, until the seller presses a
 * switch or types another postal code.
 */
export function useCarriersAt(
  locality: LocalityRecord | undefined,
  postalCode: string,
  chosen: CarrierChoice | undefined,
  choose: (carriers: CarrierChoice) => void,
) {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ auth }) => auth.statsPrivate?.shipping_options);

  const place = locality && /^\d{4}$/.test(postalCode) ? `${locality.id} ${postalCode}` : undefined;
  const asked = useAnswer(
    place,
    async () => (await dispatch(getCarrierOptions(locality!.id, postalCode))).body,
  );

  const offered = asked.answer?.map(idOf) ?? [];
  const wanted = chosen ?? saved?.map(idOf) ?? [];
  /** Only carriers that are offered for this address can be on, and are saved. */
  const selection = wanted === 'all' ? offered : offered.filter((id) => wanted.includes(id));
  const isOn = (carrier: CarrierRecord) => selection.includes(idOf(carrier));
  const toggle = (carrier: CarrierRecord) =>
    choose(isOn(carrier) ? selection.filter((id) => id !== idOf(carrier)) : [...selection, idOf(carrier)]);
  return { ...asked, selection, isOn, toggle };
}
export type Carriers = ReturnType<typeof useCarriersAt>;
