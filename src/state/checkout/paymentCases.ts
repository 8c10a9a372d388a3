import { creditHeld } from '~/base/purchase/payment';
import type { OrderGroupRecord } from '~/base/records/order';
import type { SliceCases } from '../core/sliceOf';
import { getOrderGroup, getOrderGroupById, groupSeen } from '../order/families';
import * as f from './paymentFamilies';
import type { CheckoutState, PurchaseToPay } from './state';

/** A purchase for which the buyer hasn't chosen a way to pay yet. */
const unpaid = (group: OrderGroupRecord): PurchaseToPay => ({
  group,
  fromMyPurchases: false,
  paymentMethods: null,
  paymentMethodSelected: { useRefunds: false, useCredit: false },
  paymentMethodAmount: { refunds: 0, credit: 0, others: 0 },
});

/** The purchases that the server has created, and how the buyer pays them. */
export const payment: SliceCases<CheckoutState> = {
  cases: (on) => {
    on.addCase(f.createOrder.done, ({ purchases }, { payload, chosen }) => {
      purchases[payload.id] = { ...unpaid(payload), chosen };
    });
    on.addCase(f.setOrder, ({ purchases }, { payload }) => {
      purchases[payload.id] = { ...unpaid(payload), fromMyPurchases: true };
    });
    on.addCase(f.deleteOrder.done, ({ purchases }, { payload: gone }) => {
      // It stays in the store: a page of its payment may still be open below others.
      const purchase = purchases[gone];
      if (purchase) purchase.group.status = 'STATUS_CANCELLED_BY_UNCONFIRMED';
    });
    for (const seen of [groupSeen, getOrderGroup.done, getOrderGroupById.done]) {
      on.addCase(seen, ({ purchases }, { payload }) => {
        const purchase = purchases[payload.id];
        if (purchase) purchase.group = payload;
      });
    }

    on.addCase(f.getPaymentMethods.requested, ({ purchases }, { groupId }) => {
      const purchase = purchases[groupId];
      if (purchase) purchase.paymentMethods = null;
    });
    on.addCase(f.getPaymentMethods.done, ({ purchases }, { payload, groupId }) => {
      const purchase = purchases[groupId];
      if (!purchase) return;
      purchase.paymentMethods = payload;
      // The purchase may already use account money. Without it, the page would show more than what is left to pay.
      const { credit, refunds } = creditHeld(purchase.group, payload.balance);
      if (credit + refunds === 0) return;
      Object.assign(purchase.paymentMethodAmount, { credit, refunds });
      Object.assign(purchase.paymentMethodSelected, { useCredit: credit > 0, useRefunds: refunds > 0 });
    });
    on.addCase(f.selectPaymentMethod, ({ purchases }, { groupId, payload }) => {
      Object.assign(purchases[groupId]?.paymentMethodSelected ?? {}, payload);
    });
    on.addCase(f.setPaymentAmount, ({ purchases }, { groupId, payload }) => {
      Object.assign(purchases[groupId]?.paymentMethodAmount ?? {}, payload);
    });
    on.addCase(f.failedElsewhere, (state, { payload }) => {
      state.failedElsewhere = payload;
    });
    on.addCase(f.confirmOrder.done, (state, { payload }) => {
      const purchase = (state.purchases[payload.id] ??= unpaid(payload));
      purchase.group = payload;
      purchase.fromMyPurchases = false;
      state.orderConfirmation = payload;
    });
  },
  flags: {
    loading: [f.createOrder, f.getPaymentMethods, f.confirmOrder, f.uploadReceipt],
  },
};
