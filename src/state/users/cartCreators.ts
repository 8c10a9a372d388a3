import type { ProductRecord } from '~/base/records/product';
import type { Answer } from '../core/client';
import { getAttribution } from '../core/marketing/attribution';
import { list, record, type Raw } from '../core/body';
import { creator } from '../core/request';
import type { AppState } from '../store';
import * as f from './families';
import { userService } from './service';

let lastSent = 0;
let lastRead = 0;
const readCart = (body: Raw<ProductRecord[]>) => list(body, 'user', 'size');
/** For `find` of a deed: loads the cart, and resolves to false if it isn't as it should be. */
const cartWhere = async (isRight: (cart: ProductRecord[]) => boolean) => {
  const { data } = await userService.getUserCart();
  return isRight(readCart(data)) && (data as unknown as ProductRecord[]);
};

/**
 * The steps of a request whose response is the whole cart. If the response to a later request has already
 * arrived, this one is outdated. Then only the products that the request has removed are removed: `stays`
 * returns false for them.
 */
function wholeCart(
  call: () => Promise<Answer<ProductRecord[]>>,
  stays?: (product: ProductRecord) => boolean,
) {
  let number = 0;
  return {
    call: () => {
      number = lastSent += 1;
      return call();
    },
    deed: stays && (() => ({ find: () => cartWhere((cart) => cart.every(stays)) })),
    expect: 200,
    done: (body: Raw<ProductRecord[]>, { user }: AppState) => {
      const cart = readCart(body);
      if (number < lastRead) return { payload: { cart: stays ? user.cart.filter(stays) : user.cart } };
      lastRead = number;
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
/** Without `seller` empties the whole cart. */
export const cleanShoppingCart = creator(
  f.cleanShoppingCart,
  (body: { toFavorites: boolean; seller?: number }) =>
    wholeCart(
      () => userService.cleanShoppingCart(body),
      ({ user }) => body.seller !== undefined && user.id !== body.seller,
    ),
);

const addition = (productId: number) => ({
  deed: () => ({ find: () => cartWhere((cart) => cart.some(({ id }) => id === productId)) }),
  expect: 200,
  dialog: true,
});
export const addProductCart = creator(f.addProductCart, (productId: number) => ({
  ...addition(productId),
  call: () => userService.addProductCart(productId, getAttribution()),
  done: () => ({ productId }),
}));
/** For adding several products, none of which is then shown as the one that was just added. */
export const asyncAddProductCart = creator(f.addProductCart, (productId: number) => ({
  ...addition(productId),
  call: () => userService.addProductCart(productId),
}));

export const getMultiCarriers = creator(f.getMultiCarriers, (sellers: number[]) => ({
  call: () => userService.getMultiCarriers(sellers),
  expect: 200,
  done: (body) => ({ sellersCarriers: record(body) }),
  // A late response for an earlier purchase must not replace the carriers of the next one.
  list: { append: false },
}));
/** Fails when this seller has blocked the user. */
export const checkUserBlocked = creator(f.checkUserBlocked, (seller: number) => ({
  call: () => userService.checkUserBlocked(seller),
  expect: 'any',
}));
