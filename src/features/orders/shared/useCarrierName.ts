import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import type { CarrierRecord } from '~/base/records/shipping';
import { useAppSelector } from '~/state/hooks';

/** The carrier of an order. Undefined if the store has another order. */
export function useCarrierName(orderId: number): CarrierRecord['name'] | undefined {
  const held = useAppSelector(({ order }) => order.currentOrder);
  return held.id === orderId && held.shippings ? ownShipment(held as OrderRecord)?.carrier.name : undefined;
}
