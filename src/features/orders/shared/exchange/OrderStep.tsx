import type { ReactNode } from 'react';
import type { OrderRecord } from '~/base/records/order';
import type { Answered } from '~/blocks/useAnswer';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { useOrder } from '../useOrder';

interface OrderStepProps {
  /** Called by the back button of the header instead of going back one page. */
  back?: () => void;
  /** Renders the step. `loaded` tells whether the order is being loaded again. */
  children: (order: OrderRecord, loaded: Answered<OrderRecord>) => ReactNode;
}

/** Loads the order for a step of an exchange. */
export function OrderStep({ back, children }: OrderStepProps) {
  useHeader({ title: 'Solicitud de cambio', back });
  const { orderId } = useParams<'RequestChange'>();
  const loaded = useOrder(orderId);
  return <Ready of={loaded}>{(order) => children(order, loaded)}</Ready>;
}
