import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';

/** Where she hands the exchange in: at a branch of the carrier that brought the purchase. */
export function openBranchChoice(order: OrderRecord): void {
  const { id: carrierId, name } = ownShipment(order)!.carrier;
  const CA = name === 'Correo Argentino' ? { CA: true } : {};
  openNew('SalesCarriers', { orderId: order.id, carrierId, usedForRequestedChanges: true, ...CA });
}
