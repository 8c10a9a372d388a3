import { useState } from 'react';
import { useStore } from 'react-redux';
import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { useSending } from '~/blocks/sending/useSending';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { carrierFailure } from '~/features/orders/shared/carrierFailure';
import { openNew } from '~/navigation/navigation';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { makeLabel } from '~/state/order/parcels';
import type { AppStore } from '~/state/store';

/**
 * Creates the shipping label of a sale. Correo Argentino accepts the parcel at any branch. For the other carriers
 * the seller has to choose a branch first, so `create` opens the page for that.
 */
export function useShipment(order: OrderRecord) {
  const { id: orderId } = order;
  const { dispatch, getState } = useStore() as AppStore;
  const { isSending, send } = useSending();
  const error = useErrorDialog();
  const [isLoading, setLoading] = useState(false);

  /**
   * Loads the seller's address and tax id if a link has opened this page before they were loaded. Resolves to
   * false if that failed.
   */
  const findSeller = async (): Promise<boolean> => {
    const { auth } = getState();
    if (auth.userDetails.id !== undefined && auth.statsPrivate) return true;
    setLoading(true);
    const answers = await Promise.all([dispatch(userDetails()), dispatch(callStatsPrivate())]);
    setLoading(false);
    const failed = answers.find(isFailure);
    if (failed) error.tell(failed);
    return !failed;
  };
  const create = () => {
    const shipment = ownShipment(order);
    if (!shipment) return error.tell(undefined, carrierFailure);
    if (shipment.ref_id) return undefined;
    const { id: carrierId, name } = shipment.carrier;
    if (name !== 'Correo Argentino') return openNew('SalesCarriers', { orderId, carrierId });
    return send('generar la etiqueta', makeLabel(orderId), {
      onDone: () => openNew('SaleDownloadLabel', { orderId, carrierId, CA: true }),
      news: `La etiqueta del pedido ${orderId} está lista`,
      failure: carrierFailure,
    });
  };
  return { findSeller, create, isBusy: isLoading || isSending, errorDialog: error.dialog };
}
