import { useState } from 'react';
import type { NewStore } from '~/base/records/shipping';
import { useWhileHere } from '~/blocks/useWhileHere';
import { saveShippingStore } from '~/state/checkout/shippingCreators';
import { useAppDispatch } from '~/state/hooks';

/**
 * Saves the branch or office where the parcels are collected. `onSaved` is called unless the buyer has left the
 * form.
 */
export function useNewStore(onSaved: () => void) {
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const [saving, setSaving] = useState(false);
  const save = async (store: NewStore) => {
    setSaving(true);
    const last = await whileHere(dispatch(saveShippingStore(store)));
    setSaving(false);
    if (saveShippingStore.done.match(last)) onSaved();
  };
  return { saving, save };
}
