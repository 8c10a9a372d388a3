/*
 * Asks for a label at the chosen branch and then decides where the user goes. handIn sends the
 * request, and if a sale is refused it also checks whether the order has a label already.
 * Depending on the two answers it sends the user to the sale, reports the failure, or replaces the
 * page with the one that follows a new label.
 */
import { useState } from 'react';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useIsHere } from '~/blocks/useWhileHere';
import { navigate } from '~/navigation/navigation';
import type { OrderRoutes } from '~/navigation/orders';
import { useReplace } from '~/navigation/useReplace';
import { isFailure, isUnsure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { handInAt, hasLabel, type ParcelWay } from '~/state/order/parcels';
import { showToast, type ToastMessage } from '~/state/settings/slice';
import { carrierFailure } from '../shared/carrierFailure';

const labelExists: ToastMessage = {
  message: 'Este pedido ya tiene su etiqueta. Si querés otra sucursal, cambiala acá.',
  type: 'warning',
  duration: 8000,
};

/**
 * Creates the shipping label for the chosen branch: for a sale, for a sale whose branch changes, or for the
 * return of an exchange.
 */
export function useHandIn({
  orderId,
  changeShop,
  usedForRequestedChanges: isReturn,
}: OrderRoutes['SalesCarriers']) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const replaceWith = useReplace();
  const error = useErrorDialog();
  const [isSending, setIsSending] = useState(false);
  // changeShop wins if both flags are set, so 'return' needs changeShop to be unset.
  const way: ParcelWay = changeShop ? 'move' : isReturn ? 'return' : 'sale';

  const handIn = async (branch: CarrierBranchRecord) => {
    setIsSending(true);
    const last = await dispatch(handInAt(orderId, branch, way));
    // A sale gets only one label. An earlier try may have made it for another branch.
    const isRefused = way === 'sale' && isFailure(last) && !isUnsure(last);
    // The second request is made only after a definite refusal. If it fails itself, it counts as
    // "no label", and the user is told of the first failure.
    const isMade = isRefused && (await dispatch(hasLabel(orderId)).catch(() => false));
    // Cleared only after both requests, so the button keeps showing that it is busy during the
    // check.
    setIsSending(false);
    if (isMade) {
      dispatch(showToast(labelExists));
      // The toast is shown in either case, but a user who has left the page isn't moved.
      if (isHere()) navigate('SaleDetail', { orderId });
    } else if (isFailure(last)) error.tell(last, carrierFailure);
    // Without a body there is no new label to go on with.
    if (!last.body) return;
    if (isReturn) replaceWith('RequestChangePrint', { orderId });
    else
      replaceWith('SaleDownloadLabel', {
        orderId,
        CA: false,
        carrier: branch.display_name,
        generateLabel: true,
      });
  };
  return { handIn, isSending, errorDialog: error.dialog };
}
