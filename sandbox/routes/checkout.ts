/*
 * Prices a purchase under promotions and discounts, and starts it. The pricing and buying requests
 * send productsByOrder, which parcelsOf turns from ids into products and a destination. Promotions
 * and discounts are then worked out from a quote for each parcel, whereas creating the order hands
 * the parcels to startPurchase. Prices are not taken from the request.
 */
import { member } from '../core/call';
import { id, list, optional, record, text, type Values } from '../core/fields';
import { destinationOf } from '../data/destinations';
import { found, theProduct } from '../data/find';
import type { Market, User } from '../data/model';
import { finalPrice } from '../data/products';
import { promotionOf } from '../data/records';
import { sum } from '../trade/amounts';
import { findDiscount, offeredTo, worth } from '../trade/discounts';
import { purchaseRecord } from '../trade/orderRecords';
import { startPurchase } from '../trade/purchases';
import { freeShipping, type Parcel, productsCost, quote } from '../trade/quote';

// The app also sends what it expects the shipping to cost. The server works that out itself.
const sent = { products: list(id), shippingAddress: id };
/**
 * One entry stands for one order with its own destination, so two entries become two parcels and
 * are quoted apart.
 */
const productsByOrder = list(record(sent));

/**
 * Products are looked up in the whole market, but the destination is looked up through the buyer.
 */
const parcelsOf = (market: Market, me: User, all: Values<typeof sent>[]): Parcel[] =>
  all.map(({ products, shippingAddress }) => ({
    products: products.map((wanted) => theProduct(market, wanted)),
    to: destinationOf(me, shippingAddress),
  }));

/** What a purchase would cost, and the purchase itself. */
export const checkout = [
  member(
    'POST /users/{user}/promotions',
    { body: { promotion: list(id), productsByOrder } },
    ({ me, market, body }) => {
      const parcels = parcelsOf(market, me, body.productsByOrder);
      const quotes = parcels.map((parcel) => quote(market, parcel, body.promotion));
      const applied = quotes.flatMap(({ promotions }) => promotions);
      // These are the prices without the chosen promotions, the base from which the saving is
      // measured.
      const usual = parcels.flatMap(({ products }) => products.map(finalPrice));
      // The value is what the promotions save on products. Usual prices of 1000 and 500 with a
      // quoted cost of 1350 give 150. Next to the two totals, the answer has one key for each
      // applied promotion id.
      return {
        value: sum([...usual, -productsCost(quotes)]),
        valueShipping: freeShipping(applied),
        ...Object.fromEntries(
          applied.map((one) => [one.id, { id: one.id, promotion: promotionOf(one.seller) }]),
        ),
      };
    },
  ),

  member(
    'POST /users/{user}/discounts',
    {
      body: {
        discount: optional(text),
        code: optional(text),
        productsByOrder,
        previousPromotions: optional(list(id)),
      },
    },
    ({ me, market, body }) => {
      // A missing or empty discount falls back to code, so either field can name it.
      const discount = found(findDiscount(market, body.discount || body.code));
      // The quotes include the promotions chosen before, so the discount is valued on top of them.
      // None chosen means an empty list.
      const quotes = parcelsOf(market, me, body.productsByOrder).map((parcel) =>
        quote(market, parcel, body.previousPromotions ?? []),
      );
      return { id: discount.id, discount: worth(discount, me, quotes) };
    },
  ),
  member('POST /users/{user}/discounts/campaigns', { body: { products: list(id) } }, ({ me, market }) =>
    offeredTo(market, me).map(({ id, kind, name, description }) => ({ id, type: kind, name, description })),
  ),
  member('GET /users/{user}/coupons', {}, ({ me, market }) =>
    market.discounts
      .filter(({ owner, left }) => owner === me && left > 0)
      .map(({ id, code }) => ({ id, code })),
  ),

  member(
    'POST /orders/creates',
    { body: { buyer: id, discount: optional(text), promotions: list(id), productsByOrder } },
    ({ me, market, body }) => {
      // Parcels and discount are resolved before startPurchase, so a failed lookup starts no
      // purchase. The buyer is the signed-in user; the buyer field of the body isn't read.
      const parcels = parcelsOf(market, me, body.productsByOrder);
      const discount = body.discount ? found(findDiscount(market, body.discount)) : undefined;
      return purchaseRecord(startPurchase(market, me, { parcels, promotions: body.promotions, discount }));
    },
  ),
];
