import { secondsOfMonth } from '~/base/dates';
import { ask, isFailure, type Asked } from '../core/ask';
import type { Raw } from '../core/body';
import { financialService } from './service';

/** A reference to the invoices, whatever it is. The app only sends it back. */
function reference<Body>(body: Raw<Body>): Raw<Body> {
  if (!body) throw new TypeError('The answer is empty');
  return body;
}

/** Sends the user the invoices of a month by e-mail. January is 1. */
export async function mailBills(year: number, month: number): Promise<Asked<unknown>> {
  const { first, last } = secondsOfMonth(year, month);
  const found = await ask(() => financialService.getBills(String(first), String(last)), reference);
  if (isFailure(found)) return found;
  const monthYear = `${String(month).padStart(2, '0')}/${year}`;
  return ask(() => financialService.sendBills(monthYear, found.body), undefined, 204);
}

/** Whether a failure of `mailBills` means that there are no invoices of this month. */
export const hasNoBills = ({ meta }: Asked<unknown>): boolean => meta?.message === 'No bills found';
