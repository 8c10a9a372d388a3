import { useState } from 'react';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import type { OrderRoutes } from '~/navigation/orders';
import { useReplace } from '~/navigation/useReplace';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { handInAt, type ParcelWay } from '~/state/order/parcels';
import { carrierFailure } from '../shared/carrierFailure';

/**
 * Creates the shipping label for the chosen branch: for a sale, for a sale whose branch changes, or for the
 * return of an exchange.
 */
export function useHandIn({
  orderId,
  changeShop,
  usedForRequestedChanges: isReturn,
}: Partial<OrderRoutes['SalesCarriers']>) {
  const dispatch = useAppDispatch();
  const replaceWith = useReplace();
  const error = useErrorDialog();
  const [isSending, setIsSending] = useState(false);
  const way: ParcelWay = changeShop ? 'move' : isReturn ? 'return' : 'sale';

  const handIn = async (branch: CarrierBranchRecord) => {
    if (orderId === undefined) return;
    setIsSending(true);
    const last = await dispatch(handInAt(orderId, branch, way));
    setIsSending(false);
    if (isFailure(last)) error.tell(last, carrierFailure);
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
