import type { StatusCount } from '~/base/records/account';
import type { ProductRecord } from '~/base/records/product';
import { authService } from '../auth/service';
import { list } from '../core/body';
import { profileService } from '../profile/service';
import type { SellDraft } from './state';

/**
 * The number of all products, so that a sale or an approval doesn't change it. Products with an offer are left out,
 * because they are counted under their own status too.
 */
const countOf = (counts: StatusCount[]): number =>
  counts.reduce((sum, { status, total }) => (status === 'STATUS_OFFER' ? sum : sum + Number(total)), 0);

/** Makes all spaces and line breaks alike, because the server may change them. */
const words = (text: string | null) => text?.trim().replace(/\s+/g, ' ');

/** Whether the product has the same values as the draft. */
const isLike = (product: ProductRecord, draft: SellDraft): boolean =>
  words(product.description) === words(draft.description) &&
  product.selling_price === Number(draft.sellingPrice) &&
  product.original_price === Number(draft.originalPrice) &&
  product.condition === draft.condition &&
  product.brand.id === draft.brand?.id &&
  product.color?.id === draft.color?.id &&
  product.sub_sub_category.id === draft.selectedSubSubCategory?.id &&
  product.size.id === draft.size?.id;

/** How many products are compared. It is unlikely that the seller has published more on another device meanwhile. */
const NEWEST = 5;

/**
 * Looks for the published product of a draft among the seller's newest products. `before` are the counts of her
 * products before the upload. `isOther` tells which products are known to be made from other drafts: a showroom
 * may publish the same garment in five colours.
 */
export async function findPublished(
  draft: SellDraft,
  before: StatusCount[] | undefined,
  isOther: (id: number) => boolean,
): Promise<ProductRecord | undefined> {
  const counts = list((await authService.getProductsTotal()).data);
  if (before && countOf(counts) <= countOf(before)) return undefined;
  const newest = list((await profileService.getMyProducts(1, NEWEST, '')).data, 'size', 'brand');
  return newest.find((product) => !isOther(product.id) && isLike(product, draft));
}
