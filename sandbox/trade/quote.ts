import type { PromotionRecord } from '~/base/records/promotion';
import type { AddressRecord, CarrierRecord } from '~/base/records/shipping';
import { refuse } from '../core/refuse';
import type { AppliedPromotion, Market, Product, User } from '../data/model';
import { finalPrice } from '../data/products';
import { runningPromotion } from '../data/records';
import { shippingTo } from '../data/shipping';
import { cents, sum } from './amounts';

/** Products that are sent together, and where to. */
export interface Parcel {
  products: Product[];
  to: AddressRecord;
}

/** What a parcel would cost now. */
export interface Quote extends Parcel {
  carrier: CarrierRecord;
  shipping: number;
  lines: Line[];
  promotions: AppliedPromotion[];
}

interface Line {
  product: Product;
  price: number;
  reduction: number;
}

type Type = PromotionRecord['type'];

const tenthsLeft: { [type in Type]?: number } = { TWENTY_PERCENT: 8, THIRTY_PERCENT: 7, FORTY_PERCENT: 6 };
const oneFreeOf: { [type in Type]?: number } = { TWO_FOR_ONE: 2, THREE_FOR_TWO: 3 };

/**
 * The prices of one closet's products. The price of an accepted offer only counts if no promotion changes the
 * prices.
 */
function priced(products: Product[], type?: Type): Line[] {
  const tenths = type && tenthsLeft[type];
  const free = Math.floor(products.length / ((type && oneFreeOf[type]) || Infinity));
  if (!tenths && !free) {
    return products.map((product) => ({ product, price: finalPrice(product), reduction: 0 }));
  }
  const cheapest = [...products].sort((a, b) => a.sellingPrice - b.sellingPrice).slice(0, free);
  return products.map((product) => {
    const price = product.sellingPrice;
    const paid = tenths ? Math.round(price * tenths) / 10 : cheapest.includes(product) ? 0 : price;
    return { product, price, reduction: cents(price - paid) };
  });
}

/** Groups products by closet. */
export function byCloset(products: Product[]): [User, Product[]][] {
  const closets = new Map<User, Product[]>();
  for (const product of products)
    closets.set(product.seller, [...(closets.get(product.seller) ?? []), product]);
  return [...closets];
}

const paysShipping = (products: Product[], minimum?: number | null) =>
  !minimum || sum(products.map(({ sellingPrice }) => sellingPrice)) > minimum + 1;

/**
 * Works out what a parcel costs. A closet's promotion applies only if `promotions` has its id and it is
 * running.
 */
export function quote(market: Market, { products, to }: Parcel, promotions: number[]): Quote {
  const cost = shippingTo(market, products, to);
  if (!cost) throw refuse(400, 'No carrier delivers to this destination');
  const applied: AppliedPromotion[] = [];
  const lines = byCloset(products).flatMap(([seller, own], i) => {
    const running = runningPromotion(seller);
    if (!running || !promotions.includes(running.id)) return priced(own);
    const { id, type, order_min_cost } = running;
    const found = priced(own, type);
    const reduction = sum(found.map((line) => line.reduction));
    // The first closet of a shared parcel pays for its shipping, so only her promotion can make it free.
    const free = type === 'FREE_SHIPPING' && i === 0 && paysShipping(own, order_min_cost) ? cost.value : 0;
    if (reduction || free) applied.push({ id, type, seller, amount: reduction + free });
    return found;
  });
  return { products, to, carrier: cost.carrier, shipping: cost.value, lines, promotions: applied };
}

/** What the products of some parcels cost after the promotions. */
export const productsCost = (quotes: Quote[]) =>
  sum(quotes.flatMap(({ lines }) => lines.map(({ price, reduction }) => price - reduction)));

export const freeShipping = (promotions: AppliedPromotion[]) =>
  sum(promotions.map(({ type, amount }) => (type === 'FREE_SHIPPING' ? amount : 0)));
