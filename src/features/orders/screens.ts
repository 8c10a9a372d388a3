/*
 * Maps the routes of the order pages to functions that load their modules. Each require sits
 * inside a function, so a page's module is run only when its route is first asked for.
 */
import type { OrderRoutes } from '~/navigation/orders';
import type { Screens } from '~/navigation/routes';

/**
 * The check at the end rejects a key that isn't an order route, yet keeps the exact keys in the
 * type. Partial allows routes to be left out.
 */
export const orderScreens = {
  Sales: () => require('./Sales'),
  SaleDetail: () => require('./SaleDetail'),
  MyPurchases: () => require('./MyPurchases'),
  PurchaseDetail: () => require('./PurchaseDetail'),
  PurchaseGroupDetail: () => require('./PurchaseGroupDetail'),
  RequestChange: () => require('./RequestChange'),
  RequestChangeReason: () => require('./RequestChangeReason'),
  RequestChangePrint: () => require('./RequestChangePrint'),
  SaleDownloadLabel: () => require('./SaleDownloadLabel'),
  SalesCarriers: () => require('./SalesCarriers'),
  SalesCarrierMap: () => require('./SalesCarrierMap'),
  SalesCancelOrder: () => require('./SalesCancelOrder'),
  OrderTracking: () => require('./OrderTracking'),
  Review: () => require('./Review'),
  PurchaseReview: () => require('./PurchaseReview'),
  OrderChat: () => require('./OrderChat'),
} satisfies Partial<Screens<keyof OrderRoutes>>;
