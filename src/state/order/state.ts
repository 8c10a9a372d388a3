import type { ChangeMotive, OrderGroupRecord, OrderItem, OrderRecord } from '~/base/records/order';
import type { TrackingEvent } from '~/base/records/shipping';
import type { SellPhoto } from '../sell/photo';

/** A bought product that is being sent back, with what the buyer says of it. */
export interface ProductBeingChanged extends OrderItem {
  motive?: ChangeMotive;
  comment?: string;
  images?: ChangePhoto[];
}

/** A photo that was picked for an exchange. */
export type ChangePhoto = SellPhoto;

export const orderLists = {
  // What the user sells.
  pendingOrders: [] as OrderRecord[],
  sendingOrders: [] as OrderRecord[],
  finishedOrders: [] as OrderRecord[],
  // What she buys: not paid, on its way, received, cancelled.
  buyingPendingOrders: [] as OrderRecord[],
  buyingInProcessOrders: [] as OrderRecord[],
  buyingFinishedOrders: [] as OrderRecord[],
  buyingCancelledOrders: [] as OrderRecord[],
};
/** Whole purchases, where a list shows them as such. */
export const groupLists = {
  buyingPendingOrderGroups: [] as OrderGroupRecord[],
  buyingInProcessOrderGroups: [] as OrderGroupRecord[],
  buyingFinishedOrderGroups: [] as OrderGroupRecord[],
  buyingCancelledOrderGroups: [] as OrderGroupRecord[],
};
export type OrderListKey = keyof typeof orderLists;
export type GroupListKey = keyof typeof groupLists;

export const initialOrder = {
  ...orderLists,
  ...groupLists,
  /** What each list answers, and whether it is all there. */
  asked: {} as Partial<Record<OrderListKey | GroupListKey, { search: string; isLast: boolean }>>,
  /** The last one that was loaded, which may be another than a page has just asked for: compare its id. */
  currentOrder: {} as Partial<OrderRecord>,
  currentOrderGroup: {} as Partial<OrderGroupRecord>,
  /** What the carrier tells of the shipment in view. */
  orderTracking: [] as TrackingEvent[],
  /** The exchange that is being asked for. */
  changeProducts: [] as ProductBeingChanged[],
  changeImages: [] as ChangePhoto[],
};
export type OrderState = typeof initialOrder;
