/*
 * Offers the buyer the next steps of an exchange: choosing a branch to get a label, seeing the
 * label, or withdrawing the request. exchangeSteps derives from the order which of them are
 * possible, so the buttons change when the order does. The label and the withdrawal each keep
 * their own progress and dialogs.
 */
import { useState } from 'react';
import { exchangeSteps } from '~/base/orders/exchange';
import type { OrderRecord } from '~/base/records/order';
import { useSending } from '~/blocks/sending/useSending';
import { openBranchChoice } from '~/features/orders/shared/exchange/openBranchChoice';
import { useLabelDownload } from '~/features/orders/shared/useLabelDownload';
import { cancelChange } from '~/state/order/exchangeCreators';
import { orderService } from '~/state/order/service';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

/** What the buyer can do while an exchange is under way. */
export function ExchangeActions({ order }: { order: OrderRecord }) {
  const { lacksLabel, hasLabel, canWithdraw } = exchangeSteps(order);
  // The hook gets the function that fetches the label of the exchange. Its dialog is rendered
  // outside the condition on hasLabel, so a message stays visible even if the button goes.
  const label = useLabelDownload(order.id, orderService.getChangeLabel);
  return (
    <>
      {lacksLabel && <PrimaryButton text="Generar etiqueta" onPress={() => openBranchChoice(order)} />}
      {hasLabel && (
        <PrimaryButton text="Ver Etiqueta" loading={label.isLoading} onPress={label.downloadLabel} />
      )}
      <Withdrawal orderId={order.id} isPossible={canWithdraw} />
      {label.dialog}
    </>
  );
}

const notWithdrawn = {
  title: 'Error!',
  message: 'Hubo un problema al cancelar el cambio. Volvé a intentarlo brevemente.',
};

/**
 * isPossible governs the button only. The dialog stays mounted without it, so it isn't torn down
 * if the order changes while the request is running.
 */
function Withdrawal({ orderId, isPossible }: { orderId: number; isPossible: boolean }) {
  const [isOpen, setOpen] = useState(false);
  const { isSending, send } = useSending();
  // While the request runs, the dialog shows its progress and ignores attempts to close it.
  const withdraw = async () => {
    await send('cancelar el cambio', cancelChange(orderId), {
      news: 'Cancelaste tu solicitud de cambio',
      failure: notWithdrawn,
    });
    // The dialog closes after a failure as well as after a success, since the result of send isn't
    // looked at. To try again, the user starts from the button.
    setOpen(false);
  };
  return (
    <>
      {isPossible && <SecondaryButton text="Cancelar Solicitud de Cambio" onPress={() => setOpen(true)} />}
      <ActionModal
        visible={isOpen}
        onClose={() => isSending || setOpen(false)}
        noClose
        primaryActionText="SI, CONTINUAR"
        onPrimaryAction={withdraw}
        closeText="Cancelar"
        loading={isSending}
      >
        <DialogTitle>Estás cancelando tu solicitud de cambio para el pedido {orderId}</DialogTitle>
        <DialogMessage>
          No recibirás la devolución del dinero de este producto. Esta acción no se puede revertir. Estás
          seguro?
        </DialogMessage>
      </ActionModal>
    </>
  );
}
