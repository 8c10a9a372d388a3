import { covers } from '~/base/purchase/payment';
import { mayBePaid } from '~/base/purchase/paymentState';
import { accountMoney } from '~/base/purchase/totals';
import { productsInPurchase } from '~/base/purchase/unanswered';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { navigate } from '~/navigation/navigation';
import {
  confirmOrder,
  createOrder,
  deleteOrder,
  getPaymentMethods,
  payOnce,
  withoutAccountMoney,
} from '~/state/checkout/paymentCreators';
import type { Chosen, Payment } from '~/state/checkout/paymentFamilies';
import { acceptedLate, hindranceTo, readPurchase } from '~/state/checkout/paymentNow';
import { selectApplied } from '~/state/checkout/selectors';
import { checkoutService } from '~/state/checkout/service';
import { isFailure, isRefused, type Outcome } from '~/state/core/ask';
import { record } from '~/state/core/body';
import { getToken, getUser } from '~/state/core/session';
import { boughtSince } from '~/state/order/boughtSince';
import type { AppThunk } from '~/state/store';
import { awaitAnswer } from './followPayment';
import { alreadyBought, dearer, notSent, whyHindered, whyOver, type Reason } from './reasons';
import { startAgain } from './startAgain';

/** Nothing was paid. Without a `reason` a request has failed, and `last` is its outcome. */
export type Refused =
  { is: 'refused'; reason: Reason; last?: undefined } | { is: 'refused'; reason?: undefined; last: Outcome };

/** How a payment has ended. */
export type Paid =
  | { is: 'accepted'; purchase: OrderGroupRecord }
  | Refused
  /** The server may still be working on it. If it's "unread", the purchase can't even be read. */
  | { is: 'unanswered' | 'unread'; groupId: number }
  /** The buyer has signed out, or her session had ended: then she pays by herself when she has signed in again. */
  | { is: 'dropped' };

const refused = (reason: Reason): Refused => ({ is: 'refused', reason });

/**
 * Makes a purchase again that the server has cancelled because the buyer took too long. It must cost the same, and she
 * must not have bought it elsewhere.
 */
const makeAgain =
  (
    lapsed: OrderGroupRecord,
    { request, products, choiceId }: Chosen,
  ): AppThunk<Promise<OrderGroupRecord | Refused>> =>
  async (dispatch) => {
    const bought = await boughtSince(lapsed.date_created, products).catch(() => null);
    if (bought === null) return refused(notSent);
    const goOn = () => dispatch(startAgain({ groupId: lapsed.id, anew: 'CheckoutDetail' }));
    if (bought) return refused(alreadyBought(bought, goOn));
    const last = await dispatch(createOrder(request, products, choiceId));
    if (!createOrder.done.match(last)) return { is: 'refused', last };
    const { id, buying_total: total } = last.payload;
    if (total === lapsed.buying_total) return last.payload;
    void dispatch(deleteOrder(id));
    return refused(await dispatch(dearer(lapsed.id, choiceId, lapsed.buying_total, total)));
  };

/** Whether the buyer still has the account money that she has applied. She may have spent it on another phone. */
const lacksMoney =
  (groupId: number): AppThunk<Promise<Reason | undefined>> =>
  async (dispatch, getState) => {
    const applied = selectApplied(getState(), groupId);
    if (!accountMoney(applied)) return undefined;
    const options = checkoutService.getPaymentMethods(groupId).then(({ data }) => record(data, 'options'));
    const now = await options.catch(() => undefined);
    if (!now) return notSent;
    if (covers(now.balance, applied)) return undefined;
    dispatch(getPaymentMethods.done({ payload: now, groupId }));
    dispatch(withoutAccountMoney(groupId));
    return {
      message: 'Cambió tu crédito en cuenta. Fijate cuánto te queda por pagar.',
      lead: () => navigate('CheckoutPaymentMethod', { groupId }),
    };
  };

/** Sends the payment, and finds out what became of it. */
const send =
  (payment: Payment, onWait: () => void): AppThunk<Promise<Paid>> =>
  async (dispatch) => {
    const last = await dispatch(confirmOrder(...payment));
    if (confirmOrder.done.match(last)) return { is: 'accepted', purchase: last.payload };
    if (!isFailure(last) || last.meta?.status === 401) return { is: 'dropped' };
    if (isRefused(last)) {
      // An earlier try may have been accepted meanwhile.
      const purchase = await dispatch(acceptedLate(payment));
      return purchase ? { is: 'accepted', purchase } : { is: 'refused', last };
    }
    onWait();
    const answer = await dispatch(awaitAnswer(payment));
    if (!answer) return { is: 'dropped' };
    return typeof answer === 'string'
      ? { is: answer, groupId: payment[0].id }
      : { is: 'accepted', purchase: answer };
  };

/** `onWait` is called if the response is missing, before the app waits for the answer. */
type HowToPay = [asked: ConfirmOrderRequest, methodKey: string, onWait: () => void];

const tryToPay =
  (groupId: number, ...[asked, methodKey, onWait]: HowToPay): AppThunk<Promise<Paid>> =>
  async (dispatch, getState) => {
    const signIn = getToken();
    const { group, chosen } = getState().checkout.purchases[groupId]!;
    const products = productsInPurchase(group);
    const hindrance = await dispatch(hindranceTo(products, groupId));
    const toRest = () => dispatch(startAgain({ groupId, anew: 'CheckoutDetail' }));
    if (hindrance) return refused(whyHindered(hindrance, products, toRest));

    let now = await dispatch(readPurchase(groupId));
    if (!now) return refused(notSent);
    if (mayBePaid(now)) {
      dispatch(confirmOrder.done({ payload: now }));
      return { is: 'accepted', purchase: now };
    }
    if (chosen && now.status === 'STATUS_CANCELLED_BY_UNCONFIRMED') {
      const again = await dispatch(makeAgain(now, chosen));
      if ('is' in again) return again;
      now = again;
    }
    const reason = whyOver(now) ?? (await dispatch(lacksMoney(groupId)));
    if (reason) return refused(reason);

    if (getToken() !== signIn) return { is: 'dropped' };
    return dispatch(send([now, asked, chosen?.products, methodKey], onWait));
  };

/**
 * Pays a purchase. First it is read, because the buyer may have paid or cancelled it on another phone, or may have taken
 * so long that the server has cancelled it. If that fails, nothing is sent. `methodKey` is the marketing services' name for
 * the way to pay, or "".
 */
export const pay =
  (groupId: number, ...how: HowToPay): AppThunk<Promise<Paid>> =>
  async (dispatch) => {
    const user = getUser();
    const paid = await payOnce(groupId, () => dispatch(tryToPay(groupId, ...how)));
    return getUser() !== user ? { is: 'dropped' } : paid;
  };
