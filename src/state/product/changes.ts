import type { ProductRecord } from '~/base/records/product';
import type { AppState } from '../store';
import type { ProductChange } from './service';

/** A product as its seller sends it after editing: every field goes along, changed or not. */
export const changeOf = (product: ProductRecord): Required<ProductChange> => ({
  description: product.description,
  condition: product.condition,
  originalPrice: product.original_price,
  sellingPrice: product.selling_price,
  subSubCategory: product.sub_sub_category.id,
  brand: product.brand.id,
  size: product.size.id,
  color: product.color?.id ?? null,
  tags: product.tags.map(({ id }) => id),
  sku: product.sku ?? null,
  partnerRelation: product.partnerRelation?.id ?? null,
});

const written = (value: unknown) => (Array.isArray(value) ? [...value].sort().join() : value);
const isSame = (now: ProductChange, wanted: ProductChange) =>
  (Object.keys(wanted) as (keyof ProductChange)[]).every(
    (name) => written(now[name]) === written(wanted[name]),
  );

/** Whether the product has all that was sent. */
export function hasChange(product: ProductRecord, { partnerRelation, ...change }: ProductChange): boolean {
  // After any change the staff look at it again.
  if (product.status === 'STATUS_REJECTED') return false;
  // Without an agreement the server keeps the one that there was.
  return isSame(changeOf(product), partnerRelation ? { ...change, partnerRelation } : change);
}

/** What the seller changed of the product that she edits isn't sent yet. */
export const hasUnsentChanges = ({ product: { editableProduct, savedProduct } }: AppState): boolean =>
  !!editableProduct &&
  !!savedProduct &&
  !isSame(changeOf(savedProduct), changeOf(editableProduct as ProductRecord));
