import type { ChangeMotive, OrderGroupRecord, OrderItem, OrderRecord } from '~/base/records/order';
import type { TrackingEvent } from '~/base/records/shipping';
import type { SellPhoto } from '../sell/photo';

/** A product that the buyer wants to send back, with her reason, comment and photos. */
export interface ProductBeingChanged extends OrderItem {
  motive?: ChangeMotive;
  comment?: string;
  images?: ChangePhoto[];
}

/** A photo that was picked for an exchange. */
export type ChangePhoto = SellPhoto;

export const orderLists = {
  // The sales of the user.
  pendingOrders: [] as OrderRecord[],
  sendingOrders: [] as OrderRecord[],
  finishedOrders: [] as OrderRecord[],
  // Her purchases: not paid, on their way, received and cancelled.
  buyingPendingOrders: [] as OrderRecord[],
  buyingInProcessOrders: [] as OrderRecord[],
  buyingFinishedOrders: [] as OrderRecord[],
  buyingCancelledOrders: [] as OrderRecord[],
};
/** Whole purchases that aren't paid, each with all its orders. */
export const groupLists = {
  buyingPendingOrderGroups: [] as OrderGroupRecord[],
};
export type OrderListKey = keyof typeof orderLists;
export type GroupListKey = keyof typeof groupLists;

export const initialOrder = {
  ...orderLists,
  ...groupLists,
  /** The search for which each list was loaded, and whether it is complete. */
  asked: {} as Partial<Record<OrderListKey | GroupListKey, { search: string; isLast: boolean }>>,
  /** The order that was loaded last. It may be another one than a page has requested, so the page compares the id. */
  currentOrder: {} as Partial<OrderRecord>,
  currentOrderGroup: {} as Partial<OrderGroupRecord>,
  /** The events of the shipment that the user is tracking. */
  orderTracking: [] as TrackingEvent[],
  /** The products and photos of the exchange that the buyer is requesting. */
  changeProducts: [] as ProductBeingChanged[],
  changeImages: [] as ChangePhoto[],
};
export type OrderState = typeof initialOrder;
