import type { ProductRecord } from '~/base/records/product';
import type { Answer } from '../core/client';
import { refusal } from '../core/failure';
import { getAttribution } from '../core/marketing/attribution';
import { list, record, type Raw } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { userService } from './service';

let questions = 0;
/** Each answer is the whole cart: one that was overtaken by a later question is old. */
function wholeCart(call: () => Promise<Answer<ProductRecord[]>>) {
  let own = 0;
  return {
    call: () => {
      own = questions += 1;
      return call();
    },
    expect: 200,
    done: (body: Raw<ProductRecord[]>) => ({ payload: { cart: list(body) } }),
    hasPlace: () => own === questions,
  };
}

export const getUserCart = creator(f.getUserCart, () => wholeCart(userService.getUserCart));
export const deleteProductCart = creator(f.deleteProductCart, (productId: number) =>
  wholeCart(() => userService.deleteProductCart(productId)),
);
/** Without a seller the whole cart. */
export const cleanShoppingCart = creator(
  f.cleanShoppingCart,
  (body: { toFavorites: boolean; seller?: number }) => wholeCart(() => userService.cleanShoppingCart(body)),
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
}));
/** Fails when this seller has blocked the user. */
export const checkUserBlocked = creator(f.checkUserBlocked, (seller: number) => ({
  call: () => userService.checkUserBlocked(seller),
  expect: 'any',
  errored: refusal,
}));
