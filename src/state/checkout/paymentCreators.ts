import { inTime } from '~/base/inTime';
import { marketingData } from '~/base/purchase/payment';
import { createOrderRequest } from '~/base/purchase/requests';
import { isAnswered, recordOf } from '~/base/purchase/unanswered';
import { isBought } from '~/base/purchase/paymentState';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { CreateOrderRequest, OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import type { PickedFile } from '~/platform/file.types';
import { isRefused, type Outcome } from '../core/ask';
import { lists, record } from '../core/body';
import { isRunning, joinRunning } from '../core/deed';
import { errorBody, isRefusal } from '../core/failure';
import { getAdjustId, getGoogleAdId, getIdfa } from '../core/marketing/attribution';
import { creator } from '../core/request';
import { getToken } from '../core/session';
import { groupNow, orderNow } from '../order/now';
import type { AppThunk } from '../store';
import { getUserCart } from '../users/cartCreators';
import * as f from './paymentFamilies';
import { afterPayment, hindranceTo, readPurchase, type Hindrance } from './paymentNow';
import { selectChoice } from './selectors';
import { checkoutService } from './service';
import { attemptOf, unansweredOf } from './unanswered';

/** Settles when the app has given up all purchases that the buyer doesn't pay. */
let endings: Promise<unknown> = Promise.resolve();
function asEnding<Outcome>(work: Promise<Outcome>): Promise<Outcome> {
  endings = Promise.allSettled([endings, work]);
  return work;
}

/** A failure has the body of the response, so that the page can tell the reason. */
export const createOrder = creator(
  f.createOrder,
  (request: CreateOrderRequest, products: ProductRecord[] = [], choiceId: number = 0) => ({
    // A purchase reserves its products until it is deleted, and the new one may have the same products.
    call: () => checkoutService.createOrder(endings.then(() => request)),
    expect: 200,
    done: (body) => ({ payload: lists(body, 'purchase_orders'), chosen: { request, products, choiceId } }),
    errored: (failure) => ({ error: errorBody(failure) }),
  }),
);

/** The purchase of this choice, if the buyer has gone back to "Tu compra" after she has ordered it. */
const boughtAs =
  (choiceId: number): AppThunk<Promise<Hindrance | undefined>> =>
  async (dispatch, getState) => {
    // Those that she gives up may still read as ordered.
    await endings;
    const created = Object.values(getState().checkout.purchases).filter(
      (one) => one.chosen?.choiceId === choiceId,
    );
    const known = created.find(({ group }) => isBought(group))?.group;
    // She may have cancelled it since.
    const purchase = known && ((await dispatch(readPurchase(known.id))) ?? known);
    return purchase && isBought(purchase) ? { is: 'bought', purchase } : undefined;
  };

/**
 * Has the server create the purchase that the buyer has chosen, unless she has bought it already, or an earlier payment for
 * one of its products hinders that.
 */
export const makePurchase =
  (choiceId: number): AppThunk<Promise<Outcome | { hindrance: Hindrance }>> =>
  async (dispatch, getState) => {
    const { user } = getState().auth;
    const choice = selectChoice(getState(), choiceId);
    const { completeProducts: products } = choice;
    const hindrance = (await dispatch(boughtAs(choiceId))) ?? (await dispatch(hindranceTo(products)));
    if (hindrance) return { hindrance };
    return dispatch(createOrder(createOrderRequest(user!, choice), products, choiceId));
  };

export const getPaymentMethods = creator(f.getPaymentMethods, (groupId: number) => ({
  call: () => checkoutService.getPaymentMethods(groupId),
  expect: 200,
  requested: { groupId },
  done: (body) => ({ payload: record(body, 'options'), groupId }),
  dialog: 'refusals',
}));

/** How long a payment waits for the ids of the marketing services, in milliseconds. */
const ID_TIMEOUT = 1000;

/**
 * Adds the ids by which the marketing services know which advertisement led to the purchase. The payment goes on
 * without them if a service fails or is slow.
 */
async function withAttribution(request: ConfirmOrderRequest): Promise<ConfirmOrderRequest> {
  const ids = [getAdjustId(), getGoogleAdId(), getIdfa()];
  const known = ids.map((id) => inTime(id, ID_TIMEOUT).catch(() => null));
  const [adid = null, googleAdId, idfa] = await Promise.all(known);
  const attribution = marketingData(adid, { googleAdId, idfa });
  return attribution ? { ...request, marketingData: attribution } : request;
}

const paying = (groupId: number) => `pay ${groupId}`;
/** Runs all that belongs to one payment. A second payment of the same purchase gets the outcome of the first. */
export const payOnce = <Outcome>(groupId: number, run: () => Promise<Outcome>): Promise<Outcome> =>
  joinRunning(paying(groupId), run);
const dropping = (groupId: number) => `drop ${groupId}`;
/** Whether this purchase is being paid or given up. Until that ends, neither may begin. */
export const isBusy = (groupId: number): boolean =>
  [paying, dropping].some((work) => isRunning(work(groupId)));

/**
 * Sends a payment. Pages call `pay`, which first finds out whether the purchase is paid already, and afterwards whether a
 * payment without an answer was accepted.
 */
export const confirmOrder = creator(f.confirmOrder, (...payment: f.Payment) => {
  const [before, request] = payment;
  const attempt = attemptOf(before, request);
  const signIn = getToken();
  return {
    call: () => checkoutService.confirmOrder(before.id, withAttribution(request), signIn),
    expect: 200,
    requested: { attempt },
    done: (body) => ({ payload: record(body, 'id'), attempt }),
    errored: (failure) => ({ attempt, isRefused: isRefusal(failure) }),
    after: (dispatch, { payload }) => dispatch(afterPayment(payment, payload)),
  };
});

/**
 * Uploads the receipt of a transfer. `taxId` belongs to the account from which the money came, and is written
 * "NN-NNNNNNNN-N". `of` leaves out the file, because one receipt is enough: if the first try has arrived after all, a
 * second one isn't sent, even with another file.
 */
export const uploadReceipt = creator(
  f.uploadReceipt,
  (groupId: number, part: 'image' | 'pdf', file: PickedFile, taxId: string) => ({
    call: () => checkoutService.uploadReceipt(groupId, part, file, taxId),
    deed: ({ dispatch }) => ({
      of: `receipt ${groupId}`,
      find: async () => {
        // If there is no such purchase, `groupId` is the id of a single order.
        const now = await dispatch(groupNow(groupId)).catch(() => dispatch(orderNow(groupId)));
        return now.financial_record_in?.status === 'STATUS_PROCESSING' || now.status === 'STATUS_ACCREDITED';
      },
    }),
    expect: 204,
  }),
);
/** Deletes a purchase for which no payment is without an answer. If that fails, the purchase expires by itself. */
export const deleteOrder = creator(f.deleteOrder, (groupId: number) => ({
  call: () => asEnding(checkoutService.deleteOrder(groupId)),
  expect: 200,
  done: () => ({ payload: groupId }),
  // The products of the purchase are in the cart again.
  after: (dispatch) => void dispatch(getUserCart()),
}));

/**
 * Deletes a purchase that the buyer gives up, unless she has paid it meanwhile, or one of its payments has no answer: her
 * card may still be charged. Resolves to the purchase if it turns out to be bought.
 */
export const dropOrder =
  (groupId: number): AppThunk<Promise<OrderGroupRecord | undefined>> =>
  (dispatch, getState) => {
    const before = recordOf(getState().checkout.purchases[groupId]?.group ?? {});
    const drop = async () => {
      const now = await dispatch(readPurchase(groupId));
      const isOver = now && isAnswered({ takesMoney: false, before }, now);
      if (!now || isOver || unansweredOf(getState(), groupId).length) return now;
      // The server refuses to delete a purchase that was paid after all.
      return isRefused(await dispatch(deleteOrder(groupId))) ? dispatch(readPurchase(groupId)) : undefined;
    };
    const dropped = joinRunning(dropping(groupId), drop);
    return asEnding(dropped.then((now) => (now && isBought(now) ? now : undefined)));
  };

/** Stores an earlier purchase that the buyer wants to pay now. */
export const setOrder = (earlier: OrderGroupRecord) => f.setOrder({ payload: earlier });
export const failedElsewhere = (payload: f.FailedElsewhere | null) => f.failedElsewhere({ payload });
/** Fields that are missing stay as they are. */
export const selectPaymentMethod = (groupId: number, choice: Partial<f.PaymentChoice>) =>
  f.selectPaymentMethod({ groupId, payload: choice });
export const setPaymentAmount = (groupId: number, amounts: Partial<f.PaymentAmounts>) =>
  f.setPaymentAmount({ groupId, payload: amounts });
/** Takes back the account money that the buyer has applied. */
export const withoutAccountMoney =
  (groupId: number): AppThunk =>
  (dispatch) => {
    dispatch(selectPaymentMethod(groupId, { useCredit: false, useRefunds: false }));
    dispatch(setPaymentAmount(groupId, { credit: 0, refunds: 0 }));
  };
