import type { ReactNode } from 'react';
import type { OrderRecord } from '~/base/records/order';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { useOrder, type Loaded } from './useOrder';

interface WithOrderProps {
  orderId: number | undefined;
  /** The order can be older than what is on its way. */
  children: (order: OrderRecord, loaded: Loaded<OrderRecord>) => ReactNode;
}

/** What is about one order, as soon as that is there. */
export function WithOrder({ orderId, children }: WithOrderProps) {
  const loaded = useOrder(Number(orderId));
  const { record, running, failed, open } = loaded;
  if (record) return children(record, loaded);
  return failed && !running ? <RetryNotice onRetry={open} /> : <Loader />;
}
