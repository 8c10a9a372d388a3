import type { ProductRecord } from '~/base/records/product';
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

/** Whether the product has all that was sent. */
export function hasChange(product: ProductRecord, change: ProductChange): boolean {
  // After any change the staff look at it again.
  if (product.status === 'STATUS_REJECTED') return false;
  const now = changeOf(product);
  return (Object.keys(change) as (keyof ProductChange)[]).every(
    // Without one the server keeps the agreement that there was.
    (name) =>
      (name === 'partnerRelation' && change[name] === null) || written(now[name]) === written(change[name]),
  );
}
