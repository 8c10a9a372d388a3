import { useParams } from '~/navigation/useParams';
import { ConfirmWay } from '../ConfirmWay';

export default function CheckoutPaymentMethodAccountCreditMPConfirm() {
  const { payMethod } = useParams<'CheckoutPaymentMethodAccountCreditMPConfirm'>();
  return <ConfirmWay way={payMethod} />;
}
