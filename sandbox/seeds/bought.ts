/*
 * Builds the order history of one buyer by making deals dated in the past and moving them on with
 * the same trade functions for parcels, cancellations and payments. "buy" covers purchases from
 * one closet; "deal" is called directly where the whole purchase is needed. Accounts, promotions
 * and discounts must exist first, and several groups of steps depend on their order.
 */
import type { ShippingStatus } from '~/base/records/shipping';
import type { Market, Order, Product } from '../data/model';
import { sellOn } from '../trade/afterwards';
import { ago, deal, type Deal } from '../trade/deal';
import { moveParcel } from '../trade/deliveries';
import { cancelAsBuyer, cancelAsSeller, giveUp } from '../trade/endings';
import { lapsePurchases } from '../trade/lapses';
import { settle } from '../trade/payments';
import { makeLabel } from '../trade/shipments';
import { gift, review, type Tailor } from './past';
import { account } from './people';
import { addDestinations } from './wallet';

/** The state of a parcel, its days with the carrier, and its destination. */
const underWay: [ShippingStatus, days: number, to: keyof ReturnType<typeof addDestinations>][] = [
  ['STATUS_PROCESSING', 0.3, 'home'],
  ['STATUS_TRAVELING', 1.1, 'home'],
  ['STATUS_TRAVELING', 3.1, 'locker'],
  ['STATUS_TRAVELING', 6.1, 'branch'],
  ['STATUS_FAILED_DELIVERY', 4, 'home'],
  ['STATUS_WAITING_PICKUP', 5, 'branch'],
  ['STATUS_WAITING_PICKUP', 2, 'office'],
  ['STATUS_UNDELIVERED', 9, 'home'],
];

/** Gives the account "purchases" orders in every state after the payment. */
export function addBought(market: Market, garment: Tailor) {
  const buyer = account(market, 'purchases');
  const places = addDestinations(market, buyer);
  // Ships to the home address unless "given" names another place, as it is spread last. It returns
  // the first order, so a purchase from two closets would lose sight of the second.
  const buy = (products: Product[], given: Deal): Order =>
    deal(market, buyer, products, { to: places.home, ...given }).orders[0]!;

  buy([garment()], { days: 1 });
  makeLabel(buy([garment(), garment()], { days: 2 }).shipments[0]!);
  // The purchase is a day older than the parcel's time with the carrier: 3.1 days of travel make a
  // purchase of 4.1 days ago.
  for (const [parcels, days, to] of underWay) buy([garment()], { days: days + 1, to: places[to], parcels });
  const [event] = buyer.purchases[0]!.orders[0]!.shipments[0]!.events;
  // Changes the event's own date object to 17:05 UTC and leaves its day as it is.
  event!.at.setUTCHours(17, 5);
  const again = buy([garment()], { days: 12, parcels: 'STATUS_UNDELIVERED' });
  moveParcel(market, again, 'STATUS_TRAVELING', ago(2));
  // Garments from two closets give two orders in one purchase; the first is received while the
  // second still travels.
  const fromTwo = deal(market, buyer, [garment(), garment('premium')], { days: 4, to: places.home });
  for (const [i, parcel] of (['STATUS_RECEIVED', 'STATUS_TRAVELING'] as const).entries()) {
    moveParcel(market, fromTwo.orders[i]!, parcel, ago(1));
  }

  // Spreads sixteen received orders from 20 to 155 days ago. Ratings repeat 5, 4, 3, and every
  // second review has an answer.
  for (let i = 0; i < 16; i += 1) {
    const order = buy([garment()], { days: 20 + i * 9, parcels: 'STATUS_RECEIVED' });
    review(market, order, 5 - (i % 3), 'Todo perfecto, gracias!', i % 2 ? 'Gracias a vos!' : null);
  }
  const received = { parcels: 'STATUS_RECEIVED' } as const;
  buy([garment()], { days: 2, ...received });
  const promotion = account(market, 'promo-20').promotion!.id;
  buy([garment('promo-20')], { days: 2, promotions: [promotion], ...received });
  buy([garment()], {
    days: 9,
    discount: market.discounts.find(({ code }) => code === 'HOLA500'),
    ...received,
  });
  // The gifts come before the two orders that pay with credit and refunds.
  gift(buyer, 4000, 40, 'Regalo de cumpleaños');
  gift(buyer, 3000, 39, 'Regalo de aniversario', true);
  buy([garment()], { days: 30, means: { useCredit: true }, ...received });
  buy([garment()], { days: 29, means: { useRefunds: true }, ...received });

  const lessOne = buy([garment(), garment()], { days: 25 });
  // Must be set before the parcel is received and purchases lapse. The item sold on is the other
  // one, which was picked.
  lessOne.items[1]!.picked = false;
  moveParcel(market, lessOne, 'STATUS_RECEIVED', ago(24));
  lapsePurchases(market);
  sellOn(market, lessOne, lessOne.items[0]!);

  const lost = buy([garment()], { days: 30, parcels: 'STATUS_UNDELIVERED' });
  // Sends an undelivered parcel out once more, and it fails again.
  moveParcel(market, lost, 'STATUS_TRAVELING', ago(25));
  moveParcel(market, lost, 'STATUS_UNDELIVERED', ago(20));
  cancelAsSeller(market, buy([garment()], { days: 15 }), ago(14));
  cancelAsBuyer(market, buy([garment()], { days: 1 }));
  // Two separate unpaid purchases: one is given up, the other has its payment refused.
  const open = { days: 1, unpaid: true, means: { paymentInType: 'Pasarela' } } as const;
  giveUp(market, deal(market, buyer, [garment()], open));
  settle(market, deal(market, buyer, [garment()], open), false);
}
