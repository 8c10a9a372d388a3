/*
 * Keeps the shopping cart, a set of products on the user, and lists the carriers of sellers.
 * Requests that remove products answer with the cart that is left, while adding one answers with
 * an empty object.
 */
import { member } from '../core/call';
import { flag, id, list, optional } from '../core/fields';
import { refuse } from '../core/refuse';
import { mustBeWelcome, theProduct } from '../data/find';
import type { Market, User } from '../data/model';
import { productRecord } from '../data/productRecords';
import { isOnSale } from '../data/products';
import { carriersOf } from '../data/records';
import { like } from '../data/social';

const cartOf = (market: Market, { cart }: User) => [...cart].map((product) => productRecord(market, product));

export const cart = [
  member('GET /users/{user}/shopping/cart', {}, ({ me, market }) => cartOf(market, me)),
  member(
    'POST /users/{user}/shoppings/{productId}/carts',
    { body: { marketingData: (value: unknown) => value } },
    ({ me, market, path }) => {
      // The checks run before the cart changes, so a refused product isn't added. marketingData
      // may be anything, as the handler doesn't read it.
      const product = theProduct(market, path.productId);
      mustBeWelcome(me, product.seller);
      if (product.seller === me) throw refuse(400, 'This is your own product');
      if (!isOnSale(product)) throw refuse(400, 'Product is not live');
      // The cart is a set, so adding a product that is already in it changes nothing.
      me.cart.add(product);
      return {};
    },
  ),
  member('DELETE /users/{user}/shoppings/{productId}/cart', {}, ({ me, market, path }) => {
    me.cart.delete(theProduct(market, path.productId));
    return cartOf(market, me);
  }),
  member(
    'PUT /user/shopping/cart/all',
    { body: { toFavorites: optional(flag), seller: optional(id) } },
    ({ me, market, body }) => {
      // Deleting the current item while looping over a set is well defined in JavaScript and skips
      // no other item.
      for (const product of me.cart) {
        // Without a seller the whole cart is emptied. With seller 5 and products of sellers 5, 5
        // and 9, the one of seller 9 stays.
        if (body.seller !== undefined && product.seller.id !== body.seller) continue;
        me.cart.delete(product);
        if (body.toFavorites) like(me, product, true);
      }
      return cartOf(market, me);
    },
  ),

  member('GET /users/shipping/carriers', { query: { user: list(id) } }, ({ market, query }) =>
    Object.fromEntries(
      query.user.map((seller) => {
        // An unknown seller gets an empty list, so one bad id doesn't fail the request for the
        // others.
        const user = market.users.get(seller);
        return [seller, user ? carriersOf(market, user) : []];
      }),
    ),
  ),
];
