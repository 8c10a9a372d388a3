/*
 * Decides which card a seller's detail page adds above a sale, by its tab; pending sales get none
 * from this table.
 */
import type { SaleTab } from '~/base/orders/tabs';
import type { OrderRecord } from '~/base/records/order';
import type { Cards } from './cards';
import { SaleFinishedCard } from './SaleFinishedCard';
import { SaleSendingCard } from './SaleSendingCard';

export const saleCards: Record<SaleTab, Cards<OrderRecord>> = {
  pending: {},
  sending: { above: SaleSendingCard },
  finished: { above: SaleFinishedCard },
};
