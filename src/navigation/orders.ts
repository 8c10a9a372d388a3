import type { OrderGroupRecord, OrderRecord } from '../base/records/order';

/** What a seller does with a sale. */
type SaleRoutes = {
  Sales: undefined;
  SaleDetail: { orderId: number };
  SaleDownloadLabel: {
    orderId: number;
    carrierId?: number;
    /** The carrier is Correo Argentino. */
    CA?: boolean;
    /** The branch where the parcel is handed in; the first of the two counts. */
    carrierName?: string;
    carrier?: string;
    /** The shipment has just been made or moved. */
    generateLabel?: boolean;
  };
  SalesCarriers: {
    orderId: number;
    carrierId: number;
    CA?: boolean;
    /** The parcel is handed in elsewhere than was chosen before. */
    changeShop?: boolean;
    /** It is the buyer who sends something back. */
    usedForRequestedChanges?: boolean;
  };
  SalesCarrierMap: { carrierId: number };
  SalesCancelOrder: { orderId: number };
  /** The seller answers the review of this order. */
  Review: { order: OrderRecord };
};

type PurchaseRoutes = {
  /** `prevPage` "purchaseConfirmation": something was just paid. `bought`: the list that holds it is in view. */
  MyPurchases: { prevPage?: string; bought?: Pick<OrderGroupRecord, 'id' | 'status'> } | undefined;
  PurchaseDetail: { orderId: number };
  /** `orderId` is that of the group. */
  PurchaseGroupDetail: { orderId: number };
  PurchaseReview: { orderId: number };
  RequestChange: { orderId: number };
  /** `index`: the row whose photos were just taken. Who comes back with them leaves the order out. */
  RequestChangeReason: { orderId?: number; index?: number };
  RequestChangePrint: { orderId: number };
  /** How `amount` is paid. `orderId` is a group's, or that of an order outside any group. */
  PaymentDataTransfer: { orderId: number; amount: number };
  PaymentDataRapipago: { orderId: number; amount: number };
};

/** Purchases, sales, exchanges. */
export type OrderRoutes = SaleRoutes &
  PurchaseRoutes & {
    OrderTracking: { orderId: number };
    OrderChat: { orderId: number; isSeller: boolean };
  };
