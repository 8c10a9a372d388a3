import { secondsOfMonth } from '~/base/dates';
import { sendRequest } from '../core/ask';
import { errorMessage } from '../core/failure';
import { financialService } from './service';

/** Has the invoices of a month mailed to the user; months count from 1. "none": there aren't any. */
export async function mailBills(year: number, month: number): Promise<'sent' | 'none' | 'failed'> {
  const { first, last } = secondsOfMonth(year, month);
  const found = await sendRequest(
    () => financialService.getBills(String(first), String(last)),
    'any',
    // A reference that only the server understands.
    (body) => body || undefined,
  );
  if (!found.value) return errorMessage(found.failure) === 'No bills found' ? 'none' : 'failed';
  const monthYear = `${String(month).padStart(2, '0')}/${year}`;
  const sent = await sendRequest(
    () => financialService.sendBills(monthYear, found.value),
    204,
    () => true,
  );
  return sent.value ? 'sent' : 'failed';
}
