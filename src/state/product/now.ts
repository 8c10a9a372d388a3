import type { Id } from '~/base/address';
import type { ProductRecord } from '~/base/records/product';
import { record } from '../core/body';
import type { Failure } from '../core/client';
import { readNow } from '../core/now';
import type { AppThunk } from '../store';
import { productGone, productSeen } from './families';
import { productService } from './service';

/**
 * Loads a product, so that all pages and lists show it as it is now. Returns undefined if it no longer exists. Rejects
 * if the request fails.
 */
export const productNow =
  (productId: Id): AppThunk<Promise<ProductRecord | undefined>> =>
  async (dispatch) => {
    const load = readNow(
      () => productService.getProductById(productId),
      (body) => record(body, 'id', 'status', 'size', 'offers'),
      (payload) => productSeen({ payload }),
    );
    try {
      return await dispatch(load);
    } catch (failure) {
      if ((failure as Failure).status !== 404) throw failure;
      dispatch(productGone({ payload: { productId } }));
      return undefined;
    }
  };

/** Loads a product and checks it with `like`. Returns false if it no longer exists. */
export const productIs =
  (productId: Id, like: (product: ProductRecord) => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const product = await dispatch(productNow(productId));
    return !!product && like(product);
  };
