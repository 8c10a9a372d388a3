import type { Upload } from '../core/fields';
import { refuse } from '../core/refuse';
import type { Purchase } from '../data/model';
import { statusOf } from './totals';

const LARGEST_RECEIPT = 1_600_000;
/** The first bytes of a JPEG, PNG or PDF file, in hexadecimal. */
const receiptStarts = ['ffd8ff', '89504e47', '25504446'];

/** Stores that a receipt was sent. The staff check it before the purchase counts as paid. */
export function takeReceipt(purchase: Purchase, receipt: Upload | undefined) {
  const { payment } = purchase;
  const start = Buffer.from(receipt?.bytes.subarray(0, 4) ?? []).toString('hex');
  if (!receiptStarts.some((one) => start.startsWith(one))) throw refuse(400, 'This is no receipt');
  if (receipt!.bytes.length > LARGEST_RECEIPT) throw refuse(400, 'The receipt is too large');
  if (payment?.type !== 'Bank' || statusOf(purchase) !== 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN') {
    throw refuse(400, 'This purchase does not wait for a transfer');
  }
  Object.assign(payment, { status: 'STATUS_PROCESSING', rejection: null });
}
