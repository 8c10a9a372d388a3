/*
 * Decides which cards a buyer's detail page adds, by the tab to which the order belongs. There is
 * one table for single orders and one for whole purchases. Both are full Records, so a new tab has
 * to be given an entry in each, even an empty one, before the code compiles.
 */
import type { PurchaseTab } from '~/base/orders/tabs';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { Cards } from './cards';
import { PurchaseFinishedCard } from './finishedPurchase/PurchaseFinishedCard';
import { PurchaseMyReviewCard } from './finishedPurchase/PurchaseMyReviewCard';
import { PurchaseShippingInfo } from './finishedPurchase/PurchaseShippingInfo';
import { PurchasePendingPaymentCard } from './pendingPurchase/PurchasePendingPaymentCard';
import { PurchaseCancelledCard } from './PurchaseCancelledCard';
import { PurchaseInProcessCard } from './PurchaseInProcessCard';

/**
 * The chat is switched on for orders in process and finished ones. Pending and cancelled orders
 * leave it out, so the buyer gets no link there.
 */
export const purchaseCards: Record<PurchaseTab, Cards<OrderRecord>> = {
  pending: { above: PurchasePendingPaymentCard },
  inProcess: { above: PurchaseInProcessCard, hasChat: true },
  finished: {
    above: PurchaseFinishedCard,
    hasChat: true,
    below: [PurchaseShippingInfo, PurchaseMyReviewCard],
  },
  cancelled: { above: PurchaseCancelledCard },
};

/** Over a whole purchase, whose orders have pages of their own. */
export const groupCards: Record<PurchaseTab, Cards<OrderGroupRecord>> = {
  pending: { above: PurchasePendingPaymentCard },
  inProcess: {},
  finished: {},
  cancelled: { above: PurchaseCancelledCard },
};
