import type { ProductRecord } from '~/base/records/product';
import { isOnSale } from '~/base/sanctions';
import type { AppThunk } from '../store';
import { getProductById } from './creators';

/**
 * Loads a product again just before it is bought, and tells whether it is no longer on sale. If the request fails, the
 * known product counts as still on sale.
 */
export const productToBuy =
  (known: ProductRecord): AppThunk<Promise<{ product: ProductRecord; isGone: boolean }>> =>
  async (dispatch) => {
    const last = await dispatch(getProductById(known.id));
    const isRead = getProductById.done.match(last) && last.payload.id === known.id;
    return isRead
      ? { product: last.payload, isGone: !isOnSale(last.payload) }
      : { product: known, isGone: false };
  };
