/*
 * Takes orders of one buyer through the phases of an exchange. The helpers build on each other:
 * received makes a delivered and reviewed order, ask opens an exchange on it, and faulty,
 * wrongSize and verified go further from there. Each returns the order, so that the calls below
 * can move it on. Dates count back from now, and each step must be no older than the one before
 * it.
 */
import type { ChangeMotive } from '~/base/records/order';
import { addHandIn } from '../data/destinations';
import type { Market, Order } from '../data/model';
import { ago, deal, type Deal } from '../trade/deal';
import { moveParcel } from '../trade/deliveries';
import { askExchange, sendBack, verifyExchange } from '../trade/exchanges';
import { gift, review, type Tailor } from './past';
import { account } from './people';
import { addDestinations } from './wallet';

/** Gives the account "exchanges" an exchange in every phase, and orders that may still be exchanged. */
export function addReturns(market: Market, garment: Tailor) {
  const buyer = account(market, 'exchanges');
  const { home, office } = addDestinations(market, buyer);
  const branch = market.branches.find((one) => one.can_deliver)!;
  const handIn = addHandIn(market, buyer, branch.id);

  /** An order that was delivered a day after it was bought. */
  const received = (given: Partial<Deal> = {}, products = [garment(), garment()]): Order => {
    // The given terms come last and replace the defaults. The default products are made anew on
    // each call, so no two orders share a garment.
    const all = { days: 2, to: home, parcels: 'STATUS_RECEIVED', ...given } as const;
    const [order] = deal(market, buyer, products, all).orders;
    // The app asks a buyer for a missing review before anything else, which would get in the way
    // here.
    review(market, order!, 4, 'Muy lindo, pero lo cambio.');
    return order!;
  };
  const ask = (order: Order, motive: ChangeMotive, comment: string, at?: Date) => {
    // Only the first item is exchanged; a second one stays with the buyer.
    const [item] = order.items;
    const photos = item!.product.photos.slice(0, 2);
    askExchange(order, [{ item: item!, motive, comment, photos }], at);
    return order;
  };
  const faulty = (comment = 'Tiene una mancha en la manga', days = 2) =>
    ask(received({ days }), 'BAD_PRODUCT', comment, ago(days - 1));
  const wrongSize = (days = 2) => {
    const order = received({ days });
    // For a wrong size the return is arranged before the exchange is asked for, and verifyExchange
    // isn't called.
    sendBack(market, order, handIn, ago(days - 1));
    return ask(order, 'SIZE', 'Me queda chico', ago(days - 1));
  };
  const verified = (punished: boolean, days = 2) => {
    // undefined selects the default comment, so that the days can be given.
    const order = faulty(undefined, days);
    verifyExchange(order, punished, ago(days - 1));
    return order;
  };

  received();
  const promotion = account(market, 'promo-2x1').promotion!.id;
  received({ promotions: [promotion] }, [garment('promo-2x1'), garment('promo-2x1')]);
  received({ to: office });
  // The credit is booked before the order that asks to use refunds, and is dated earlier too: 10
  // days ago against 2.
  gift(buyer, 2500, 10, 'Crédito por un cambio', true);
  received({ means: { useRefunds: true } });

  faulty();
  faulty('');
  verified(true);
  verified(false);
  sendBack(market, verified(true), handIn);
  const onItsWay = verified(false);
  sendBack(market, onItsWay, handIn);
  moveParcel(market, onItsWay, 'STATUS_TRAVELING');
  wrongSize();
  ask(received({ to: office }), 'BAD_DESCRIPTION', 'No era lo que esperaba');
  for (const order of [verified(true, 20), verified(false, 25), wrongSize(30)]) {
    // wrongSize has already arranged its return, so only the verified ones need it here. With 20
    // days, the exchange is asked for and verified 19 days ago, sent back 18 days ago and received
    // 15 days ago.
    if (order.exchange!.verified) sendBack(market, order, handIn, ago(18));
    moveParcel(market, order, 'STATUS_RECEIVED', ago(15));
  }
  wrongSize(15);
}
