import type { ProductRecord } from '~/base/records/product';
import { isOnSale } from '~/base/sanctions';
import type { AppThunk } from '../store';
import { getProductById, productGone } from './creators';

/**
 * Loads a product again just before it is bought, and tells whether it is no longer on sale. If the request fails, the
 * known product counts.
 */
export const productToBuy =
  (known: ProductRecord): AppThunk<Promise<{ product: ProductRecord; isGone: boolean }>> =>
  async (dispatch) => {
    const last = await dispatch(getProductById(known.id));
    const isRead = getProductById.done.match(last) && last.payload.id === known.id;
    const product = isRead ? last.payload : known;
    return { product, isGone: productGone.match(last) || !isOnSale(product) };
  };
