import { useState } from 'react';
import { useIsHere, useWhileHere } from '~/blocks/useWhileHere';
import { isFailure } from '~/state/core/ask';
import { showError } from '~/state/core/failure';
import { useAppDispatch } from '~/state/hooks';
import { cancelOrderAsBuyer, cancelOrderGroupAsBuyer } from '~/state/order/listCreators';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

interface CancelPurchaseModalProps {
  visible: boolean;
  orderId: number;
  /** `orderId` is the id of a whole purchase. */
  orderGroup: boolean;
  /** Tells how many products the purchase has. */
  extraText?: string;
  onClose: (isCancelled?: boolean) => void;
}

/** The buyer cancels an unpaid purchase. */
export function CancelPurchaseModal({ orderId, orderGroup, extraText, ...rest }: CancelPurchaseModalProps) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const whileHere = useWhileHere();
  const [cancelling, setCancelling] = useState(false);
  const [cancelled, setCancelled] = useState(false);

  const cancel = async () => {
    setCancelling(true);
    const request = orderGroup ? cancelOrderGroupAsBuyer(orderId) : cancelOrderAsBuyer(orderId, false);
    const last = await whileHere(dispatch(request), `Cancelaste tu compra ${orderId}`);
    setCancelling(false);
    setCancelled(!isFailure(last));
    if (last.meta?.status !== 409) return;
    const error = 'No cancelamos tu compra porque ya la pagaste, o tu pago se está procesando.';
    dispatch(showError({ payload: { error } }));
    if (isHere()) rest.onClose();
  };
  const close = () => {
    if (!cancelling) rest.onClose(cancelled);
  };
  if (cancelled) {
    return (
      <ActionModal
        visible={rest.visible}
        onClose={close}
        primaryActionText="OK, ACEPTAR"
        onPrimaryAction={close}
      >
        <DialogTitle>Cancelaste tu compra</DialogTitle>
      </ActionModal>
    );
  }
  return (
    <ActionModal
      visible={rest.visible}
      onClose={close}
      primaryActionText="SI, CONTINUAR"
      onPrimaryAction={cancel}
      closeText="Cancelar"
      loading={cancelling}
    >
      <DialogTitle>Estás cancelando la compra {orderGroup ? 'de la orden' : 'del pedido'}:</DialogTitle>
      <DialogMessage>
        {[`Nro ${orderId}`, extraText, 'Estás segura?'].filter(Boolean).join('\n')}
      </DialogMessage>
    </ActionModal>
  );
}
