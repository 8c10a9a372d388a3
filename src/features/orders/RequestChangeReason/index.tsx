import { OrderStep } from '../shared/exchange/OrderStep';
import { Reasons } from './Reasons';

/** The second step of an exchange: the buyer gives a reason for each product. */
export default function RequestChangeReason() {
  return <OrderStep>{(order) => <Reasons key={order.id} order={order} />}</OrderStep>;
}
