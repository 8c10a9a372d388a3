import { useState, type ReactNode } from 'react';
import type { OrderRecord } from '~/base/records/order';
import { useOrder } from '~/blocks/orders/useOrder';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';

interface WithOrderProps {
  orderId: number | undefined;
  /** `isFresh`: the server has just told how far the order is. */
  children: (order: OrderRecord, isFresh: boolean) => ReactNode;
}

/** What is about one order, as soon as that is there. */
export function WithOrder({ orderId, children }: WithOrderProps) {
  const { record, running, failed, open } = useOrder(Number(orderId));
  // A page above may show another order: what was typed here waits for her to come back.
  const [last, setLast] = useState(record);
  if (record && record !== last) setLast(record);
  const order = record ?? (last?.id === Number(orderId) ? last : undefined);
  if (order) return children(order, !running && !failed);
  return failed ? <RetryNotice onRetry={open} /> : <Loader />;
}
