/*
 * Maps each tab of the sales list to the card that stands above the details of a sale.
 */
import type { SaleTab } from '~/base/orders/tabs';
import type { OrderRecord } from '~/base/records/order';
import type { Cards } from '../shared/cards';
import { SalePendingShippingCard } from './pendingSale/SalePendingShippingCard';
import { SaleFinishedCard } from './SaleFinishedCard';
import { SaleSendingCard } from './SaleSendingCard';

/**
 * The Record type demands an entry for every SaleTab, so a new tab doesn't compile until it has
 * its cards here.
 */
export const saleCards: Record<SaleTab, Cards<OrderRecord>> = {
  pending: { above: SalePendingShippingCard },
  sending: { above: SaleSendingCard },
  finished: { above: SaleFinishedCard },
};
