import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';

/**
 * Opens the page where the buyer chooses the branch for returning the products. The carrier is the one that
 * delivered the purchase.
 */
export function openBranchChoice(order: OrderRecord): void {
  const { id: carrierId, name } = ownShipment(order)!.carrier;
  const CA = name === 'Correo Argentino' ? { CA: true } : {};
  openNew('SalesCarriers', { orderId: order.id, carrierId, usedForRequestedChanges: true, ...CA });
}
