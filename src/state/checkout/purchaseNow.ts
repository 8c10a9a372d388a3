import { discountRequest } from '~/base/purchase/requests';
import { purchaseOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { isFailure, isServersFault } from '../core/ask';
import { productToBuy } from '../product/productToBuy';
import type { AppThunk } from '../store';
import { findPromotions, getDiscount, setDiscounts } from './discountCreators';
import { discountOutOfStock } from './discountFamilies';
import { setPurchase } from './purchaseCreators';

/** What can't be bought any more, and whether the discount that was applied takes nothing off now. */
interface News {
  gone: ProductRecord[];
  isDiscountGone: boolean;
}

/** Applies it anew: what it takes off depends on the prices. */
const discountNow = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { checkout } = getState();
  const { id } = checkout.discounts;
  if (id === undefined) return true;
  const last = await dispatch(getDiscount(discountRequest({ discount: id }, checkout)));
  const isRefused = discountOutOfStock.match(last) || (isFailure(last) && !isServersFault(last));
  if (isRefused) dispatch(setDiscounts({}));
  return !isRefused;
};

/** Reads what is bought once more: a seller may have sold it, changed its price or ended a promotion since. */
export const purchaseNow = (): AppThunk<Promise<News>> => async (dispatch, getState) => {
  const before = getState().checkout.completeProducts;
  const found = await Promise.all(before.map((product) => dispatch(productToBuy(product))));
  // Another purchase may have begun.
  if (getState().checkout.completeProducts !== before) return { gone: [], isDiscountGone: false };
  dispatch(setPurchase(purchaseOf(found.map(({ product }) => product))));
  await dispatch(findPromotions());
  const gone = found.filter(({ isGone }) => isGone).map(({ product }) => product);
  return { gone, isDiscountGone: !gone.length && !(await dispatch(discountNow())) };
};
