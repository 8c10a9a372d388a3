import { OrderStep } from '../shared/exchange/OrderStep';
import { ItemChoice } from './ItemChoice';

/** The first step of an exchange: the buyer chooses the products that she wants to return. */
export default function RequestChange() {
  return <OrderStep>{(order) => <ItemChoice key={order.id} order={order} />}</OrderStep>;
}
