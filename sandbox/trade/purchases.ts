/*
 * Builds a purchase from the parcels that a buyer wants, up to the point where she can confirm it.
 * `startPurchase` checks the products and their sellers, then works out the prices and the
 * discount. Only after that does it cancel older purchases and enter the new one in the market.
 * Products are held and the discount is counted down later, when `confirmPurchase` reserves them.
 */
import { refuse } from '../core/refuse';
import { welcomeSeller } from '../data/campaigns';
import { mustBeWelcome } from '../data/find';
import { mustWork } from '../data/mishaps';
import type { Discount, Market, Order, Product, Purchase, Sale, User } from '../data/model';
import { isOnSale } from '../data/products';
import { closetTypeOf } from '../data/records';
import { cents, share } from './amounts';
import { worth } from './discounts';
import { cancelPurchase } from './endings';
import { byCloset, type Parcel, quote, type Quote } from './quote';
import { newShipment } from './shipments';
import { totalsOf } from './totals';

export interface Wanted {
  /**
   * Each parcel becomes an order of its own, in the same sequence.
   */
  parcels: Parcel[];
  /** The closets' promotions that apply, by id. */
  promotions: number[];
  discount?: Discount;
}

const sharesParcels = ({ seller }: Product) =>
  ['ROLE_VIP', 'ROLE_CELEBRITY'].includes(closetTypeOf(seller) ?? '');

function mustSellTo(market: Market, buyer: User, { seller }: Product) {
  mustBeWelcome(buyer, seller);
  if (seller.sanctions.some(({ active }) => active)) {
    throw refuse(400, 'Seller is Sanctioned', { exception: { data: ['Seller is Sanctioned'] } });
  }
  // One shared device is enough to refuse the sale: if the seller uses A and B and the buyer B and
  // C, B stops it.
  const phones = market.devices.filter(({ user }) => user === seller.id).map((one) => one.device_token);
  if (market.devices.some((one) => one.user === buyer.id && phones.includes(one.device_token))) {
    const message = 'Buyer and seller with the same deviceToken';
    throw refuse(400, message, { exception: { data: [{ message }] } });
  }
}

function mustBePossible(market: Market, buyer: User, parcels: Parcel[]) {
  const products = parcels.flatMap((parcel) => parcel.products);
  if (!products.length || parcels.some((parcel) => !parcel.products.length)) {
    throw refuse(400, 'Every parcel needs a product');
  }
  // The products of all parcels are compared together, so naming one in two different parcels is
  // refused too.
  if (new Set(products).size < products.length) throw refuse(400, 'A product is named twice');
  if (products.some(({ seller }) => seller === buyer)) throw refuse(400, 'This is your own product');
  for (const product of products) mustSellTo(market, buyer, product);
  if (!products.every(isOnSale)) throw refuse(400, 'A product is not on sale any more');
  // A parcel from a single closet passes whatever its type. With several closets, one that is
  // neither is enough to refuse the parcel.
  if (parcels.some((one) => byCloset(one.products).length > 1 && !one.products.every(sharesParcels))) {
    throw refuse(400, 'Only VIPs and celebrities share a parcel');
  }
}

/** The terms of a sale. The commission on a seller's first sale is lower. */
function termsOf(seller: User): Sale {
  // The commission is copied into the sale, so a later change of the seller's rate doesn't touch
  // orders that already exist.
  const { commission, withheld, sales, earlierSales } = seller;
  if (earlierSales || sales.length) return { seller, commission, campaign: null, withheld };
  const { type_parameter: lower } = welcomeSeller;
  // The campaign holds the difference, not the new rate: with a usual commission of 20 and a lower
  // one of 5, the sale gets 5 and the campaign 15.
  const campaign = { type: 'COMMISSION_DISCOUNT', type_parameter: cents(commission - lower) } as const;
  return { seller, commission: lower, campaign, withheld };
}

/** Purchases and orders have ids of eight digits. */
const newNumber = (market: Market) => 10_000_000 + market.newId();

function addOrder(market: Market, purchase: Purchase, one: Quote) {
  // The discount starts at 0, because it can only be divided once all orders of the purchase
  // exist. `startPurchase` then fills it in.
  const order: Order = {
    id: newNumber(market),
    purchase,
    status: 'STATUS_CREATED',
    checkpoint: null,
    finalized: null,
    sales: byCloset(one.products).map(([seller]) => termsOf(seller)),
    items: one.lines.map((line) => ({
      id: market.newId(),
      ...line,
      picked: true,
      returned: false,
      exchange: null,
      republishedAs: null,
    })),
    shipping: one.shipping,
    promotions: one.promotions,
    discount: 0,
    credit: [],
    shipments: [newShipment({ carrier: one.carrier, to: one.to })],
    exchange: null,
    review: null,
    chat: [],
    seenBySeller: true,
    seenByBuyer: true,
  };
  purchase.orders.push(order);
  market.orders.set(order.id, order);
}

/**
 * Makes a purchase that its buyer still has to confirm. Her other unconfirmed purchases of the same products
 * are cancelled.
 */
export function startPurchase(
  market: Market,
  buyer: User,
  { parcels, promotions, discount }: Wanted,
  at = new Date(),
): Purchase {
  for (const { to } of parcels) mustWork(to.address?.street ?? '');
  mustBePossible(market, buyer, parcels);
  const quotes = parcels.map((parcel) => quote(market, parcel, promotions));
  const off = discount ? worth(discount, buyer, quotes) : 0;
  if (discount && !off) throw refuse(400, 'This discount does not apply any more');

  const products = parcels.flatMap((parcel) => parcel.products);
  const wants = ({ items }: Order) => items.some(({ product }) => products.includes(product));
  // The new purchase must not be in this list yet. It wants the same products and is unconfirmed,
  // so it would be cancelled along with the others.
  for (const other of buyer.purchases) {
    // The orders of a purchase leave this status together on confirmation, so looking at the first
    // is enough. Purchases that already wait for a payment are kept.
    if (other.orders[0]?.status !== 'STATUS_CREATED' || !other.orders.some(wants)) continue;
    cancelPurchase(market, other, 'STATUS_CANCELLED_BY_UNCONFIRMED');
  }

  const purchase: Purchase = {
    id: newNumber(market),
    buyer,
    orders: [],
    single: false,
    created: at,
    accredited: null,
    discount: discount ?? null,
    payment: null,
  };
  for (const one of quotes) addOrder(market, purchase, one);
  // All costs are read before the first part is written, while each order's discount is still 0.
  // The parts are matched to the orders by index, so both lists must keep the same sequence.
  const costs = purchase.orders.map((order) => totalsOf(order).toPay);
  for (const [i, part] of share(off, costs).entries()) purchase.orders[i]!.discount = part;
  buyer.purchases.unshift(purchase);
  market.purchases.set(purchase.id, purchase);
  market.underway.add(purchase);
  return purchase;
}
