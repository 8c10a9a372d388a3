import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import type { CarrierRecord } from '~/base/records/shipping';
import { useAppSelector } from '~/state/hooks';

/** Who brings the parcel of an order that a card has shown. */
export function useCarrierName(orderId: number | undefined): CarrierRecord['name'] | undefined {
  const held = useAppSelector(({ order }) => order.currentOrder);
  return held.id === orderId && held.shippings ? ownShipment(held as OrderRecord)?.carrier.name : undefined;
}
