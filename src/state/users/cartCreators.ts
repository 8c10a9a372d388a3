import type { ProductRecord } from '../../base/records/product';
import { refusal } from '../core/failure';
import { getAttribution } from '../core/marketing/attribution';
import { request, type Request } from '../core/request';
import * as f from './families';
import { userService } from './service';

const wholeCart = ([...cart]: ProductRecord[]) => ({ payload: { cart } });

export const getUserCart = (): Request =>
  request(f.getUserCart, { call: userService.getUserCart, expect: 200, done: wholeCart });

/** Dispatch what it gives: the request starts once the attribution service has answered. */
export async function addProductCart(productId: number): Promise<Request> {
  const marketingData = await getAttribution();
  return request(f.addProductCart, {
    call: () => userService.addProductCart(productId, marketingData),
    expect: 200,
    done: () => ({ productId }),
  });
}
/** One of several: none of them is shown as the one that was just added. */
export const asyncAddProductCart = (productId: number): Request =>
  request(f.addProductCart, { call: () => userService.addProductCart(productId), expect: 200 });

export const deleteProductCart = (productId: number): Request =>
  request(f.deleteProductCart, {
    call: () => userService.deleteProductCart(productId),
    expect: 200,
    done: wholeCart,
  });
/** Without a seller the whole cart. */
export const cleanShoppingCart = (body: { toFavorites: boolean; seller?: number }): Request =>
  request(f.cleanShoppingCart, {
    call: () => userService.cleanShoppingCart(body),
    expect: 200,
    done: wholeCart,
  });

export const getMultiCarriers = (sellers: number[]): Request =>
  request(f.getMultiCarriers, {
    call: () => userService.getMultiCarriers(sellers),
    expect: 200,
    done: ({ ...sellersCarriers }) => ({ sellersCarriers }),
    errored: refusal,
  });
/** Fails when this seller has blocked the user. */
export const checkUserBlocked = (seller: number): Request =>
  request(f.checkUserBlocked, {
    call: () => userService.checkUserBlocked(seller),
    expect: 'any',
    errored: refusal,
  });
