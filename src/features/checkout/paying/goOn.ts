import { AppConfig } from '~/base/config';
import { paymentStep, wayOf } from '~/base/orders/payment';
import { wayAsked } from '~/base/purchase/payment';
import type { ConfirmOrderRequest, WayToPay } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import type { AppStore, AppThunk } from '~/state/store';
import { followPayment } from './followPayment';

/** Waits until a payment by card is decided, and opens the page with the result. */
const showCardResult =
  (orderId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(followPayment(orderId));
    const data = { orderId, paidWithCredit: outcome === 'paid', cancelled: outcome === 'refused' };
    openNew('CreditCardReviewScreen', { data });
  };

/** Opens the gateway's own page, where the buyer pays. */
const openGateway = ({ financial_record_in: payment }: OrderGroupRecord) => {
  const uri = AppConfig.mpWebViewURL + (payment?.preference_id ?? '');
  openNew('CheckoutPaymentMethodAccountCreditMPWebView', { uri, payMethod: wayOf(payment!) });
};

/** Opens the page with the bank account. If the buyer has already sent the receipt, the page that says so. */
const openTransfer = ({ financial_record_in: payment }: OrderGroupRecord) => {
  const isSent = paymentStep(payment!) === 'receipt';
  openNew(isSent ? 'CheckoutPaymentMethodTransferInReview' : 'CheckoutPaymentMethodTransfer');
};

/** Opens the next page, for each way to pay. */
const nextOf: Record<WayToPay, (group: OrderGroupRecord, dispatch: AppStore['dispatch']) => unknown> = {
  Card: ({ id }, dispatch) => dispatch(showCardResult(id)),
  Bank: openTransfer,
  Mercadopago: () => openNew('CashMethod'),
  Pasarela: openGateway,
  Pasarela_MC: openGateway,
};

/**
 * Opens the next page when the server has accepted a payment. The purchase in the response decides which one, and
 * not the way to pay that the buyer pressed: account money may already have paid everything. Only a cash network that
 * the app doesn't know looks like a card, unless `asked` says what she has pressed.
 */
export const goOn =
  (group: OrderGroupRecord, asked?: ConfirmOrderRequest): AppThunk<unknown> =>
  (dispatch) => {
    const { id, status, financial_record_in: payment } = group;
    if (status === 'STATUS_ACCREDITED') {
      return openNew('CreditCardReviewScreen', { data: { orderId: id, paidWithCredit: true } });
    }
    const isCash =
      !!asked && wayAsked(asked) === 'Mercadopago' && payment?.method === asked.mercadoPagoMethod;
    return nextOf[isCash ? 'Mercadopago' : payment ? wayOf(payment) : 'Card'](group, dispatch);
  };
