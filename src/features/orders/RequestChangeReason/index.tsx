import { OrderStep } from '../shared/exchange/OrderStep';
import { Reasons } from './Reasons';

/** Why she sends it back. */
export default function RequestChangeReason() {
  return <OrderStep>{(order) => <Reasons key={order.id} order={order} />}</OrderStep>;
}
