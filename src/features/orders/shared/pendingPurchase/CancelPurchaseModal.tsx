/*
 * Asks the buyer to confirm, sends the cancellation and then shows a confirmation in place of the
 * question. The same modal serves a single order and a whole purchase, which differ in the request
 * and the wording. The parent controls `visible` and learns the result only through `onClose`,
 * when the modal is closed.
 */
import { useState } from 'react';
import { generalFailure, useSending } from '~/blocks/sending/useSending';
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
  /**
   * Gets true once the cancellation has succeeded, so the parent can tell this from a buyer who
   * changed her mind.
   */
  onClose: (isCancelled?: boolean) => void;
}

const tooLate = {
  title: 'Tu compra sigue en pie',
  message: 'No cancelamos tu compra porque ya la pagaste, o tu pago se está procesando.',
  isFinal: true,
};

/** The buyer cancels an unpaid purchase. */
export function CancelPurchaseModal({ orderId, orderGroup, extraText, ...rest }: CancelPurchaseModalProps) {
  const { isSending, send } = useSending();
  const [cancelled, setCancelled] = useState(false);

  const cancel = async () => {
    // The two kinds of id aren't interchangeable: `orderGroup` must match `orderId`, or the
    // request goes out for something else.
    const request = orderGroup ? cancelOrderGroupAsBuyer(orderId) : cancelOrderAsBuyer(orderId, false);
    const isDone = await send('cancelar tu compra', request, {
      news: `Cancelaste tu compra ${orderId}`,
      // Status 409 means that the purchase can't be cancelled any more, so the message is final
      // and reading it calls the parent's `onClose` directly. Other failures get the general
      // treatment.
      failure: (last) =>
        last.meta?.status === 409 ? { ...tooLate, onRead: rest.onClose } : generalFailure(last),
    });
    setCancelled(isDone);
  };
  const close = () => {
    // Ignores closing while the request is under way, because its result isn't known yet and the
    // parent would be told false.
    if (!isSending) rest.onClose(cancelled);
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
      loading={isSending}
    >
      <DialogTitle>Estás cancelando la compra {orderGroup ? 'de la orden' : 'del pedido'}:</DialogTitle>
      <DialogMessage>
        {[`Nro ${orderId}`, extraText, 'Estás segura?'].filter(Boolean).join('\n')}
      </DialogMessage>
    </ActionModal>
  );
}
