import type { ProductRecord } from '~/base/records/product';
import { isOnSale } from '~/base/sanctions';
import type { AppThunk } from '../store';
import { getProductById } from './creators';

/** A product just before it is bought. One that can't be read stays as it was known, and is not judged. */
export const productToBuy =
  (known: ProductRecord): AppThunk<Promise<{ product: ProductRecord; isGone: boolean }>> =>
  async (dispatch) => {
    const last = await dispatch(getProductById(known.id));
    const isRead = getProductById.done.match(last) && last.payload.id === known.id;
    return isRead
      ? { product: last.payload, isGone: !isOnSale(last.payload) }
      : { product: known, isGone: false };
  };
