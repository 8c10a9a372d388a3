import { discountRequest } from '~/base/purchase/requests';
import { purchaseOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { isRefused } from '../core/ask';
import { productToBuy } from '../product/productToBuy';
import type { AppThunk } from '../store';
import { findPromotions, getDiscount, setDiscounts } from './discountCreators';
import { discountOutOfStock } from './discountFamilies';
import { setPurchase } from './purchaseCreators';
import { shipmentsNow } from './shipmentsNow';

interface News {
  /** The products that aren't on sale any more. */
  gone: ProductRecord[];
  /** The applied discount can't be used for this purchase any more. */
  isDiscountGone: boolean;
}

/**
 * Requests the amount of the applied discount again, because it depends on the prices. Resolves to false if the
 * discount can't be used any more.
 */
const discountNow = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { checkout } = getState();
  const { id } = checkout.discounts;
  if (id === undefined) return true;
  const last = await dispatch(getDiscount(discountRequest({ discount: id }, checkout)));
  const isGone = discountOutOfStock.match(last) || isRefused(last);
  if (isGone) dispatch(setDiscounts({}));
  return !isGone;
};

/**
 * Loads everything again on which the price of the purchase depends: its shipments, and its products, because a seller
 * may have sold one, changed its price or ended a promotion meanwhile.
 */
export const purchaseNow = (): AppThunk<Promise<News>> => async (dispatch, getState) => {
  const before = getState().checkout.completeProducts;
  const [found] = await Promise.all([
    Promise.all(before.map((product) => dispatch(productToBuy(product)))),
    dispatch(shipmentsNow()),
  ]);
  // The buyer has started another purchase meanwhile, which must not be changed.
  if (getState().checkout.completeProducts !== before) return { gone: [], isDiscountGone: false };
  dispatch(setPurchase(purchaseOf(found.map(({ product }) => product))));
  await dispatch(findPromotions(false));
  const gone = found.filter(({ isGone }) => isGone).map(({ product }) => product);
  return { gone, isDiscountGone: !gone.length && !(await dispatch(discountNow())) };
};
