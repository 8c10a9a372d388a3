import { useIsFocused } from '@react-navigation/native';
import { useParams } from '~/navigation/useParams';
import { useBack } from '~/platform/back';
import { OrderStep } from '../shared/exchange/OrderStep';
import { openExchangedOrder } from '../shared/exchange/useExchangeRequest';
import { Instructions } from './Instructions';

/** How it goes back. */
export default function RequestChangePrint() {
  const { orderId } = useParams<'RequestChangePrint'>();
  // Past the choice of the branch, which would make another parcel.
  const leave = () => openExchangedOrder(Number(orderId));
  useBack(leave, useIsFocused());
  return (
    <OrderStep back={leave}>
      {(order, { running, failed }) => <Instructions order={order} isLoading={!!running} isOld={failed} />}
    </OrderStep>
  );
}
