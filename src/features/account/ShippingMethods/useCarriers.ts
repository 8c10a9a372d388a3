import { useState } from 'react';
import type { CarrierRecord, LocalityRecord } from '~/base/records/shipping';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getCarrierOptions } from '~/state/shipping/creators';

/** An office of the marketplace is no carrier that people know by its name. */
export const nameOf = ({ name, display_name }: CarrierRecord): string =>
  name === 'OFFICE' ? display_name : name;
const idOf = ({ id }: CarrierRecord) => String(id);

/**
 * Who takes parcels in at this place, and which of them are on: those that are saved, until the seller chooses. A new
 * postal code turns all of them on.
 */
export function useCarriers(locality: LocalityRecord | undefined, postalCode: string) {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ auth }) => auth.statsPrivate?.shipping_options);
  const [chosen, choose] = useState<string[] | 'all'>();

  const place = locality && /^\d{4}$/.test(postalCode) ? `${locality.id} ${postalCode}` : undefined;
  const asked = useAnswer(place, async () => {
    const last = await dispatch(getCarrierOptions(locality!.id, postalCode));
    return getCarrierOptions.done.match(last) ? last.payload.carriersData : undefined;
  });

  const offered = asked.answer?.map(idOf) ?? [];
  const wanted = chosen ?? saved?.map(idOf) ?? [];
  /** Nobody else is saved: who doesn't come to this place is no choice. */
  const selection = wanted === 'all' ? offered : offered.filter((id) => wanted.includes(id));
  const isOn = (carrier: CarrierRecord) => selection.includes(idOf(carrier));
  const toggle = (carrier: CarrierRecord) =>
    choose(isOn(carrier) ? selection.filter((id) => id !== idOf(carrier)) : [...selection, idOf(carrier)]);
  return { ...asked, selection, isOn, toggle, chooseAll: () => choose('all') };
}
export type Carriers = ReturnType<typeof useCarriers>;
