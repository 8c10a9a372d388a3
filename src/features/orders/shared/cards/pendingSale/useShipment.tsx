/*
 * Gives a sale's page the action that leads to a shipping label, with a flag while it runs and the
 * dialog for failures, which the caller has to render. Depending on the carrier, the action
 * creates the shipment itself or hands over to the page for choosing a branch.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { openNew } from '~/navigation/navigation';
import { ask, isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { getOrderById } from '~/state/order/creators';
import { orderService } from '~/state/order/service';
import { carrierFailure } from '../../carrierFailure';

/** Correo Argentino takes a parcel anywhere. For the others the seller chooses a branch first. */
export function useShipment(order: OrderRecord) {
  const { id: orderId } = order;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const error = useErrorDialog();
  // Covers only the request below. Choosing a branch opens at once and never sets it.
  const [isCreating, setIsCreating] = useState(false);

  const create = async () => {
    const shipment = ownShipment(order);
    if (!shipment) return error.show(carrierFailure);
    // A shipment that already has a reference is left alone, so pressing again doesn't request a
    // second one.
    if (shipment.ref_id) return undefined;
    const { id: carrierId, name } = shipment.carrier;
    if (name !== 'Correo Argentino') return openNew('SalesCarriers', { orderId, carrierId });
    setIsCreating(true);
    const last = await ask(() => orderService.createShipment(orderId), undefined, 200);
    // Cleared before the outcome is looked at, so a failure doesn't leave the button busy.
    setIsCreating(false);
    if (isFailure(last)) error.show(carrierFailure);
    // The answer to an earlier try was lost: there is a label.
    if (last.meta?.status === 409) void dispatch(getOrderById(orderId));
    // The seller may have left during the request. The label then doesn't open on top of the page
    // she has gone to.
    if (last.body && navigation.isFocused()) openNew('SaleDownloadLabel', { orderId, carrierId, CA: true });
    return undefined;
  };
  return { create, isCreating, errorDialog: error.dialog };
}
