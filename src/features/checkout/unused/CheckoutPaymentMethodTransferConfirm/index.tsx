import { ConfirmWay } from '../ConfirmWay';

const CheckoutPaymentMethodTransferConfirm = () => <ConfirmWay way="Bank" name="Transferencia Bancaria" />;
export default CheckoutPaymentMethodTransferConfirm;
