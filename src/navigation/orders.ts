import type { Open } from './later';

/** Purchases, sales, exchanges. */
export type OrderRoutes = Open<
  | 'Sales'
  | 'SaleDetail'
  | 'SaleDownloadLabel'
  | 'SalesCarriers'
  | 'SalesCarrierMap'
  | 'SalesCancelOrder'
  | 'OrderTracking'
  | 'Review'
  | 'OrderChat'
  | 'MyPurchases'
  | 'PurchaseDetail'
  | 'PurchaseGroupDetail'
  | 'PaymentDataTransfer'
  | 'PaymentDataRapipago'
  | 'PurchaseReview'
  | 'RequestChange'
  | 'RequestChangeReason'
  | 'RequestChangePrint'
>;
