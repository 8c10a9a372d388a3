import type { OrderStatus } from '../base/labels/orders';
import type { OrderGroupRecord, OrderRecord } from '../base/records/order';
import type { CarrierRecord } from '../base/records/shipping';
import type { Answer } from '../state/core/client';
import { orderService, type PageOfOrders } from '../state/order/service';
import { shippingGeoService } from '../state/shipping/service';
import { bodyOf } from './answers';

const first =
  <Order>(ask: (...wanted: PageOfOrders) => Promise<Answer<Order[]>>) =>
  async (status: OrderStatus, which: (order: Order) => unknown = () => true): Promise<Order> =>
    (await bodyOf(ask(`status[]=${status}`, 0, 40, 'ASC'))).find(which)!;

// Each finds an order of the signed-in member: `bought` among her purchases, `sold` among her sales.
export const bought = first(orderService.getBuyerOrders);
export const sold = first(orderService.getSellerOrders);

/** A whole purchase that she hasn't paid yet. */
export const unpaidPurchase = (which?: (group: OrderGroupRecord) => unknown) =>
  first(orderService.getBuyerOrderGroups)('STATUS_WAITING_ON_FINANCIAL_RECORD_IN', which);
/** A paid order that she can still cancel. */
export const orderToCancel = () =>
  bought('STATUS_ACCREDITED', ({ shippings: [parcel], checkpoint }) => {
    return !parcel!.ref_id && Date.parse(checkpoint!) > Date.now();
  });
export const orderToExchange = (which: (order: OrderRecord) => boolean = () => true) =>
  bought('STATUS_RECEIVED', (order) => order.change_allowed && which(order));
/** A sale whose review she hasn't answered yet. */
export const reviewedSale = () =>
  sold('STATUS_COMPLETED_DELIVERED', ({ review }) => review && !review.answer);
export const saleToShip = (carrier?: CarrierRecord['name'], withLabel = false) =>
  sold('STATUS_ACCREDITED', ({ shippings: [parcel] }) => {
    return !carrier || (parcel!.carrier.name === carrier && !!parcel!.ref_id === withLabel);
  });

/** A branch where the order's carrier accepts parcels, other than the one that the order already has. */
export async function branchFor({ shippings }: OrderRecord) {
  const { carrier, origin_shipping_address: from } = shippings.at(-1)!;
  const place = { carrier: carrier.id, action: 'deliver' } as const;
  const provinces = await bodyOf(shippingGeoService.getStates(place));
  const towns = await bodyOf(shippingGeoService.getRegions(provinces[0]!.id, place));
  const branches = await Promise.all(
    towns.map(({ id }) => bodyOf(shippingGeoService.getCarrierStores(carrier.id, id))),
  );
  return branches
    .flat()
    .find((branch) => branch.can_deliver && branch.display_name !== from?.store.display_name)!;
}
