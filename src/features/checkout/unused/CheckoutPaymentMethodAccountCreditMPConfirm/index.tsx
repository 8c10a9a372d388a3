/*
 * Hands the purchase and the payment method from the route's params to `ConfirmWay`.
 */
import { useParams } from '~/navigation/useParams';
import { ConfirmWay } from '../ConfirmWay';

export default function CheckoutPaymentMethodAccountCreditMPConfirm() {
  const { groupId, payMethod } = useParams<'CheckoutPaymentMethodAccountCreditMPConfirm'>();
  return <ConfirmWay groupId={groupId} way={payMethod} />;
}
