import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useIsHere } from '~/blocks/useWhileHere';
import { isFailure, isUnsure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { unsentChanges } from '~/state/product/changes';
import { keepUnsaved } from '~/state/product/sellerCreators';
import type { EditedPhoto } from '~/state/sell/photo';
import type { AppStore } from '~/state/store';

/** The last changes of each product. */
const sent = new Map<number, Promise<unknown>>();
/** Resolves when no changes of the product are on their way any more, so that it can be loaded again. */
export const whenSaved = (productId: number) => sent.get(productId);

/**
 * Sends changes of a published product, or its `photos`, and then closes the page. If that fails after the seller has
 * left the page, they wait in the store, and `UnsavedProduct` leads her back to them.
 */
export function useSaving() {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const isHere = useIsHere();
  const { tell, dialog } = useErrorDialog();
  const [isSaving, setSaving] = useState(false);
  const save = async (product: ProductRecord, request: Request, photos?: EditedPhoto[]) => {
    const work = photos ? { photos } : { changes: unsentChanges(getState()) };
    setSaving(true);
    const saving = dispatch(request);
    sent.set(product.id, saving);
    const last = await saving;
    setSaving(false);
    if (isHere()) return isFailure(last) ? tell(last) : navigation.goBack();
    if (isFailure(last)) dispatch(keepUnsaved({ product, unsure: isUnsure(last), ...work }));
  };
  return { save, isSaving, dialog };
}
