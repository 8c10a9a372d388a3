import type { ReactNode } from 'react';
import type { OrderRecord } from '~/base/records/order';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { WithOrder } from '../WithOrder';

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
  return <WithOrder orderId={orderId}>{children}</WithOrder>;
}
