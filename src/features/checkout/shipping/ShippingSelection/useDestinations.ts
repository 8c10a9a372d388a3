import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { kindOf, savedOfKind, shippingKinds } from '~/base/purchase/destinations';
import type { AddressRecord } from '~/base/records/shipping';
import { useAnswer } from '~/blocks/useAnswer';
import { useParams } from '~/navigation/useParams';
import { getPickup, getShippingMethods, selectShippingMethod } from '~/state/checkout/shippingCreators';
import type { ChosenDestinations } from '~/state/checkout/shippingFamilies';
import type { AppStore } from '~/state/store';

/** Loads what she saved. Of each kind the first is chosen, until she chooses another one. */
export function useDestinations() {
  const { changedShipping } = useParams<'ShippingSelection'>();
  const { dispatch, getState } = useStore() as AppStore;
  const chosen = () => getState().checkout.shippingMethodSelected;

  const chooseFirst = (saved: AddressRecord[]) => {
    const missing = shippingKinds.filter((kind) => !chosen()[kind] && savedOfKind(kind, saved).length > 0);
    // Another record, though it held the same, would have all prices asked for again.
    if (!missing.length) return;
    const firsts = missing.map((kind) => [kind, savedOfKind(kind, saved)[0]]);
    dispatch(selectShippingMethod({ ...chosen(), ...(Object.fromEntries(firsts) as ChosenDestinations) }));
  };
  const change = useEffectEvent((to: AddressRecord) => {
    const kind = kindOf(to);
    if (kind) dispatch(selectShippingMethod({ ...chosen(), [kind]: to }));
  });
  // Other params come later and leave it as it is: it may have been deleted since.
  useEffect(() => {
    if (changedShipping) change(changedShipping);
  }, [changedShipping]);

  const saved = useAnswer('saved', async () => {
    const last = await dispatch(getShippingMethods());
    if (!getShippingMethods.done.match(last)) return undefined;
    chooseFirst(last.payload);
    return last.payload;
  });
  // For who wants to add an office.
  useEffect(() => {
    void dispatch(getPickup());
  }, [dispatch]);
  return saved;
}
