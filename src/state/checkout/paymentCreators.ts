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

/** The purchases that are on their way out. */
let leaving: Promise<unknown> = Promise.resolve();

/** Its failure carries what the server said, for the page to explain. */
export const createOrder = creator(f.createOrder, (order: CreateOrderRequest) => ({
  call: async () => {
    // Until they are gone they hold their products, which may be the same ones.
    await leaving;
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

/** Longer no payment waits for the services that count advertisements. */
const A_SECOND = 1000;

/** Whom an advertisement led here. Without the services' answers the purchase goes on all the same. */
async function attributionOfPurchase() {
  const ids = [getAdjustId(), getGoogleAdId(), getIdfa()];
  const known = ids.map((id) => inTime(id, A_SECOND).catch(() => null));
  const [adid = null, googleAdId, idfa] = await Promise.all(known);
  return marketingData(adid, { googleAdId, idfa });
}

type Payment = [
  groupId: number,
  order: ConfirmOrderRequest,
  products?: ProductRecord[],
  /** As the marketing services call it. */
  paymentMethod?: string,
];

/** However it became known that the server has taken a payment. */
const taken = (...[groupId, order, products = [], paymentMethod = '']: Payment) => ({
  expect: 200,
  done: (body: Raw<OrderGroupRecord>) => ({ payload: record(body, 'id') }),
  signOut: 'afterwards' as const,
  after: (dispatch: AppStore['dispatch'], { payload }: { payload: OrderGroupRecord }, { auth }: AppState) => {
    sendMarketingEvent(EVENT_SUCCESSFUL_PURCHASE, { products, order, orderId: groupId, auth, paymentMethod });
    dispatch(groupSeen({ payload }));
    dispatch(incrementCounter());
    // The bought products have left it.
    void dispatch(getUserCart());
  },
});

/** Asks the server to take the payment. All payments of a purchase are one deed: nobody is to pay twice. */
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

/** Longer nobody waits to hear what became of her payment. */
const PATIENCE = 15_000;

/** Looks once more whether a payment that failed was taken after all, and ends as the payment would have. */
export const findPayment = creator(f.confirmOrder, (...payment: Payment) => {
  const [groupId, order] = payment;
  let before: Partial<OrderGroupRecord> = {};
  return {
    ...taken(...payment),
    call: (state) => {
      before = lastReadPurchase(groupId, state);
      return inTime(orderService.getOrderGroup(groupId), PATIENCE);
    },
    refused: ({ payload }) =>
      isPaymentAccepted(payload, before, order) ? undefined : f.confirmOrder.errored(),
  };
});
/** It was read, and waits for its payment. */
export const isUnpaid = ({ meta }: Outcome): boolean => meta?.status === 200;

/**
 * `taxId`, "NN-NNNNNNNN-N", is that of the account from which the transfer came. One receipt is enough: while somebody
 * looks at it no other is asked for.
 */
export const uploadReceipt = creator(
  f.uploadReceipt,
  (groupId: number, part: 'image' | 'pdf', file: PickedFile, taxId: string) => ({
    call: () => checkoutService.uploadReceipt(groupId, part, file, taxId),
    deed: ({ dispatch }) => ({
      of: `receipt ${groupId}`,
      find: async () => {
        // It may belong to an order outside any purchase.
        const now = await dispatch(groupNow(groupId)).catch(() => dispatch(orderNow(groupId)));
        return now.financial_record_in?.status === 'STATUS_PROCESSING' || now.status === 'STATUS_ACCREDITED';
      },
    }),
    expect: 204,
  }),
);
/** Lets go of a purchase that was never confirmed. Should this fail, it lapses by itself. */
export const deleteOrder = creator(f.deleteOrder, (groupId: number) => ({
  call: () => {
    const gone = checkoutService.deleteOrder(groupId);
    leaving = Promise.allSettled([leaving, gone]);
    return gone;
  },
  expect: 200,
  done: () => ({ payload: groupId }),
  // Its products come back to it.
  after: (dispatch) => void dispatch(getUserCart()),
}));

/** Stores an earlier purchase that the buyer wants to pay now. */
export const setOrder = (earlier: OrderGroupRecord) => f.setOrder({ payload: earlier });
/** Forgets the created purchase. On the server it stays as it is: `deleteOrder` deletes it there. */
export const { clearOrder } = f;
/** What isn't given stays as it was. */
export const selectPaymentMethod = (choice: Partial<f.PaymentChoice>) =>
  f.selectPaymentMethod({ payload: choice });
export const setPaymentAmount = (amounts: Partial<f.PaymentAmounts>) =>
  f.setPaymentAmount({ payload: amounts });
