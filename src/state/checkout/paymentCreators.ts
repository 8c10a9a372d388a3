import { inTime } from '~/base/inTime';
import { marketingData } from '~/base/purchase/payment';
import { isPaymentFinal, isPaymentAccepted } from '~/base/purchase/taken';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { CreateOrderRequest, OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import type { PickedFile } from '~/platform/file.types';
import { incrementCounter } from '../auth/accountFamilies';
import type { Outcome } from '../core/ask';
import { lists, record, type Raw } from '../core/body';
import { errorBody } from '../core/failure';
import { EVENT_SUCCESSFUL_PURCHASE, sendMarketingEvent } from '../core/marketing';
import { getAdjustId, getGoogleAdId, getIdfa } from '../core/marketing/attribution';
import { creator } from '../core/request';
import { groupSeen } from '../order/families';
import { groupNow, orderNow } from '../order/now';
import { orderService } from '../order/service';
import type { AppState, AppStore } from '../store';
import { getUserCart } from '../users/cartCreators';
import * as f from './paymentFamilies';
import { lastReadPurchase } from './selectors';
import { checkoutService } from './service';

/** Settles when all requests that delete a purchase have ended. */
let deletions: Promise<unknown> = Promise.resolve();

/** A failure has the body of the response, so that the page can tell the reason. */
export const createOrder = creator(f.createOrder, (order: CreateOrderRequest) => ({
  call: async () => {
    // A purchase reserves its products until it is deleted, and the new one may have the same products.
    await deletions;
    return checkoutService.createOrder(order);
  },
  expect: 200,
  done: (body) => ({ payload: lists(body, 'purchase_orders') }),
  errored: (failure) => ({ error: errorBody(failure) }),
  signOut: 'afterwards',
}));

export const getPaymentMethods = creator(f.getPaymentMethods, (groupId: number) => ({
  call: () => checkoutService.getPaymentMethods(groupId),
  expect: 200,
  done: (body) => ({ payload: record(body, 'options') }),
  dialog: true,
}));

/** How long a payment waits for the ids of the marketing services, in milliseconds. */
const ID_TIMEOUT = 1000;

/**
 * The ids by which the marketing services know which advertisement led to the purchase. The payment goes on without
 * them if a service fails or is slow.
 */
async function attributionOfPurchase() {
  const ids = [getAdjustId(), getGoogleAdId(), getIdfa()];
  const known = ids.map((id) => inTime(id, ID_TIMEOUT).catch(() => null));
  const [adid = null, googleAdId, idfa] = await Promise.all(known);
  return marketingData(adid, { googleAdId, idfa });
}

type Payment = [
  groupId: number,
  order: ConfirmOrderRequest,
  products?: ProductRecord[],
  /** The name of the way to pay, for the marketing services. */
  paymentMethod?: string,
];

/** The steps after the server has accepted a payment, for both requests that can find that out. */
const taken = (...[groupId, order, products = [], paymentMethod = '']: Payment) => ({
  expect: 200,
  done: (body: Raw<OrderGroupRecord>) => ({ payload: record(body, 'id') }),
  signOut: 'afterwards' as const,
  after: (dispatch: AppStore['dispatch'], { payload }: { payload: OrderGroupRecord }, { auth }: AppState) => {
    sendMarketingEvent(EVENT_SUCCESSFUL_PURCHASE, { products, order, orderId: groupId, auth, paymentMethod });
    dispatch(groupSeen({ payload }));
    dispatch(incrementCounter());
    // The server has removed the bought products from the cart.
    void dispatch(getUserCart());
  },
});

/** Pays a purchase. All payments of the same purchase have the same `of`, so that the buyer can't pay it twice. */
export const confirmOrder = creator(f.confirmOrder, (...payment: Payment) => {
  const [groupId, order] = payment;
  return {
    ...taken(...payment),
    call: async () => {
      const attribution = await attributionOfPurchase();
      const body = attribution ? { ...order, marketingData: attribution } : order;
      return checkoutService.confirmOrder(groupId, body);
    },
    deed: ({ dispatch, getState }) => {
      const before = lastReadPurchase(groupId, getState());
      return {
        of: `payment ${groupId}`,
        find: async () => {
          const now = await dispatch(groupNow(groupId));
          return isPaymentAccepted(now, before, order) && now;
        },
        isWanted: (found) => isPaymentFinal(found, order),
      };
    },
  };
});

const SEARCH_TIMEOUT = 15_000;

/**
 * Checks whether the server has accepted a payment after all that seemed to fail. Dispatches the same actions as
 * `confirmOrder`.
 */
export const findPayment = creator(f.confirmOrder, (...payment: Payment) => {
  const [groupId, order] = payment;
  let before: Partial<OrderGroupRecord> = {};
  return {
    ...taken(...payment),
    call: (state) => {
      before = lastReadPurchase(groupId, state);
      return inTime(orderService.getOrderGroup(groupId), SEARCH_TIMEOUT);
    },
    refused: ({ payload }) =>
      isPaymentAccepted(payload, before, order) ? undefined : f.confirmOrder.errored(),
  };
});
/** For the result of `findPayment`: the purchase was loaded, and isn't paid. */
export const isUnpaid = ({ meta }: Outcome): boolean => meta?.status === 200;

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
/** Deletes a purchase that the buyer hasn't paid. If that fails, the purchase expires by itself. */
export const deleteOrder = creator(f.deleteOrder, (groupId: number) => ({
  call: () => {
    const gone = checkoutService.deleteOrder(groupId);
    deletions = Promise.allSettled([deletions, gone]);
    return gone;
  },
  expect: 200,
  done: () => ({ payload: groupId }),
  // The products of the purchase are in the cart again.
  after: (dispatch) => void dispatch(getUserCart()),
}));

/** Stores an earlier purchase that the buyer wants to pay now. */
export const setOrder = (earlier: OrderGroupRecord) => f.setOrder({ payload: earlier });
/** Forgets the created purchase. On the server it stays as it is: `deleteOrder` deletes it there. */
export const { clearOrder } = f;
/** Fields that are missing stay as they are. */
export const selectPaymentMethod = (choice: Partial<f.PaymentChoice>) =>
  f.selectPaymentMethod({ payload: choice });
export const setPaymentAmount = (amounts: Partial<f.PaymentAmounts>) =>
  f.setPaymentAmount({ payload: amounts });
