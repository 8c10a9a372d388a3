import { useParams } from '~/navigation/useParams';
import { useBack } from '~/platform/back';
import { OrderStep } from '../shared/exchange/OrderStep';
import { openExchangedOrder } from '../shared/exchange/useExchangeRequest';
import { Instructions } from './Instructions';

/** The last step of an exchange: how the buyer returns the products. */
export default function RequestChangePrint() {
  const { orderId } = useParams<'RequestChangePrint'>();
  // Going back skips the choice of the branch, which would create another shipment.
  const leave = () => openExchangedOrder(orderId);
  useBack(leave);
  return (
    <OrderStep back={leave}>
      {(order, { loading, failed }) => <Instructions order={order} isLoading={loading} isOld={failed} />}
    </OrderStep>
  );
}
