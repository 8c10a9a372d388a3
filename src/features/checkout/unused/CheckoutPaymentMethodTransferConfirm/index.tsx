/*
 * Opens `ConfirmWay` for the purchase in the route's params, with `Bank` and a name of its own.
 */
import { useParams } from '~/navigation/useParams';
import { ConfirmWay } from '../ConfirmWay';

export default function CheckoutPaymentMethodTransferConfirm() {
  const { groupId } = useParams<'CheckoutPaymentMethodTransferConfirm'>();
  return <ConfirmWay groupId={groupId} way="Bank" name="Transferencia Bancaria" />;
}
