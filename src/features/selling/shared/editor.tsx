import type { ComponentType } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { useAnswer, type Answered } from '~/blocks/useAnswer';
import { closeUnasked } from '~/navigation/closing';
import { readBrandsAndSizes } from '~/state/category/creators';
import type { BrandsAndSizes } from '~/state/category/families';
import { catalogService } from '~/state/category/service';
import { ask } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setEditableProduct } from '~/state/product/sellerCreators';
import { useChanges } from './unsaved';

export interface EditorProps {
  /** The product with all changes that aren't saved yet. */
  product: ProductRecord;
  /** Keeps these changes and goes back to `EditProduct`, which sends all changes together. */
  change: (fields: Partial<ProductRecord>) => void;
}

/** Wraps a page that edits one field of a published product: `export default editor(EditProductSize)`. */
export const editor = (Page: ComponentType<EditorProps>) =>
  function Editor() {
    const dispatch = useAppDispatch();
    const product = useAppSelector((state) => state.product.editableProduct);
    const { change: keep } = useChanges(product?.id ?? 0);
    const change = (fields: Partial<ProductRecord>) => {
      dispatch(setEditableProduct(fields));
      keep(({ changes }) => ({ changes: { ...changes, ...fields } }));
      closeUnasked();
    };
    // After signing out there is no product.
    return product && <Page product={product as ProductRecord} change={change} />;
  };

/**
 * The agreement with the supplier of the garment. If the seller hasn't changed it, `partnerRelation` is undefined,
 * and the one from the server counts.
 */
export const relationOf = ({ partnerRelation, related_partner_relation: present }: ProductRecord) =>
  partnerRelation === undefined ? present : partnerRelation;

/**
 * Loads the brands, sizes and tags that this product can have. They don't go into the store, where the lists for
 * the product that is being published are.
 */
export const useOffered = (product: ProductRecord): Answered<BrandsAndSizes> =>
  useAnswer(
    product.sub_sub_category.id,
    async (kind) => (await ask(() => catalogService.getBrandsAndSizes(kind), readBrandsAndSizes)).body,
  );
