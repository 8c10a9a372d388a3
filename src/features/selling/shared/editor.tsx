import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useAnswer, type Answered } from '~/blocks/useAnswer';
import type { ProductRecord } from '~/base/records/product';
import { readBrandsAndSizes } from '~/state/category/creators';
import type { BrandsAndSizes } from '~/state/category/families';
import { catalogService } from '~/state/category/service';
import { ask } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setEditableProduct } from '~/state/product/sellerCreators';

export interface EditorProps {
  /** The product with what was changed so far. */
  product: ProductRecord;
  /** Goes back with these fields changed. The server hears of them from the page of the product. */
  change: (fields: Partial<ProductRecord>) => void;
}

/** The frame of a page that changes one field of a published product: `export default editor(EditProductSize)`. */
export const editor = (Page: ComponentType<EditorProps>) =>
  function Editor() {
    const dispatch = useAppDispatch();
    const navigation = useNavigation();
    const product = useAppSelector((state) => state.product.editableProduct);
    const change = (fields: Partial<ProductRecord>) => {
      dispatch(setEditableProduct(fields));
      navigation.goBack();
    };
    // After a sign-out there is none.
    return product && <Page product={product as ProductRecord} change={change} />;
  };

/** The supplier's agreement under which it is sold: the one that was chosen since, or none, else the present one. */
export const relationOf = ({ partnerRelation, related_partner_relation: present }: ProductRecord) =>
  partnerRelation === undefined ? present : partnerRelation;

/** What can be chosen for a product of this kind, without a trace in the draft of the next one. */
export const useOffered = (product: ProductRecord): Answered<BrandsAndSizes> =>
  useAnswer(
    product.sub_sub_category.id,
    async (kind) => (await ask(() => catalogService.getBrandsAndSizes(kind), readBrandsAndSizes)).body,
  );
