import { discountRequest } from '~/base/purchase/requests';
import { purchaseOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { isRefused } from '../core/ask';
import { productToBuy } from '../product/productToBuy';
import type { AppThunk } from '../store';
import { findPromotions, getDiscount, setDiscounts } from './discountCreators';
import { discountOutOfStock } from './discountFamilies';
import { setPurchase } from './purchaseCreators';
import { selectChoice } from './selectors';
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
const discountNow =
  (choiceId: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const choice = selectChoice(getState(), choiceId);
    const { id } = choice.discounts;
    if (id === undefined) return true;
    const last = await dispatch(getDiscount(choiceId, discountRequest({ discount: id }, choice)));
    const isGone = discountOutOfStock.match(last) || isRefused(last);
    if (isGone) dispatch(setDiscounts(choiceId, {}));
    return !isGone;
  };

/**
 * Loads everything again on which the price of a choice depends: its shipments, and its products, because a seller
 * may have sold one, changed its price or ended a promotion meanwhile.
 */
export const purchaseNow =
  (choiceId: number): AppThunk<Promise<News>> =>
  async (dispatch, getState) => {
    const { completeProducts: products } = selectChoice(getState(), choiceId);
    const [found] = await Promise.all([
      Promise.all(products.map((product) => dispatch(productToBuy(product)))),
      dispatch(shipmentsNow(choiceId)),
    ]);
    dispatch(setPurchase(choiceId, purchaseOf(found.map(({ product }) => product))));
    await dispatch(findPromotions(choiceId, false));
    const gone = found.filter(({ isGone }) => isGone).map(({ product }) => product);
    return { gone, isDiscountGone: !gone.length && !(await dispatch(discountNow(choiceId))) };
  };
