import { useState } from 'react';
import { useStore } from 'react-redux';
import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileHere } from '~/blocks/useWhileHere';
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
  const whileHere = useWhileHere();
  const error = useErrorDialog();
  const [isBusy, setBusy] = useState(false);

  /**
   * Loads the seller's address and tax id if a link has opened this page before they were loaded. Resolves to
   * false if that failed.
   */
  const findSeller = async (): Promise<boolean> => {
    const { auth } = getState();
    if (auth.userDetails.id !== undefined && auth.statsPrivate) return true;
    setBusy(true);
    const answers = await Promise.all([dispatch(userDetails()), dispatch(callStatsPrivate())]);
    setBusy(false);
    const failed = answers.find(isFailure);
    if (failed) error.tell(failed);
    return !failed;
  };
  const create = async () => {
    const shipment = ownShipment(order);
    if (!shipment) return error.tell(undefined, carrierFailure);
    if (shipment.ref_id) return undefined;
    const { id: carrierId, name } = shipment.carrier;
    if (name !== 'Correo Argentino') return openNew('SalesCarriers', { orderId, carrierId });
    setBusy(true);
    const last = await whileHere(dispatch(makeLabel(orderId)));
    setBusy(false);
    if (isFailure(last)) error.tell(last, carrierFailure);
    if (last.body) openNew('SaleDownloadLabel', { orderId, carrierId, CA: true });
    return undefined;
  };
  return { findSeller, create, isBusy, errorDialog: error.dialog };
}
