import type { StatusCount } from '~/base/records/account';
import type { ProductRecord } from '~/base/records/product';
import { countProducts } from '../auth/productTotals';
import { authService } from '../auth/service';
import { list } from '../core/body';
import type { Answer } from '../core/client';
import { productService } from '../product/service';
import { profileService } from '../profile/service';
import type { AppState } from '../store';
import type { SellPhoto } from './photo';

const countOf = (counts: StatusCount[]): number => {
  const { pendingProducts, sellingProducts } = countProducts(counts);
  return pendingProducts + sellingProducts;
};

/** How many products the seller had when these photos were first sent. */
const known = new WeakMap<SellPhoto[], number>();

/**
 * The answer to an upload may be lost on its way, and the product be there all the same: before photos are sent once
 * more it is looked for, or it would be published twice.
 */
export async function findArrived({ sell, auth }: AppState): Promise<Answer<ProductRecord> | undefined> {
  const before = known.get(sell.images);
  if (before === undefined) {
    const counts = auth.statsPrivate?.COUNTERS_GROUP_PRODUCTS;
    if (counts) known.set(sell.images, countOf(counts));
    return undefined;
  }
  if (countOf(list((await authService.getProductsTotal()).data)) <= before) return undefined;
  const own = '&status[]=STATUS_PENDING_APPROVAL&status[]=STATUS_LIVE';
  const [newest] = list((await profileService.getMyProducts(1, 1, own)).data, 'id', 'description');
  const isSame =
    newest?.description.trim() === sell.description?.trim() &&
    newest?.selling_price === Number(sell.sellingPrice);
  return newest && isSame ? productService.getProductById(newest.id) : undefined;
}
