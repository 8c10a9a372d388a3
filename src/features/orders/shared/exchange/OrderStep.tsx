import type { ReactNode } from 'react';
import type { OrderRecord } from '~/base/records/order';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { useOrder, type Loaded } from '../useOrder';

interface OrderStepProps {
  /** What the arrow does instead of going back one page. */
  back?: () => void;
  /** The order can be older than what is on its way. */
  children: (order: OrderRecord, loaded: Loaded<OrderRecord>) => ReactNode;
}

/** A step of an exchange, as soon as its order is there. */
export function OrderStep({ back, children }: OrderStepProps) {
  useHeader({ title: 'Solicitud de cambio', back });
  const { orderId } = useParams<'RequestChange'>();
  const loaded = useOrder(Number(orderId));
  return <Ready of={loaded}>{(order) => children(order, loaded)}</Ready>;
}
