import { MINUTE } from '~/base/dates';
import type { ProductRecord } from '~/base/records/product';
import { list } from '../core/body';
import { inSessionTime } from '../core/session';
import type { Listing } from '../product/forms';
import { profileService } from '../profile/service';
import type { Attempt, SellDraft } from './state';

/** How long the server may still work on an upload after its response was lost, in milliseconds. */
export const SLOWEST = 3 * MINUTE;
/** How long an upload waits for the list of the seller's products, in milliseconds. */
const PATIENCE = 5000;

/** How many products are compared. It is unlikely that the seller has published more on another device meanwhile. */
const NEWEST = 5;
/** More than `NEWEST`, because older ones move up if she deletes some. */
const KNOWN = 10;

const newest = async (count: number) =>
  list((await profileService.getMyProducts(1, count, '')).data, 'size', 'brand');

/** The ids of the products that the seller already has. Undefined if they can't be loaded. */
export const idsBefore = (): Promise<number[] | undefined> =>
  inSessionTime(newest(KNOWN), PATIENCE).then(
    (products) => products.map(({ id }) => id),
    () => undefined,
  );

/** Makes all spaces and line breaks alike, because the server may change them. */
const words = (text: string | null) => text?.trim().replace(/\s+/g, ' ');

/** Products that differ only in these count as alike. */
type Uncompared = 'images' | 'stock' | 'sku' | 'tags' | 'partnerRelation';

/** Whether the product has the same values as the draft. One that is sold is older: she publishes the same again. */
function isLike(product: ProductRecord, draft: SellDraft): boolean {
  const isSame = {
    description: words(product.description) === words(draft.description),
    sellingPrice: product.selling_price === Number(draft.sellingPrice),
    originalPrice: product.original_price === Number(draft.originalPrice),
    condition: product.condition === draft.condition,
    brand: product.brand.id === draft.brand?.id,
    color: product.color?.id === draft.color?.id,
    subSubCategory: product.sub_sub_category.id === draft.selectedSubSubCategory?.id,
    size: product.size.id === draft.size?.id,
  } satisfies Record<Exclude<keyof Listing, Uncompared>, boolean>;
  return product.status !== 'STATUS_FINISHED' && Object.values(isSame).every(Boolean);
}

/**
 * Looks for the product of an upload that has failed. Resolves to undefined if it wasn't published. Rejects if nobody
 * knows yet. `published` returns the products that are known to be made from other drafts: a showroom may publish the
 * same garment in five colours, or twice.
 */
export async function findPublished(
  { draft, before = [], isSent, lostAt = 0 }: Attempt,
  published: () => number[],
): Promise<ProductRecord | undefined> {
  if (!isSent) return undefined;
  const products = await newest(NEWEST);
  const others = [...before, ...published()];
  const found = products.find((one) => !others.includes(one.id) && isLike(one, draft));
  if (!found && Date.now() < lostAt + SLOWEST) throw new Error('the server may still work on it');
  return found;
}
