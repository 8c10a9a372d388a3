import { AppConfig } from '~/base/config';
import { wayOf } from '~/base/orders/payment';
import type { WayToPay } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import type { AppStore, AppThunk } from '~/state/store';
import { followPayment } from './followPayment';

/** Waits until a payment by card is decided, and tells what became of it. */
const showCardResult =
  (orderId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(followPayment(orderId));
    const data = { orderId, paidWithCredit: outcome === 'paid', cancelled: outcome === 'refused' };
    openNew('CreditCardReviewScreen', { data });
  };

/** The gateway has a page of its own for the payment. */
const openGateway = ({ financial_record_in: payment }: OrderGroupRecord) => {
  const uri = AppConfig.mpWebViewURL + (payment?.preference_id ?? '');
  openNew('CheckoutPaymentMethodAccountCreditMPWebView', { uri, payMethod: wayOf(payment!) });
};

/** What follows once a purchase is to be paid in this way. */
const nextOf: Record<WayToPay, (group: OrderGroupRecord, dispatch: AppStore['dispatch']) => unknown> = {
  Card: ({ id }, dispatch) => dispatch(showCardResult(id)),
  Bank: () => openNew('CheckoutPaymentMethodTransfer'),
  Mercadopago: () => openNew('CashMethod'),
  Pasarela: openGateway,
  Pasarela_MC: openGateway,
};

/**
 * Where a purchase goes on whose payment was taken. The server's answer decides, not what was tapped: account money may
 * have paid all of it meanwhile.
 */
export const goOn =
  (group: OrderGroupRecord): AppThunk<unknown> =>
  (dispatch) => {
    const { id, status, financial_record_in: payment } = group;
    if (status === 'STATUS_ACCREDITED') {
      return openNew('CreditCardReviewScreen', { data: { orderId: id, paidWithCredit: true } });
    }
    return nextOf[payment ? wayOf(payment) : 'Card'](group, dispatch);
  };
