import type { ProductRecord } from '~/base/records/product';
import type { Answer } from '../core/client';
import { refusal } from '../core/failure';
import { getAttribution } from '../core/marketing/attribution';
import { list, record, type Raw } from '../core/body';
import { creator } from '../core/request';
import type { AppState } from '../store';
import * as f from './families';
import { userService } from './service';

let questions = 0;
let newest = 0;
/**
 * Each answer is the whole cart. Once a later question has been answered it is old, but what it removed is gone all the
 * same: `stays` tells what it left.
 */
function wholeCart(
  call: () => Promise<Answer<ProductRecord[]>>,
  stays?: (product: ProductRecord) => boolean,
) {
  let own = 0;
  return {
    call: () => {
      own = questions += 1;
      return call();
    },
    expect: 200,
    done: (body: Raw<ProductRecord[]>, { user }: AppState) => {
      const cart = list(body, 'user', 'size');
      if (own < newest) return { payload: { cart: stays ? user.cart.filter(stays) : user.cart } };
      newest = own;
      return { payload: { cart } };
    },
  };
}

export const getUserCart = creator(f.getUserCart, () => wholeCart(userService.getUserCart));
export const deleteProductCart = creator(f.deleteProductCart, (productId: number) =>
  wholeCart(
    () => userService.deleteProductCart(productId),
    ({ id }) => id !== productId,
  ),
);
/** Without a seller the whole cart. */
export const cleanShoppingCart = creator(
  f.cleanShoppingCart,
  (body: { toFavorites: boolean; seller?: number }) =>
    wholeCart(
      () => userService.cleanShoppingCart(body),
      ({ user }) => body.seller !== undefined && user.id !== body.seller,
    ),
);

export const addProductCart = creator(f.addProductCart, (productId: number) => ({
  call: async () => userService.addProductCart(productId, await getAttribution()),
  expect: 200,
  done: () => ({ productId }),
}));
/** One of several: none of them is shown as the one that was just added. */
export const asyncAddProductCart = creator(f.addProductCart, (productId: number) => ({
  call: () => userService.addProductCart(productId),
  expect: 200,
}));

export const getMultiCarriers = creator(f.getMultiCarriers, (sellers: number[]) => ({
  call: () => userService.getMultiCarriers(sellers),
  expect: 200,
  done: (body) => ({ sellersCarriers: record(body) }),
  errored: refusal,
  // A purchase that was begun and left must not name the carriers of the next one.
  list: { append: false },
}));
/** Fails when this seller has blocked the user. */
export const checkUserBlocked = creator(f.checkUserBlocked, (seller: number) => ({
  call: () => userService.checkUserBlocked(seller),
  expect: 'any',
  errored: refusal,
}));
