import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { useAnswer, type Answered } from '~/blocks/useAnswer';
import { retrieveCategories } from '~/state/category/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getProductById } from '~/state/product/creators';
import { hasUnsentChanges, unsentChanges } from '~/state/product/changes';
import { keepUnsaved, replaceEditableProduct, setEditableProduct } from '~/state/product/sellerCreators';
import type { AppState } from '~/state/store';
import { whenSaved } from '../shared/useSaving';

/**
 * Loads the product and starts to edit it. Of earlier changes it has only those that wait in `product.unsaved`. If the
 * request fails, the copy in the store is used.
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
    if (!product) return undefined;
    // A list that a notification has opened over the page can open another product in it. Then nobody has asked her
    // whether she wants to lose the changes of the last one.
    const state = store.getState();
    const { savedProduct: other } = state.product;
    if (other && hasUnsentChanges(state))
      dispatch(keepUnsaved({ product: other, changes: unsentChanges(state), unsure: false }));
    const { changes } = store.getState().product.unsaved.find((one) => one.product.id === id) ?? {};
    // Undefined means that the product keeps its agreement with a supplier, see `relationOf`.
    dispatch(replaceEditableProduct({ ...product, partnerRelation: undefined }));
    if (changes) dispatch(setEditableProduct(changes));
    return true;
  });
  const isThere = load.answer && edited?.id === productId;
  return { ...load, answer: isThere ? (edited as ProductRecord) : undefined };
}
