import { randomInt } from 'node:crypto';
import { refuse } from '../core/refuse';
import type { Market, Purchase } from '../data/model';
import { sum } from './amounts';
import { settleDue } from './payments';
import { creditUsed, statusOf, totalsOf } from './totals';

/** What the buyer does on the gateway's page. `late`: she pays, and the marketplace hears of it 6 s after. */
type Outcome = 'approved' | 'late' | 'rejected' | 'pending' | 'failure';

const verdicts: Partial<Record<Outcome, { accept: boolean; after: number }>> = {
  approved: { accept: true, after: 0 },
  late: { accept: true, after: 6000 },
  rejected: { accept: false, after: 0 },
};

/** The purchase that is paid with this preference. It is worth nothing once she has paid, or chosen another way. */
export function hostedPayment(market: Market, preference: string): Purchase {
  const purchase = [...market.underway].find(({ payment }) => payment?.preference === preference);
  if (
    !purchase ||
    purchase.payment?.verdict ||
    statusOf(purchase) !== 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN'
  ) {
    throw refuse(404, 'Nothing is to be paid here');
  }
  return purchase;
}

/** What is left to pay beside the account money. */
export const hostedValue = ({ orders }: Purchase) =>
  sum(orders.flatMap((order) => [totalsOf(order).toPay, -creditUsed(order)]));

/** What the page takes back to the app. */
export function endHosted(market: Market, purchase: Purchase, outcome: Outcome) {
  const verdict = verdicts[outcome];
  if (verdict) {
    purchase.payment!.verdict = { accept: verdict.accept, at: new Date(Date.now() + verdict.after) };
    settleDue(market, purchase);
  }
  return { paymentStatus: outcome === 'late' ? 'approved' : outcome, paymentId: randomInt(1e9, 1e10) };
}
