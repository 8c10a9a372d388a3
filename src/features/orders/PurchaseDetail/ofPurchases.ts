/*
 * Holds a table from the tab of a purchase to the cards that surround its details, with a flag for
 * the chat. The page of a purchase looks up its entry by tab.
 */
import type { PurchaseTab } from '~/base/orders/tabs';
import type { OrderRecord } from '~/base/records/order';
import type { Cards } from '../shared/cards';
import { PurchasePendingPaymentCard } from '../shared/pendingPurchase/PurchasePendingPaymentCard';
import { PurchaseCancelledCard } from '../shared/PurchaseCancelledCard';
import { PurchaseFinishedCard } from './finishedPurchase/PurchaseFinishedCard';
import { PurchaseMyReviewCard } from './finishedPurchase/PurchaseMyReviewCard';
import { PurchaseShippingInfo } from './finishedPurchase/PurchaseShippingInfo';
import { PurchaseInProcessCard } from './PurchaseInProcessCard';

/**
 * Record requires an entry for each PurchaseTab, so a new tab doesn't compile until it has one
 * here.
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
