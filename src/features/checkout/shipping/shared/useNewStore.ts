import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { NewStore } from '~/base/records/shipping';
import { saveShippingStore } from '~/state/checkout/shippingCreators';
import { useAppDispatch } from '~/state/hooks';

/**
 * Saves the branch or office where the parcels are collected. `onSaved` is called unless the buyer has left the
 * form.
 */
export function useNewStore(onSaved: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [saving, setSaving] = useState(false);
  const save = async (store: NewStore) => {
    setSaving(true);
    const last = await dispatch(saveShippingStore(store));
    setSaving(false);
    if (saveShippingStore.done.match(last) && navigation.isFocused()) onSaved();
  };
  return { saving, save };
}
