import { AppConfig } from '~/base/config';
import { wayOf } from '~/base/orders/payment';
import type { OrderGroupRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import type { AppThunk } from '~/state/store';
import { followPayment } from './followPayment';

/** Waits until a payment by card is decided, and tells what became of it. */
const showCardResult =
  (orderId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(followPayment(orderId));
    const data = { orderId, paidWithCredit: outcome === 'paid', cancelled: outcome === 'refused' };
    openNew('CreditCardReviewScreen', { data });
  };

/**
 * Where a purchase goes on whose payment was taken. The server's answer decides, not what was tapped: account money may
 * have paid all of it meanwhile.
 */
export const goOn =
  ({ id, status, financial_record_in: payment }: OrderGroupRecord): AppThunk<unknown> =>
  (dispatch) => {
    if (status === 'STATUS_ACCREDITED') {
      return openNew('CreditCardReviewScreen', { data: { orderId: id, paidWithCredit: true } });
    }
    switch (payment && wayOf(payment)) {
      case 'transfer':
        return openNew('CheckoutPaymentMethodTransfer');
      case 'cash':
        return openNew('CashMethod');
      case 'hosted':
        return openNew('CheckoutPaymentMethodAccountCreditMPWebView', {
          uri: AppConfig.mpWebViewURL + (payment?.preference_id ?? ''),
          payMethod: payment?.method?.toUpperCase() === 'PASARELA_MC' ? 'Pasarela_MC' : 'Pasarela',
        });
      default:
        return dispatch(showCardResult(id));
    }
  };
