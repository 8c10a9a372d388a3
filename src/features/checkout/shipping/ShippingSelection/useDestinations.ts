import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { kindOf, savedOfKind, shippingKinds } from '~/base/purchase/destinations';
import type { AddressRecord } from '~/base/records/shipping';
import { useAnswer } from '~/blocks/useAnswer';
import { useParams } from '~/navigation/useParams';
import { selectChoice } from '~/state/checkout/selectors';
import { getPickup, getShippingMethods, selectShippingMethod } from '~/state/checkout/shippingCreators';
import type { ChosenDestinations } from '~/state/checkout/shippingFamilies';
import type { AppStore } from '~/state/store';

/** Loads the buyer's saved destinations. The first one of each kind is chosen until she chooses another. */
export function useDestinations() {
  const { choiceId, changedShipping } = useParams<'ShippingSelection'>();
  const { dispatch, getState } = useStore() as AppStore;
  const chosen = () => selectChoice(getState(), choiceId).shippingMethodSelected;

  const chooseFirst = (saved: AddressRecord[]) => {
    const missing = shippingKinds.filter((kind) => !chosen()[kind] && savedOfKind(kind, saved).length > 0);
    // Don't dispatch without a change: a new object in the store would make `useEstimates` load all prices again.
    if (!missing.length) return;
    const firsts = missing.map((kind) => [kind, savedOfKind(kind, saved)[0]]);
    dispatch(
      selectShippingMethod(choiceId, { ...chosen(), ...(Object.fromEntries(firsts) as ChosenDestinations) }),
    );
  };
  const change = useEffectEvent((to: AddressRecord) => {
    const kind = kindOf(to);
    if (kind) dispatch(selectShippingMethod(choiceId, { ...chosen(), [kind]: to }));
  });
  // Runs only if `changedShipping` itself changes. When other params change, the destination may have been deleted.
  useEffect(() => {
    if (changedShipping) change(changedShipping);
  }, [changedShipping]);

  const saved = useAnswer('saved', async () => {
    const last = await dispatch(getShippingMethods());
    if (!getShippingMethods.done.match(last)) return undefined;
    chooseFirst(last.payload);
    return last.payload;
  });
  // The offices are needed when the buyer opens the page to add one.
  useEffect(() => {
    void dispatch(getPickup());
  }, [dispatch]);
  return saved;
}
