import type { ReactNode } from 'react';
import type { OrderRecord } from '~/base/records/order';
import { useOrder } from '~/blocks/orders/useOrder';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';

interface OrderStepProps {
  /** What the arrow does instead of going back one page. */
  back?: () => void;
  /** `isFresh`: the server has just told how far the order is. */
  children: (order: OrderRecord, isFresh: boolean) => ReactNode;
}

/** A step of an exchange, as soon as its order is there. */
export function OrderStep({ back, children }: OrderStepProps) {
  useHeader({ title: 'Solicitud de cambio', back });
  const { orderId } = useParams<'RequestChange'>();
  const { record, running, failed, open } = useOrder(Number(orderId));
  if (record) return children(record, !running && !failed);
  return failed ? <RetryNotice onRetry={open} /> : <Loader />;
}
