import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { useAnswer, type Answered } from '~/blocks/useAnswer';
import { retrieveCategories } from '~/state/category/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getProductById } from '~/state/product/creators';
import { replaceEditableProduct } from '~/state/product/sellerCreators';
import type { AppState } from '~/state/store';
import { whenSaved } from '../shared/useSaving';

/**
 * Loads the product and starts to edit it, without earlier unsaved changes. If the request fails, the copy in the
 * store is used.
 */
export function useProductToEdit(productId: number): Answered<ProductRecord> {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const edited = useAppSelector(({ product }) => product.editableProduct);
  const load = useAnswer(productId, async (id) => {
    // Loads the conditions that each category allows, for the page `EditProductCondition`.
    void dispatch(retrieveCategories());
    await whenSaved(id);
    const last = await dispatch(getProductById(id));
    const held = store.getState().product.selectedProduct[id];
    const product = getProductById.done.match(last) ? last.payload : held;
    // Undefined means that the product keeps its agreement with a supplier, see `relationOf`.
    if (product) dispatch(replaceEditableProduct({ ...product, partnerRelation: undefined }));
    return !!product || undefined;
  });
  const isThere = load.answer && edited?.id === productId;
  return { ...load, answer: isThere ? (edited as ProductRecord) : undefined };
}
