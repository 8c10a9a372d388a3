import { creditHeld } from '~/base/purchase/payment';
import type { OrderGroupRecord } from '~/base/records/order';
import type { SliceCases } from '../core/sliceOf';
import * as f from './paymentFamilies';
import { initialCheckout, type CheckoutState } from './state';

/** Replaces the purchase to pay. Nothing stays of the payment of the previous one, or of an earlier payment of this one. */
function hold(state: CheckoutState, order: OrderGroupRecord | null) {
  state.order = order;
  state.orderConfirmation = null;
  state.fromMyPurchases = order !== null;
  state.paymentMethodSelected = initialCheckout.paymentMethodSelected;
  state.paymentMethodAmount = initialCheckout.paymentMethodAmount;
}

/** The purchase that the server has created, and how the buyer pays it. */
export const payment: SliceCases<CheckoutState> = {
  cases: (on) => {
    on.addCase(f.createOrder.done, (state, { payload }) => {
      state.order = payload;
      state.fromMyPurchases = false;
    });
    on.addCase(f.deleteOrder.done, (state, { payload: gone }) => {
      // The server may have created another purchase before the response arrived.
      if (state.order?.id !== gone) return;
      state.order = null;
      state.fromMyPurchases = false;
    });
    on.addCase(f.setOrder, (state, { payload }) => {
      hold(state, payload);
      // `payload` was just loaded, so the app knows more of the purchase than at its last payment.
      delete state.payments[payload.id];
    });
    on.addCase(f.clearOrder, (state) => hold(state, null));

    on.addCase(f.getPaymentMethods.requested, (state) => {
      state.paymentMethods = null;
    });
    on.addCase(f.getPaymentMethods.done, (state, { payload }) => {
      state.paymentMethods = payload;
      // The purchase may already use account money. Without it, the page would show more than what is left to pay.
      const { credit, refunds } = creditHeld(state.order?.credit_used, payload.balance);
      if (credit + refunds === 0) return;
      Object.assign(state.paymentMethodAmount, { credit, refunds });
      Object.assign(state.paymentMethodSelected, { useCredit: credit > 0, useRefunds: refunds > 0 });
    });
    on.addCase(f.selectPaymentMethod, (state, { payload }) => {
      Object.assign(state.paymentMethodSelected, payload);
    });
    on.addCase(f.setPaymentAmount, (state, { payload }) => {
      Object.assign(state.paymentMethodAmount, payload);
    });
    on.addCase(f.confirmOrder.requested, (state, { payload }) => {
      state.payments[payload[0].id] = payload;
    });
    on.addCase(f.failedElsewhere, (state, { payload }) => {
      state.failedElsewhere = payload;
    });
    on.addCase(f.confirmOrder.done, (state, { payload }) => {
      const payment = state.payments[payload.id];
      if (payment) payment[0] = payload;
      state.orderConfirmation = payload;
      // If the buyer had given up already, the last pages need the purchase again.
      state.order ??= payload;
      state.fromMyPurchases = false;
    });
  },
  flags: {
    loading: [f.createOrder, f.getPaymentMethods, f.confirmOrder, f.uploadReceipt],
  },
};
