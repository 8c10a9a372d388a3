/*
 * Makes the sales of one seller to one buyer, from fresh orders to finished ones. The local sell
 * makes an order of a single garment, and the loops then add what sets the orders apart:
 * destination, label, chat, terms, delivery or review. The stores among the buyer's destinations
 * must exist before, because they are looked up by carrier. A review needs a delivered parcel, so
 * it follows the delivery.
 */
import type { Market, Order, Sale, User } from '../data/model';
import { write } from '../trade/chat';
import { ago, deal, type Deal } from '../trade/deal';
import { moveParcel } from '../trade/deliveries';
import { makeLabel } from '../trade/shipments';
import { review, type Tailor } from './past';
import { account } from './people';

/**
 * In days, not milliseconds, because ago and the days of a deal count in days.
 */
const HOUR = 1 / 24;

/** Terms for sales of exactly $10.000, which differ in what the marketplace keeps. */
const terms: Partial<Sale>[] = [
  {},
  { withheld: 5 },
  { commission: 20, campaign: { type: 'COMMISSION_DISCOUNT', type_parameter: 5 } },
  { commission: 0, campaign: { type: 'FIX_COMMISSION', type_parameter: 0 } },
];

type Said = [who: 'buyer' | 'seller', text: string, hidden?: boolean];
const chats: Said[][] = [
  [],
  [['buyer', 'Hola! Cuándo lo despachás?']],
  [
    ['buyer', 'Hola! Me lo podés mandar mañana?'],
    ['seller', 'Sí, mañana a primera hora.'],
  ],
  [
    ['buyer', 'Escribime al 11 5555 0199', true],
    ['seller', 'Mejor seguimos por acá :)'],
  ],
];

function talk(market: Market, order: Order, lines: Said[], seller: User) {
  const { buyer, created } = order.purchase;
  for (const [i, [who, text, censored = false]] of lines.entries()) {
    // Messages follow the purchase by one minute each, so an order made this moment would get them
    // in the future. The first one below has an empty chat.
    const at = new Date(created.getTime() + (i + 1) * 60_000);
    write(market, order, who === 'buyer' ? buyer : seller, text, at).censored = censored;
  }
}

/** Gives the account "sales" many sales to ship, some on their way, and some finished. */
export function addSold(market: Market, garment: Tailor) {
  const seller = account(market, 'sales');
  const buyer = account(market, 'purchases');
  const store = (carrier: string) =>
    buyer.destinations.find((one) => one.store?.shipping_carrier.name === carrier)!;
  const places = [undefined, store('Correo Argentino'), store('Oca'), store('OFFICE')];
  const sell = (given: Deal, price?: number) => {
    const special = price ? { sellingPrice: price, originalPrice: price * 1.4 } : {};
    return deal(market, buyer, [garment('sales', special)], given).orders[0]!;
  };

  // The ages go from 0 to almost 3.8 days. Places and chats both have four entries, so they pair
  // up: the Oca store, for example, comes with the chat about tomorrow.
  for (let i = 0; i < 35; i += 1) {
    const order = sell({ days: i / 9, to: places[i % places.length] });
    const [parcel] = order.shipments;
    const branch = market.branches.find(
      (one) => one.can_deliver && one.shipping_carrier.id === parcel!.carrier.id,
    );
    // Twelve of the 35 get a label, and a branch is handed over only if the carrier is Oca.
    if (i % 3 === 1) makeLabel(parcel!, parcel!.carrier.name === 'Oca' ? branch : null);
    if (i % 10 === 9) order.checkpoint = ago(5 * HOUR);
    talk(market, order, chats[i % chats.length]!, seller);
  }
  for (const days of [2, 3, 5]) sell({ days, parcels: 'STATUS_TRAVELING' });

  for (const [i, special] of terms.entries()) {
    const order = sell({ days: 20 + i }, 10_000);
    // The terms are set before the parcel is received, so that the delivery and what follows work
    // with them.
    Object.assign(order.sales[0]!, special);
    // Two days after the purchase: the first was bought 20 days ago and received 18 days ago. The
    // review takes its date from this.
    moveParcel(market, order, 'STATUS_RECEIVED', ago(18 + i));
    review(market, order, 5, 'Divino todo!', i % 2 ? 'Gracias!' : null);
  }
  // An order is finished two days after its delivery, and its chat closes six days later: for one of these
  // within the hour, for the other an hour ago.
  for (const days of [8 - HOUR, 8 + HOUR]) {
    // A parcel arrives a day after the purchase, hence the extra day: bought 9 days less an hour
    // ago, it arrived 8 days less an hour ago, and its chat has an hour left.
    const order = sell({ days: days + 1, parcels: 'STATUS_RECEIVED' });
    talk(market, order, chats[2]!, seller);
    review(market, order, 4, 'Lindo, tardó un poquito.');
  }
}
