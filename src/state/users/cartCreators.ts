import type { ProductRecord } from '~/base/records/product';
import type { Answer } from '../core/client';
import { refusal } from '../core/failure';
import { getAttribution } from '../core/marketing/attribution';
import { request, type Request } from '../core/request';
import * as f from './families';
import { userService } from './service';

let asked = 0;
/** Each answer is the whole cart: one that was overtaken by a later question is old. */
function wholeCart(
  family: typeof f.getUserCart | typeof f.deleteProductCart | typeof f.cleanShoppingCart,
  call: () => Promise<Answer<ProductRecord[]>>,
): Request {
  let mine = 0;
  return request(family, {
    call: () => {
      mine = asked += 1;
      return call();
    },
    expect: 200,
    done: ([...cart]) => ({ payload: { cart } }),
    fits: () => mine === asked,
  });
}

export const getUserCart = (): Request => wholeCart(f.getUserCart, userService.getUserCart);
export const deleteProductCart = (productId: number): Request =>
  wholeCart(f.deleteProductCart, () => userService.deleteProductCart(productId));
/** Without a seller the whole cart. */
export const cleanShoppingCart = (body: { toFavorites: boolean; seller?: number }): Request =>
  wholeCart(f.cleanShoppingCart, () => userService.cleanShoppingCart(body));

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
