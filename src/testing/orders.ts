import type { OrderStatus } from '../base/labels/orders';
import type { OrderRecord } from '../base/records/order';
import type { CarrierRecord } from '../base/records/shipping';
import { orderService } from '../state/order/service';
import { shippingGeoService } from '../state/shipping/service';
import { bodyOf } from './answers';

// Each finds an order of the signed-in member: `bought` among her purchases, `sold` among her sales.
type Which = (order: OrderRecord) => unknown;
const first =
  (ask: typeof orderService.getBuyerOrders) =>
  async (status: OrderStatus, which: Which = () => true): Promise<OrderRecord> =>
    (await bodyOf(ask(`status[]=${status}`, 0, 40, 'ASC'))).find(which)!;
export const bought = first(orderService.getBuyerOrders);
export const sold = first(orderService.getSellerOrders);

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
