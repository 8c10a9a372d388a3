import type { CarrierBranchRecord } from '~/base/records/shipping';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import type { OrderRoutes } from '~/navigation/orders';
import { useReplace } from '~/navigation/useReplace';
import { isFailure, isUnsure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { handInAt, hasLabel, type ParcelWay } from '~/state/order/parcels';
import { showToast, type ToastMessage } from '~/state/settings/slice';
import { carrierFailure } from '../shared/carrierFailure';

const labelExists = {
  title: 'Este pedido ya tiene su etiqueta.',
  message: 'Si querés otra sucursal, cambiala en el pedido.',
  isFinal: true,
};
const labelExistsToast: ToastMessage = {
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
  const replaceWith = useReplace();
  const { isSending, send } = useSending();
  const way: ParcelWay = changeShop ? 'move' : isReturn ? 'return' : 'sale';
  const openSale = () => {
    dispatch(showToast(labelExistsToast));
    navigate('SaleDetail', { orderId });
  };

  const handIn = async (branch: CarrierBranchRecord) => {
    let isMade = false;
    const make = async () => {
      const last = await dispatch(handInAt(orderId, branch, way));
      // A sale gets only one label. An earlier try may have made it for another branch.
      const isRefused = way === 'sale' && isFailure(last) && !isUnsure(last);
      isMade = isRefused && (await dispatch(hasLabel(orderId)).catch(() => false));
      return last;
    };
    const isDone = await send('generar la etiqueta', make(), {
      news: `La etiqueta del pedido ${orderId} está lista`,
      failure: () => (isMade ? { ...labelExists, show: openSale } : carrierFailure),
    });
    if (!isDone) return;
    // Also if another page covers this one.
    if (isReturn) replaceWith('RequestChangePrint', { orderId });
    else
      replaceWith('SaleDownloadLabel', {
        orderId,
        CA: false,
        carrier: branch.display_name,
        generateLabel: true,
      });
  };
  return { handIn, isSending };
}
