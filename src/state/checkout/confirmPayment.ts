import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { record } from '../core/body';
import type { Answer, Failure } from '../core/client';
import { orderService } from '../order/service';
import type { AppState } from '../store';
import { checkoutService } from './service';

/** As far as its payment goes. */
const paymentOf = ({ status, financial_record_in: paid }: Partial<OrderGroupRecord>): string =>
  [status, paid?.type, paid?.method, paid?.status, paid?.preference_id, paid?.ref_id].join();

/** Whether the server took the payment, by what the purchase was before and is now. */
function isTaken(now: OrderGroupRecord, before: Partial<OrderGroupRecord>, { status = 0 }: Failure): boolean {
  if (now.status === 'STATUS_ACCREDITED') return true;
  const isRefused = status >= 400 && status < 500;
  const hasLapsed = now.status === 'STATUS_CANCELLED_BY_UNCONFIRMED';
  return !isRefused && !hasLapsed && paymentOf(now) !== paymentOf(before);
}

/**
 * Asks the server to take the payment. Where no good answer comes it may have been taken all the same, now or at an
 * earlier try, and the buyer must not pay twice: the purchase itself is read once.
 */
export async function confirmPayment(
  groupId: number,
  body: ConfirmOrderRequest,
  { checkout, order }: Pick<AppState, 'checkout' | 'order'>,
): Promise<Answer<OrderGroupRecord>> {
  try {
    const answer = await checkoutService.confirmOrder(groupId, body);
    if (answer.status === 200) record(answer.data, 'id');
    return answer;
  } catch (failure) {
    const before = order.currentOrderGroup.id === groupId ? order.currentOrderGroup : checkout.order;
    const now = await orderService.getOrderGroup(groupId).catch(() => undefined);
    if (!now || !before || !isTaken(record(now.data, 'id'), before, failure as Failure)) throw failure;
    return now;
  }
}
