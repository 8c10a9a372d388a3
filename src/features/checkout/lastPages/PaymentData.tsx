import { useState, type ReactNode } from 'react';
import { paymentLabel, wayOf } from '~/base/orders/payment';
import { paymentState } from '~/base/purchase/paymentState';
import type { OrderGroupRecord } from '~/base/records/order';
import { paymentNews, useUnanswered } from '~/blocks/orders/unanswered';
import { lastReadPurchase } from '~/state/checkout/selectors';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { PageNotice } from '~/ui/layout/PageNotice';
import { openMyPurchases } from '../paying/openMyPurchases';

const wayNow = (group: OrderGroupRecord) => {
  const { financial_record_in: payment } = group;
  return `${paymentState(group)} ${payment ? wayOf(payment) : ''}`;
};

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
 * an answer may arrive late. Then this says what holds instead.
 */
export function PaymentData({ groupId, children }: PaymentDataProps) {
  const dispatch = useAppDispatch();
  useUnanswered(groupId);
  const group = useAppSelector((state) => lastReadPurchase(groupId, state));
  const way = group && wayNow(group);
  const [first, setFirst] = useState(way);
  if (first === undefined && way !== undefined) setFirst(way);
  if (!group || first === undefined || way === first) return children;
  return (
    <PageNotice
      text={textFor(group)}
      action="Ir a mis compras"
      onPress={() => dispatch(openMyPurchases(group))}
    />
  );
}
