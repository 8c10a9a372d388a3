import { useState } from 'react';
import type { NewStore } from '~/base/records/shipping';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useWhileHere } from '~/blocks/useWhileHere';
import { saveShippingStore } from '~/state/checkout/shippingCreators';
import { useAppDispatch } from '~/state/hooks';

/**
 * Saves the branch or office where the parcels are collected. `onSaved` is called unless the buyer has left the
 * form. If she leaves before, she is asked about what she has typed of the `recipient`.
 */
export function useNewStore(recipient: Record<string, string>, onSaved: () => void) {
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const [saving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);
  useLeavingQuestion(!saving && !isSaved && Object.values(recipient).some(Boolean));
  const save = async (store: NewStore) => {
    setSaving(true);
    const last = await whileHere(dispatch(saveShippingStore(store)));
    setSaving(false);
    if (!saveShippingStore.done.match(last)) return;
    setSaved(true);
    onSaved();
  };
  return { saving, save };
}
