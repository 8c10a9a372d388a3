import { secondsOfMonth } from '~/base/dates';
import { sendRequest } from '../core/ask';
import { errorMessage } from '../core/failure';
import { financialService } from './service';

/** Sends the user the invoices of a month by e-mail. January is 1. Resolves to "none" if she has no invoices. */
export async function mailBills(year: number, month: number): Promise<'sent' | 'none' | 'failed'> {
  const { first, last } = secondsOfMonth(year, month);
  const found = await sendRequest(
    () => financialService.getBills(String(first), String(last)),
    'any',
    // The body is a reference to the invoices. The app only sends it back.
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
