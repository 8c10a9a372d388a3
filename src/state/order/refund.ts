import dayjs from '~/base/dayjs';
import type { OrderRecord } from '~/base/records/order';
import { ask } from '../core/ask';
import { list } from '../core/body';
import { myAccountService } from '../myAccount/service';

const PAGE = 50;

/**
 * What the buyer got back for an exchange, as the movements of her account say. It is 0 if there is none for it, and
 * undefined if they can't be loaded.
 */
export async function refundOf(
  order: Pick<OrderRecord, 'id' | 'date_finalized'>,
  offset = 0,
): Promise<number | undefined> {
  const { body } = await ask(
    () => myAccountService.getFinancialRecords(offset, PAGE),
    (records) => list(records, 'type', 'value'),
  );
  if (!body) return undefined;
  const refund = body.find((one) => one.type === 'Refund' && one.purchase_order?.id === order.id);
  if (refund) return refund.value;
  // The newest movements come first, and the money came back on the day when the order ended.
  const isBefore = dayjs(body.at(-1)?.datetime).isBefore(dayjs(order.date_finalized).subtract(1, 'day'));
  return !body.length || isBefore ? 0 : refundOf(order, offset + body.length);
}
