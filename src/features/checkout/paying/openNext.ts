import { AppConfig } from '~/base/config';
import type { OrderGroupRecord } from '~/base/records/order';
import type { HostedPayment } from '~/navigation/checkout';
import { openNew } from '~/navigation/navigation';

/** Where a payment goes on that was taken: to the bank's data, or to the gateway's own page. */
export function openNext(
  way: 'Bank' | HostedPayment,
  { financial_record_in: payment }: OrderGroupRecord,
): void {
  if (way === 'Bank') return openNew('CheckoutPaymentMethodTransfer');
  const uri = AppConfig.mpWebViewURL + (payment?.preference_id ?? '');
  return openNew('CheckoutPaymentMethodAccountCreditMPWebView', { uri, payMethod: way });
}
