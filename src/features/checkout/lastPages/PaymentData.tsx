import { useState, type ReactNode } from 'react';
import { paymentLabel } from '~/base/orders/payment';
import { paymentState } from '~/base/purchase/paymentState';
import { recordOf } from '~/base/purchase/unanswered';
import type { OrderGroupRecord } from '~/base/records/order';
import { paymentNews, useUnanswered, waitText } from '~/blocks/orders/unanswered';
import { lastReadPurchase } from '~/state/checkout/selectors';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { PageNotice } from '~/ui/layout/PageNotice';
import { openMyPurchases } from '../paying/openMyPurchases';

const paymentNow = (group: OrderGroupRecord) => `${paymentState(group)} ${recordOf(group)}`;

function textFor(group: OrderGroupRecord): string {
  const { id, financial_record_in: payment } = group;
  const state = paymentState(group);
  if (state === 'none') return `Tu compra ${id} se canceló.`;
  if (state !== 'awaited') return paymentNews(state, id);
  return `Ahora tu compra ${id} se paga así: ${payment ? paymentLabel(payment) : ''}. Los datos de antes ya no sirven.`;
}

interface PaymentDataProps {
  groupId: number;
  children: ReactNode;
}

/**
 * The data with which the buyer pays. They are void if the purchase is paid in another way by now: an earlier payment without
 * an answer may arrive late. Then this says what holds instead, and also while her card may be charged.
 */
export function PaymentData({ groupId, children }: PaymentDataProps) {
  const dispatch = useAppDispatch();
  const { until } = useUnanswered(groupId);
  const group = useAppSelector((state) => lastReadPurchase(groupId, state));
  const payment = group && paymentNow(group);
  const [first, setFirst] = useState(payment);
  if (first === undefined && payment !== undefined) setFirst(payment);
  if (!group || first === undefined || (payment === first && until === undefined)) return children;
  return (
    <PageNotice
      text={until === undefined ? textFor(group) : `Tu pago todavía no llegó. ${waitText(until)}`}
      action="Ir a mis compras"
      onPress={() => dispatch(openMyPurchases(group))}
    />
  );
}
