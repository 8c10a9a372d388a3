/*
 * Builds the address of the payment page from a payment record and passes it to the web view's
 * route.
 */
import { AppConfig } from '~/base/config';
import { wayOf } from '~/base/orders/payment';
import type { PaymentRecord } from '~/base/records/checkout';
import { openNew } from '~/navigation/navigation';

/** Opens the gateway's own page, where the buyer pays. */
export function openGateway(groupId: number, payment: PaymentRecord) {
  // Without a `preference_id` the address is just the base URL, not one ending in "undefined".
  const uri = AppConfig.mpWebViewURL + (payment.preference_id ?? '');
  openNew('CheckoutPaymentMethodAccountCreditMPWebView', { groupId, uri, payMethod: wayOf(payment) });
}
