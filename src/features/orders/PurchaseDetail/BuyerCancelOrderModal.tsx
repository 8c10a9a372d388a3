import { useState } from 'react';
import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { useWhileHere } from '~/blocks/useWhileHere';
import { navigate } from '~/navigation/navigation';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { cancelOrderAsBuyer } from '~/state/order/listCreators';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

interface BuyerCancelOrderModalProps {
  visible: boolean;
  order: OrderRecord;
  onClose: () => void;
}

/** The buyer cancels an order that she has paid. She can't once the seller has created the shipping label. */
export function BuyerCancelOrderModal({ visible, order, onClose }: BuyerCancelOrderModalProps) {
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const [cancelling, setCancelling] = useState(false);
  const cancel = async () => {
    setCancelling(true);
    const last = await whileHere(dispatch(cancelOrderAsBuyer(order.id)), `Cancelaste el pedido ${order.id}`);
    setCancelling(false);
    // If the seller has created the label meanwhile, the store has the new order by now, and the dialog says so.
    if (isFailure(last)) return;
    onClose();
    if (cancelOrderAsBuyer.done.match(last)) navigate('MyPurchases', { tab: 'cancelled' });
  };

  if (ownShipment(order)?.ref_id) {
    return (
      <ActionModal visible={visible} onClose={onClose} closeText="OK">
        <DialogTitle>
          Ups! {order.sellers[0]?.username} ya preparó el paquete para enviar tu pedido.
        </DialogTitle>
        <DialogMessage>
          En caso que no quieras el producto, podés rechazar la compra cuando te llegue o no retirarla del
          correo.
        </DialogMessage>
      </ActionModal>
    );
  }
  return (
    <ActionModal
      visible={visible}
      onClose={() => cancelling || onClose()}
      primaryActionText="OK, ACEPTAR"
      onPrimaryAction={cancel}
      closeText="Cancelar"
      loading={cancelling}
    >
      <DialogTitle>Vas a cancelar el Pedido {order.id}!</DialogTitle>
      <DialogMessage>Estás segura?</DialogMessage>
    </ActionModal>
  );
}
