/*
 * Gives the account "unpaid" purchases that still wait for their payment, going round a list of
 * ways to pay. `ways` builds that list, `add` makes one purchase from an entry and then runs its
 * follow-up step, and the last lines alter a few results by hand.
 */
import { pdf } from '../core/pdf';
import type { Market, Product, Purchase } from '../data/model';
import { addCard } from '../trade/cards';
import { deal } from '../trade/deal';
import { settle } from '../trade/payments';
import { takeReceipt } from '../trade/receipts';
import type { Means } from '../trade/ways';
import type { Tailor } from './past';
import { account } from './people';

const receipt = { name: 'comprobante.pdf', type: 'application/pdf', bytes: pdf(['Comprobante']) };

/**
 * `then` runs once the purchase exists, for ways that need a receipt or a refusal on top.
 */
type Way = [means: Partial<Means>, then?: (purchase: Purchase) => void];

/**
 * Call it once per market: building the list already adds a card.
 */
const ways = (market: Market): Way[] => {
  const typed = { firstDigits: '450012', lastDigits: '4444', month: 7, year: 2040, holder: 'URSULA PAGO' };
  const gateway = (mercadoPagoMethod: string): Partial<Means> => ({
    paymentInType: 'Mercadopago',
    mercadoPagoMethod,
  });
  return [
    [{}],
    [{}, (purchase) => takeReceipt(purchase, receipt)],
    [{}, (purchase) => settle(market, purchase, false, 'El importe no coincide')],
    [{ ...gateway('andina'), cardToken: addCard(market, typed).id }],
    [{ paymentInType: 'Pasarela' }],
    [{ paymentInType: 'Pasarela_MC' }],
    [gateway('pagofacil')],
    [gateway('rapipago')],
  ];
};

/** Adds purchases that wait for each kind of payment, and three old ones without an order group. */
export function addUnpaid(market: Market, garment: Tailor) {
  const buyer = account(market, 'unpaid');
  const all = ways(market);
  const add = (i: number, products: Product[]) => {
    // Eight ways in turn: purchase 10 takes entry 2, the refused one, and is 10 / 25 of a day old,
    // or 9.6 hours.
    const [means, then] = all[i % all.length]!;
    const purchase = deal(market, buyer, products, { days: i / 25, means, unpaid: true });
    then?.(purchase);
    return purchase;
  };
  for (let i = 0; i < 25; i += 1) {
    add(i, i === 9 ? [garment(), garment('premium'), garment('marketplace')] : [garment()]);
  }
  // These repeat entries 0, 2 and 7 of the ways.
  for (const i of [0, 2, 7]) add(i, [garment()]).single = true;

  // Orders are flattened, so the two may belong to different purchases. Single purchases are
  // skipped and must be marked before this.
  const [first, second] = buyer.purchases.filter(({ single }) => !single).flatMap(({ orders }) => orders);
  first!.checkpoint = new Date(Date.now() - 3_600_000);
  second!.checkpoint = null;
}
