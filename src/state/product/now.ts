import type { Id } from '~/base/address';
import type { ProductRecord } from '~/base/records/product';
import { record } from '../core/body';
import type { Failure } from '../core/client';
import type { AppThunk } from '../store';
import { productSeen } from './families';
import { productService } from './service';

/**
 * Reads a product of which nobody knows what became of it; the pages and lists that show it follow. Nothing once it is
 * gone.
 */
export const productNow =
  (productId: Id): AppThunk<Promise<ProductRecord | undefined>> =>
  async (dispatch) => {
    try {
      const { data } = await productService.getProductById(productId);
      const product = record(data, 'id', 'status', 'size', 'offers');
      dispatch(productSeen({ payload: product }));
      return product;
    } catch (failure) {
      if ((failure as Failure).status === 404) return undefined;
      throw failure;
    }
  };

/** Whether a product is like this now. */
export const productIs =
  (productId: Id, like: (product: ProductRecord) => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const product = await dispatch(productNow(productId));
    return !!product && like(product);
  };
