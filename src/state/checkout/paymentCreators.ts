import { marketingData } from '~/base/purchase/payment';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { CreateOrderRequest } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import type { PickedFile } from '~/platform/file.types';
import { incrementCounter } from '../auth/accountFamilies';
import { lists, record } from '../core/body';
import { errorBody } from '../core/failure';
import { EVENT_SUCCESSFUL_PURCHASE, sendMarketingEvent } from '../core/marketing';
import { getAdjustId, getGoogleAdId, getIdfa } from '../core/marketing/attribution';
import { creator } from '../core/request';
import * as f from './paymentFamilies';
import { getUserCart } from '../users/cartCreators';
import type { AppState } from '../store';
import { confirmPayment } from './confirmPayment';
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

/** Whom an advertisement led here. Without the services' answers the purchase goes on all the same. */
async function attributionOfPurchase() {
  const known = (id: Promise<string | null>) => id.catch(() => null);
  const adid = await known(getAdjustId());
  const googleAdId = await known(getGoogleAdId());
  return marketingData(adid, { googleAdId, idfa: await known(getIdfa()) });
}

export const confirmOrder = creator(
  f.confirmOrder,
  (
    groupId: number,
    order: ConfirmOrderRequest,
    products: ProductRecord[] = [],
    /** As the marketing services call it. */
    paymentMethod: string = '',
  ) => ({
    call: async (state: AppState) => {
      const attribution = await attributionOfPurchase();
      const body = attribution ? { ...order, marketingData: attribution } : order;
      return confirmPayment(groupId, body, state);
    },
    expect: 200,
    done: (body) => ({ payload: record(body) }),
    signOut: 'afterwards',
    after: (dispatch, _, { auth }) => {
      sendMarketingEvent(EVENT_SUCCESSFUL_PURCHASE, {
        products,
        order,
        orderId: groupId,
        auth,
        paymentMethod,
      });
      dispatch(incrementCounter());
      // The bought products have left it.
      void dispatch(getUserCart());
    },
  }),
);

/** `taxId`, "NN-NNNNNNNN-N", is that of the account from which the transfer came. */
export const uploadReceipt = creator(
  f.uploadReceipt,
  (groupId: number, part: 'image' | 'pdf', file: PickedFile, taxId: string) => ({
    call: () => checkoutService.uploadReceipt(groupId, part, file, taxId),
    expect: 204,
  }),
);
export const deleteOrder = creator(f.deleteOrder, (groupId: number) => ({
  call: () => {
    const gone = checkoutService.deleteOrder(groupId);
    leaving = Promise.allSettled([leaving, gone]);
    return gone;
  },
  expect: 200,
  done: () => ({ payload: groupId }),
  dialog: true,
  // Its products come back to it.
  after: (dispatch) => void dispatch(getUserCart()),
}));

export const setOrder = (earlier: f.EarlierOrder = {}) => f.setOrder({ payload: earlier });
/** What isn't given stays as it was. */
export const selectPaymentMethod = (choice: Partial<f.PaymentChoice>) =>
  f.selectPaymentMethod({ payload: choice });
export const setPaymentAmount = (amounts: Partial<f.PaymentAmounts>) =>
  f.setPaymentAmount({ payload: amounts });
