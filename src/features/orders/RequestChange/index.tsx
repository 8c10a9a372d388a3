import { OrderStep } from '../shared/exchange/OrderStep';
import { ItemChoice } from './ItemChoice';

/** What the buyer sends back. */
export default function RequestChange() {
  return <OrderStep>{(order) => <ItemChoice key={order.id} order={order} />}</OrderStep>;
}
