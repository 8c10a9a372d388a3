/*
 * Shows the shared `ConfirmWay` page for the way "Bank".
 */
import { ConfirmWay } from '../ConfirmWay';

const CheckoutPaymentMethodTransferConfirm = () => <ConfirmWay way="Bank" />;
export default CheckoutPaymentMethodTransferConfirm;
