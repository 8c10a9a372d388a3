import type { AddressRecord, ShippingStatus } from '~/base/records/shipping';
import { addHome } from '../data/destinations';
import type { Market, Product, Purchase, User } from '../data/model';
import { moveParcel } from './deliveries';
import { confirmPurchase, settle } from './payments';
import { startPurchase, type Wanted } from './purchases';
import { byCloset } from './quote';
import type { Means } from './ways';

const DAY = 24 * 60 * 60 * 1000;
export const ago = (days: number) => new Date(Date.now() - days * DAY);

export interface Deal extends Partial<Pick<Wanted, 'promotions' | 'discount'>> {
  /** How many days ago it was bought. */
  days?: number;
  to?: AddressRecord;
  means?: Partial<Means>;
  /** Leaves the purchase unpaid. */
  unpaid?: boolean;
  /** The state that the parcels have reached, a day after the payment. */
  parcels?: ShippingStatus;
}

/** The buyer's saved home address. If she has none, one is made. */
export function homeFor(market: Market, user: User): AddressRecord {
  const saved = user.destinations.find(({ address }) => address);
  if (saved) return saved;
  const { firstName, lastName, sellingAddress } = user;
  const { street = 'Gorriti', number = '4780', postalCode = '1414' } = sellingAddress ?? {};
  const region = sellingAddress?.region ?? market.localities[0]!.id;
  const address = { street, number: number || '1', postalCode, region };
  return addHome(market, user, { address, user: { firstName, lastName, alias: 'Casa' } });
}

/**
 * Makes a purchase through all the steps that the app takes. The seeds make past purchases with it, and the
 * controls those of other buyers.
 */
export function deal(market: Market, buyer: User, products: Product[], given: Deal = {}): Purchase {
  const { days = 0, to = homeFor(market, buyer), means, parcels, promotions = [], discount } = given;
  const wanted = {
    parcels: byCloset(products).map(([, own]) => ({ products: own, to })),
    promotions,
    discount,
  };
  const purchase = startPurchase(market, buyer, wanted, ago(days));
  const transfer: Means = { useCredit: false, useRefunds: false, paymentInType: 'Bank' };
  confirmPurchase(market, purchase, { ...transfer, ...means }, ago(days));
  if (!purchase.accredited && !given.unpaid) settle(market, purchase, true, undefined, ago(days));
  if (parcels) for (const order of purchase.orders) moveParcel(market, order, parcels, ago(days - 1));
  return purchase;
}
