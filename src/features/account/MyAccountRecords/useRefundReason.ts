import { labelOf } from '~/base/labels/labelOf';
import type { FinancialRecord } from '~/base/records/money';
import { useAnswer } from '~/blocks/useAnswer';
import { ask } from '~/state/core/ask';
import { record } from '~/state/core/body';
import { orderService } from '~/state/order/service';

const reasons = {
  STATUS_CANCELLED_BY_BUYER: 'Cancelaste la compra',
  STATUS_CANCELLED_BY_PAYMENT: 'Devuelto por falta de pago',
  STATUS_CANCELLED_BY_REFUND: 'Devuelto por falta de envío',
};

/** The requests for the orders, because a row is mounted again each time it scrolls into view. */
const orders = new Map<number, Promise<string | undefined>>();

async function loadStatus(id: number): Promise<string | undefined> {
  const { body: order } = await ask(
    // Without it the list is complete all the same, so no dialog has to tell of a failure.
    () => orderService.getOrderById(id, { quiet: true }),
    (body) => record(body, 'status'),
  );
  if (!order) orders.delete(id);
  return order?.status;
}

/**
 * Why the user got the money of a purchase back. The movement doesn't say it, so this loads its order. Empty until
 * then, and for all other movements.
 */
export function useRefundReason({ type, value, purchase_order }: FinancialRecord): string {
  const orderId = type === 'Purchase' && value > 0 ? purchase_order?.id : undefined;
  const { answer: status } = useAnswer(orderId, (id) => {
    const known = orders.get(id) ?? loadStatus(id);
    orders.set(id, known);
    return known;
  });
  return labelOf(reasons, status);
}
