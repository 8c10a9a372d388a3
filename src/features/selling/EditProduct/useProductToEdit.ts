import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { useAnswer, type Answered } from '~/blocks/useAnswer';
import { retrieveCategories } from '~/state/category/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getProductById } from '~/state/product/creators';
import { replaceEditableProduct } from '~/state/product/sellerCreators';
import type { AppState } from '~/state/store';

/** Starts editing the product afresh, from what the server says of it, else from what was known before. */
export function useProductToEdit(productId: number | undefined): Answered<ProductRecord> {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const edited = useAppSelector(({ product }) => product.editableProduct);
  const load = useAnswer(productId, async (id) => {
    // The conditions that a kind of product can be sold in.
    void dispatch(retrieveCategories());
    const last = await dispatch(getProductById(id));
    const held = store.getState().product.selectedProduct[id];
    const product = getProductById.done.match(last) ? last.payload : held;
    // Its agreement with a supplier stays, unless another SKU is chosen.
    if (product) dispatch(replaceEditableProduct({ ...product, partnerRelation: undefined }));
    return !!product || undefined;
  });
  const isThere = load.answer && edited?.id === productId;
  return { ...load, answer: isThere ? (edited as ProductRecord) : undefined };
}
