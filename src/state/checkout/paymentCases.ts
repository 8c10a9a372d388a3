import { roundCents } from '~/base/money';
import { creditHeld } from '~/base/purchase/payment';
import { amountToPay } from '~/base/purchase/totals';
import type { Subject } from '../core/sliceOf';
import * as f from './paymentFamilies';
import { initialCheckout, type CheckoutState } from './state';

/** The purchase at the server, and how it is paid. */
export const payment: Subject<CheckoutState> = {
  cases: (on) => {
    on.addCase(f.createOrder.done, (state, { payload }) => {
      state.order = payload;
      state.fromMyPurchases = false;
      // A price or a promotion may have changed since she read it: what she pays is what the server charges.
      const read = amountToPay(state);
      state.total = roundCents(state.total + (payload.buying_total ?? read) - read);
    });
    on.addCase(f.deleteOrder.done, (state, { payload: gone }) => {
      // Another purchase may have been made while this one was on its way out.
      if (state.order?.id !== gone) return;
      state.order = null;
      state.fromMyPurchases = false;
    });
    on.addCase(f.setOrder, (state, { payload }) => {
      const { paymentMethodSelected, paymentMethodAmount } = initialCheckout;
      return {
        ...state,
        order: payload.order ?? null,
        totalShippingEstimate: payload.totalShippingEstimate ?? 0,
        total: payload.total ?? 0,
        promotionsTotal: payload.promotionsTotal ?? 0,
        discounts: payload.discounts ?? {},
        fromMyPurchases: payload.fromMyPurchases ?? false,
        // Account money that was meant for another purchase doesn't pay this one.
        paymentMethodSelected,
        paymentMethodAmount,
      };
    });

    on.addCase(f.getPaymentMethods.requested, (state) => {
      state.paymentMethods = null;
    });
    on.addCase(f.getPaymentMethods.done, (state, { payload }) => {
      state.paymentMethods = payload;
      // Else she would read a higher sum here than the one that was left to pay.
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
    on.addCase(f.confirmOrder.done, (state, { payload }) => {
      state.orderConfirmation = payload;
      state.fromMyPurchases = false;
    });
    for (const { errored } of [f.createOrder, f.confirmOrder, f.getPaymentMethods]) {
      on.addCase(errored, (state, { error }) => {
        state.error = error ?? null;
      });
    }
  },
  flags: {
    loading: [f.createOrder, f.getPaymentMethods, f.confirmOrder, f.uploadReceipt],
    isConfirming: [f.confirmOrder],
  },
  named: [f.deleteOrder],
};
