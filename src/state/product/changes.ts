import type { ProductRecord } from '~/base/records/product';
import type { ProductChange } from './service';

/** The fields that are sent when a seller saves a product that she has edited: all of them, changed or not. */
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

/** Whether the server has made a change. `product` is its present record. */
export function hasChange(product: ProductRecord, { partnerRelation, ...change }: ProductChange): boolean {
  // After any change the staff check the product again, so a product that is still rejected wasn't changed.
  if (product.status === 'STATUS_REJECTED') return false;
  // If no agreement is sent, the server keeps the present one. Then there is nothing to compare.
  return isSame(changeOf(product), partnerRelation ? { ...change, partnerRelation } : change);
}

/** Whether two records of a product differ in something that the seller can edit. */
export const differ = (one: ProductRecord, other: ProductRecord): boolean =>
  !isSame(changeOf(one), changeOf(other));

/** The addresses of all photos, as one text. Every uploaded photo gets a new one, also if the server has it already. */
export const photosOf = ({ main_image, secondary_images = [] }: Partial<ProductRecord>): string =>
  [main_image, ...secondary_images].map((photo) => photo?.original).join();
