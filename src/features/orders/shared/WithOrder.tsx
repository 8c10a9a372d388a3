import type { ReactNode } from 'react';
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
  if (record) return children(record, !running && !failed);
  return failed ? <RetryNotice onRetry={open} /> : <Loader />;
}
