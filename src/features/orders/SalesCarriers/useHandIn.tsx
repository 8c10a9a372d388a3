import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { openNew } from '~/navigation/navigation';
import type { OrderRoutes } from '~/navigation/orders';
import { checkoutService } from '~/state/checkout/service';
import { ask, isFailure } from '~/state/core/ask';
import { record } from '~/state/core/body';
import { orderService } from '~/state/order/service';
import { carrierFailure } from '../shared/carrierFailure';

/** Has the parcel sent from a branch: a new one, one that had another branch, or the return of an exchange. */
export function useHandIn({
  orderId,
  changeShop,
  usedForRequestedChanges: isReturn = false,
}: Partial<OrderRoutes['SalesCarriers']>) {
  const navigation = useNavigation();
  const error = useErrorDialog();
  const [isSending, setIsSending] = useState(false);
  const { createChangeShipment, createChangeShipping, createShipment } = orderService;
  const ship = changeShop ? createChangeShipment : isReturn ? createChangeShipping : createShipment;

  const send = async (id: number, { id: store, display_name }: CarrierBranchRecord) => {
    const saved = await ask(
      () => checkoutService.postShippingStore({ store }, isReturn, true),
      (body) => record(body, 'id'),
      200,
    );
    const last = saved.body
      ? await ask(() => ship(id, { shippingAddress: saved.body.id }), undefined, 200)
      : saved;
    if (isFailure(last)) return error.show(carrierFailure);
    if (!last.body || !navigation.isFocused()) return undefined;
    if (isReturn) return openNew('RequestChangePrint', { orderId: id });
    return openNew('SaleDownloadLabel', {
      orderId: id,
      CA: false,
      carrier: display_name,
      generateLabel: true,
    });
  };
  const handIn = async (branch: CarrierBranchRecord) => {
    if (orderId === undefined) return;
    setIsSending(true);
    await send(orderId, branch);
    setIsSending(false);
  };
  return { handIn, isSending, errorDialog: error.dialog };
}
