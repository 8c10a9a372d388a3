import { inTime } from '~/base/inTime';
import { marketingData } from '~/base/purchase/payment';
import { createOrderRequest } from '~/base/purchase/requests';
import { isPaymentFinal } from '~/base/purchase/taken';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { CreateOrderRequest, OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import type { PickedFile } from '~/platform/file.types';
import { isFailure, isServersFault, type Outcome } from '../core/ask';
import { lists, record } from '../core/body';
import { isRefusal, isRunning, joinRunning } from '../core/deed';
import { errorBody } from '../core/failure';
import { getAdjustId, getGoogleAdId, getIdfa } from '../core/marketing/attribution';
import { creator } from '../core/request';
import { getToken } from '../core/session';
import { groupNow, orderNow } from '../order/now';
import type { AppThunk } from '../store';
import { getUserCart } from '../users/cartCreators';
import * as f from './paymentFamilies';
import { hindranceTo, openPayment, selectOpenPayment, type Hindrance } from './openPayments';
import { afterPayment, paidSince, paymentNow } from './paymentNow';
import { checkoutService } from './service';

/** Settles when the app has given up all purchases that the buyer doesn't pay. */
let endings: Promise<unknown> = Promise.resolve();
function asEnding<Outcome>(work: Promise<Outcome>): Promise<Outcome> {
  endings = Promise.allSettled([endings, work]);
  return work;
}

/** A failure has the body of the response, so that the page can tell the reason. */
export const createOrder = creator(
  f.createOrder,
  (request: CreateOrderRequest, products: ProductRecord[] = []) => ({
    // A purchase reserves its products until it is deleted, and the new one may have the same products.
    call: () => checkoutService.createOrder(endings.then(() => request)),
    expect: 200,
    done: (body) => ({ payload: lists(body, 'purchase_orders'), made: { request, products } }),
    errored: (failure) => ({ error: errorBody(failure) }),
  }),
);

/**
 * Has the server create the purchase that the buyer has chosen. That would cancel an unconfirmed purchase of the same
 * products, so it must not happen while the payment of that one is open: then this resolves to the hindrance.
 */
export const makePurchase = (): AppThunk<Promise<Outcome | Hindrance>> => async (dispatch, getState) => {
  const { auth, checkout } = getState();
  const products = checkout.completeProducts;
  const hindrance = await dispatch(hindranceTo(products.map(({ id }) => id)));
  return hindrance ?? dispatch(createOrder(createOrderRequest(auth.user!, checkout), products));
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
async function withAttribution(order: ConfirmOrderRequest): Promise<ConfirmOrderRequest> {
  const ids = [getAdjustId(), getGoogleAdId(), getIdfa()];
  const known = ids.map((id) => inTime(id, ID_TIMEOUT).catch(() => null));
  const [adid = null, googleAdId, idfa] = await Promise.all(known);
  const attribution = marketingData(adid, { googleAdId, idfa });
  return attribution ? { ...order, marketingData: attribution } : order;
}

const paying = (groupId: number) => `pay ${groupId}`;
/** Runs all that belongs to one payment. A second payment of the same purchase gets the outcome of the first. */
export const payOnce = <Outcome>(groupId: number, run: () => Promise<Outcome>): Promise<Outcome> =>
  joinRunning(paying(groupId), run);
const dropping = (groupId: number) => `drop ${groupId}`;
/** Whether this purchase is being paid or given up. Until that ends, neither may begin. */
export const isBusy = (groupId: number): boolean =>
  [paying, dropping].some((work) => isRunning(work(groupId)));

/** Pays a purchase. */
export const confirmOrder = creator(f.confirmOrder, (...payment: f.Payment) => {
  const [before, order] = payment;
  const signIn = getToken();
  return {
    call: () => checkoutService.confirmOrder(before.id, withAttribution(order), { signIn }),
    deed: ({ dispatch }) => ({
      // All payments of the same purchase have the same `of`, so that the buyer can't pay it twice.
      of: `payment ${before.id}`,
      find: () => dispatch(paidSince(before)),
      isWanted: (found) => isPaymentFinal(found, order),
    }),
    expect: 200,
    requested: { payload: payment, open: openPayment(payment) },
    done: (body) => ({ payload: record(body, 'id') }),
    errored: (failure) => ({
      groupId: before.id,
      open: isRefusal(failure) ? null : openPayment(payment),
    }),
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
/** Deletes a purchase that the buyer hasn't tried to pay. If that fails, the purchase expires by itself. */
export const deleteOrder = creator(f.deleteOrder, (groupId: number) => ({
  call: () => asEnding(checkoutService.deleteOrder(groupId)),
  expect: 200,
  done: () => ({ payload: groupId }),
  // The products of the purchase are in the cart again.
  after: (dispatch) => void dispatch(getUserCart()),
}));

/**
 * Deletes a purchase that the buyer gives up. If she has tried to pay it, the app first finds out what became of that, and
 * deletes the purchase only if the server has refused the payment: as long as the answer is missing, her card may still be
 * charged. Resolves to the purchase if it turns out to be paid.
 */
export const dropOrder =
  (groupId: number): AppThunk<Promise<OrderGroupRecord | undefined>> =>
  (dispatch, getState) => {
    const wasTried = !!getState().checkout.purchases[groupId]?.payment;
    const drop = async () => {
      const before = wasTried ? await dispatch(paymentNow(groupId)) : undefined;
      if (before?.is === 'accepted') return before.purchase;
      if (before?.is === 'unknown' || selectOpenPayment(getState(), groupId)) return undefined;
      const last = await dispatch(deleteOrder(groupId));
      // The server refuses to delete a purchase that was paid after all. That response can be lost too.
      const isRefused = isFailure(last) && !isServersFault(last) && last.meta?.status !== 401;
      if (!isRefused && !(wasTried && isFailure(last))) return undefined;
      const after = await dispatch(paymentNow(groupId));
      return after.is === 'accepted' ? after.purchase : undefined;
    };
    return asEnding(joinRunning(dropping(groupId), drop));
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
