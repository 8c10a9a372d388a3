import { AppConfig } from '~/base/config';
import { paymentStep, wayOf } from '~/base/orders/payment';
import { wayAsked } from '~/base/purchase/payment';
import type { ConfirmOrderRequest, WayToPay } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import type { AppThunk } from '~/state/store';
import { followPayment } from './followPayment';

/** What follows when the server has accepted a payment. */
interface Next {
  /** Opens the page that shows it. */
  open: () => void;
  /** Says it in a few words, if the buyer has left the payment. */
  word: string;
}

/** The results of a payment that was made at once. */
const results = {
  paid: { paidWithCredit: true, word: 'Pagaste tu compra' },
  refused: { cancelled: true, word: 'No se pudo hacer el pago de tu compra' },
  open: { word: 'Estamos procesando el pago de tu compra' },
};
function resultOf(orderId: number, outcome: keyof typeof results): Next {
  const { word, ...result } = results[outcome];
  return {
    open: () => openNew('CreditCardReviewScreen', { data: { orderId, ...result } }),
    word: `${word} ${orderId}.`,
  };
}

type Way = Exclude<WayToPay, 'Card'>;
/** Opens the page from which the buyer pays, for each way that is paid afterwards. */
const pageOf: Record<Way, (group: OrderGroupRecord) => void> = {
  Bank: (group) => {
    // She may have sent the receipt from another phone.
    const isSent = paymentStep(group) === 'receipt';
    const page = isSent ? 'CheckoutPaymentMethodTransferInReview' : 'CheckoutPaymentMethodTransfer';
    openNew(page, { groupId: group.id });
  },
  Mercadopago: ({ id: groupId }) => openNew('CashMethod', { groupId }),
  Pasarela: (group) => openGateway(group),
  Pasarela_MC: (group) => openGateway(group),
};

/** Opens the gateway's own page, where the buyer pays. */
function openGateway({ id: groupId, financial_record_in: payment }: OrderGroupRecord) {
  const uri = AppConfig.mpWebViewURL + (payment?.preference_id ?? '');
  openNew('CheckoutPaymentMethodAccountCreditMPWebView', { groupId, uri, payMethod: wayOf(payment!) });
}

/**
 * Finds out what comes next when the server has accepted a payment. For a card this takes until the payment is decided.
 * The purchase in the response counts, and not the way to pay that the buyer pressed: account money may already have paid
 * everything. Only a cash network that the app doesn't know looks like a card, unless `asked` says what she has pressed.
 */
export const nextOf =
  (group: OrderGroupRecord, asked?: ConfirmOrderRequest): AppThunk<Promise<Next>> =>
  async (dispatch) => {
    const { id, status, financial_record_in: payment } = group;
    if (status === 'STATUS_ACCREDITED') return resultOf(id, 'paid');
    const isCash =
      !!asked && wayAsked(asked) === 'Mercadopago' && payment?.method === asked.mercadoPagoMethod;
    const way = isCash ? 'Mercadopago' : payment ? wayOf(payment) : 'Card';
    if (way === 'Card') return resultOf(id, (await dispatch(followPayment(id))) ?? 'open');
    return {
      open: () => pageOf[way](group),
      word: `Tu compra ${id} ya está hecha. Te falta pagarla: mirá cómo en Mis compras.`,
    };
  };
