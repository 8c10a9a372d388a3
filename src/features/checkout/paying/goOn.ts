import { paymentStep, wayOf } from '~/base/orders/payment';
import { wayAsked } from '~/base/purchase/payment';
import { paymentState } from '~/base/purchase/paymentState';
import type { ConfirmOrderRequest, WayToPay } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { openGateway } from '~/blocks/orders/openGateway';
import { paymentNews, type PaymentOutcome } from '~/blocks/orders/unanswered';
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

/** What the last page needs for a payment that was made at once. */
const results = {
  paid: { paidWithCredit: true },
  refused: { cancelled: true },
  inReview: {},
};
const resultOf = (orderId: number, outcome: PaymentOutcome): Next => ({
  open: () => openNew('CreditCardReviewScreen', { data: { orderId, ...results[outcome] } }),
  word: paymentNews(outcome, orderId),
});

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
  Pasarela: ({ id, financial_record_in: payment }) => openGateway(id, payment!),
  Pasarela_MC: ({ id, financial_record_in: payment }) => openGateway(id, payment!),
};

/**
 * Finds out what comes next when the server has accepted a payment. For a card this takes until the payment is decided.
 * The purchase in the response counts, and not the way to pay that the buyer pressed: account money may already have paid
 * everything. Only a cash network that the app doesn't know looks like a card, unless `asked` says what she has pressed.
 * Resolves to undefined if she has signed out meanwhile.
 */
export const nextOf =
  (group: OrderGroupRecord, asked?: ConfirmOrderRequest): AppThunk<Promise<Next | undefined>> =>
  async (dispatch) => {
    const { id, financial_record_in: payment } = group;
    const state = paymentState(group);
    if (state === 'paid' || state === 'refused') return resultOf(id, state);
    const isCash =
      !!asked && wayAsked(asked) === 'Mercadopago' && payment?.method === asked.mercadoPagoMethod;
    const way = isCash ? 'Mercadopago' : payment ? wayOf(payment) : 'Card';
    if (way === 'Card') {
      const outcome = await dispatch(followPayment(id));
      return outcome && resultOf(id, outcome);
    }
    return {
      open: () => pageOf[way](group),
      word: `Tu compra ${id} ya está hecha. Te falta pagarla: mirá cómo en Mis compras.`,
    };
  };
