import type { AddressRecord, ShipmentStatus } from '~/base/records/shipping';
import type { Market, Product, Purchase, User } from '../data/model';
import { addHome } from '../data/destinations';
import { moveParcel } from '../trade/deliveries';
import { confirmPurchase, type Means, settle } from '../trade/payments';
import { startPurchase, type Wanted } from '../trade/purchases';
import { byCloset } from '../trade/quote';

const DAY = 24 * 60 * 60 * 1000;
export const ago = (days: number) => new Date(Date.now() - days * DAY);

export interface Deal extends Partial<Pick<Wanted, 'promotions' | 'discount'>> {
  /** When it was bought; each later step took a day. */
  days: number;
  to?: AddressRecord;
  means?: Partial<Means>;
  /** How far the parcels got; without it they wait for the seller. */
  parcels?: ShipmentStatus;
}

/** The home of a buyer who has saved none yet. */
export function homeOf(market: Market, user: User): AddressRecord {
  const region = user.sellingAddress?.region ?? market.localities[0]!.id;
  return (
    user.destinations.find(({ address }) => address) ??
    addHome(market, user, {
      address: { street: 'Gorriti', number: '4780', postalCode: '1414', region },
      user: { firstName: user.firstName, lastName: user.lastName, alias: 'Casa' },
    })
  );
}

/** A purchase of the past, with every step as the people would have taken it. */
export function deal(market: Market, buyer: User, products: Product[], given: Deal): Purchase {
  const { days, to = homeOf(market, buyer), means, parcels, promotions = [], discount } = given;
  const wanted = {
    parcels: byCloset(products).map(([, own]) => ({ products: own, to })),
    promotions,
    discount,
  };
  const purchase = startPurchase(market, buyer, wanted, ago(days));
  const bank: Means = { useCredit: false, useRefunds: false, paymentInType: 'Bank' };
  confirmPurchase(market, purchase, { ...bank, ...means }, ago(days));
  if (!purchase.accredited) settle(market, purchase, true, undefined, ago(days));
  if (parcels) for (const order of purchase.orders) moveParcel(order, parcels, ago(days - 1));
  return purchase;
}
