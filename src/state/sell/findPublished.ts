import type { StatusCount } from '~/base/records/account';
import type { ProductRecord } from '~/base/records/product';
import { authService } from '../auth/service';
import { list } from '../core/body';
import { profileService } from '../profile/service';
import type { SellDraft } from './state';

/** A sale or an approval changes nothing here. Those with an offer are counted under their own status, too. */
const countOf = (counts: StatusCount[]): number =>
  counts.reduce((sum, { status, total }) => (status === 'STATUS_OFFER' ? sum : sum + Number(total)), 0);

/** Spaces and new lines may change on their way. */
const words = (text: string | null) => text?.trim().replace(/\s+/g, ' ');

/** Whether this product says what the draft says. */
export const isLike = (product: ProductRecord, draft: SellDraft): boolean =>
  words(product.description) === words(draft.description) &&
  product.selling_price === Number(draft.sellingPrice) &&
  product.original_price === Number(draft.originalPrice) &&
  product.condition === draft.condition &&
  product.brand.id === draft.brand?.id &&
  product.size.id === draft.size?.id;

/** More than these nobody publishes elsewhere at the same time. */
const NEWEST = 5;

/** Looks among the seller's newest products for the one that was made of a draft. `before` are those she had then. */
export async function findPublished(
  draft: SellDraft,
  before: StatusCount[] | undefined,
): Promise<ProductRecord | undefined> {
  const counts = list((await authService.getProductsTotal()).data);
  if (before && countOf(counts) <= countOf(before)) return undefined;
  const newest = list((await profileService.getMyProducts(1, NEWEST, '')).data, 'size', 'brand');
  return newest.find((product) => isLike(product, draft));
}
