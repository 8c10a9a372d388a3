/*
 * Sends an edited product with `editProduct` and reacts to how the request ends. The caller has to
 * render `dialog` itself, because a failure is told only there.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { changeOf } from '~/state/product/changes';
import { editProduct } from '~/state/product/sellerCreators';

export function useSaving() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { tell, dialog } = useErrorDialog();
  const [isSaving, setSaving] = useState(false);
  const save = async (product: ProductRecord) => {
    setSaving(true);
    const last = await dispatch(editProduct(product.id, changeOf(product)));
    setSaving(false);
    // The page stays open after a failure. After a success it closes only while it has the focus,
    // so a seller who has opened another page during the request isn't taken away from it.
    if (isFailure(last)) tell(last);
    else if (navigation.isFocused()) navigation.goBack();
  };
  return { save, isSaving, dialog };
}
