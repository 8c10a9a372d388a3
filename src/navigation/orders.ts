import type { PurchaseTab, SaleTab } from '../base/orders/tabs';
import type { OrderRecord } from '../base/records/order';

/** The pages for a seller's sales. */
type SaleRoutes = {
  /** `tab`: the one that opens, by default the first. */
  Sales: { tab?: SaleTab } | undefined;
  SaleDetail: { orderId: number };
  SaleDownloadLabel: {
    orderId: number;
    carrierId?: number;
    /** Whether the carrier is Correo Argentino. */
    CA?: boolean;
    /** The branch to which the seller takes the parcel. If both are given, `carrierName` counts. */
    carrierName?: string;
    carrier?: string;
    /** The shipment has just been created or changed. */
    generateLabel?: boolean;
  };
  SalesCarriers: {
    orderId: number;
    carrierId: number;
    CA?: boolean;
    /** The seller wants to take the parcel to another branch than the one that she chose earlier. */
    changeShop?: boolean;
    /** The buyer chooses the branch, because she sends something back. */
    usedForRequestedChanges?: boolean;
  };
  SalesCarrierMap: { carrierId: number };
  SalesCancelOrder: { orderId: number };
  /** The seller answers the review of this order. */
  Review: { order: OrderRecord };
};

type PurchaseRoutes = {
  /** `prevPage` is "purchaseConfirmation" after a payment. `tab`: the one that opens, by default the first. */
  MyPurchases: { prevPage?: string; tab?: PurchaseTab } | undefined;
  PurchaseDetail: { orderId: number };
  /** `orderId` is the id of the group. */
  PurchaseGroupDetail: { orderId: number };
  PurchaseReview: { orderId: number };
  RequestChange: { orderId: number };
  /** `index`: the product for which the user has just taken photos. */
  RequestChangeReason: { orderId: number; index?: number };
  RequestChangePrint: { orderId: number };
};

/** Purchases, sales, exchanges. */
export type OrderRoutes = SaleRoutes &
  PurchaseRoutes & {
    OrderTracking: { orderId: number };
    OrderChat: { orderId: number; isSeller: boolean };
  };
