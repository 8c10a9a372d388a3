import { randomInt } from 'node:crypto';
import { refuse } from '../core/refuse';
import type { Market, Purchase } from '../data/model';
import { settleDue } from './payments';
import { statusOf } from './totals';

/**
 * What the buyer does on the gateway's page. `late` means that she pays, but the marketplace is told six
 * seconds later.
 */
type Outcome = 'approved' | 'late' | 'rejected' | 'pending' | 'failure';

const verdicts: Partial<Record<Outcome, { accept: boolean; after: number }>> = {
  approved: { accept: true, after: 0 },
  late: { accept: true, after: 6000 },
  rejected: { accept: false, after: 0 },
};

/**
 * Finds a purchase by its `preference`, the id in the URL of the gateway's page. Throws a 404 once the buyer
 * has paid or chosen another way to pay.
 */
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

/** Carries out what the buyer chose on the gateway's page. Returns what the page passes on to the app. */
export function endHosted(market: Market, purchase: Purchase, outcome: Outcome) {
  const verdict = verdicts[outcome];
  if (verdict) {
    purchase.payment!.verdict = { accept: verdict.accept, at: new Date(Date.now() + verdict.after) };
    settleDue(market, purchase);
  }
  return { paymentStatus: outcome === 'late' ? 'approved' : outcome, paymentId: randomInt(1e9, 1e10) };
}
