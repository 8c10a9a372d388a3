import { useState } from 'react';
import { exchangeSteps } from '~/base/orders/exchange';
import type { OrderRecord } from '~/base/records/order';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { openBranchChoice } from '~/features/orders/shared/exchange/openBranchChoice';
import { useLabelDownload } from '~/features/orders/shared/useLabelDownload';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { cancelChange } from '~/state/order/exchangeCreators';
import { orderService } from '~/state/order/service';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

/** What the buyer can do while an exchange is under way. */
export function ExchangeActions({ order }: { order: OrderRecord }) {
  const { lacksLabel, hasLabel, canWithdraw } = exchangeSteps(order);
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

function Withdrawal({ orderId, isPossible }: { orderId: number; isPossible: boolean }) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const [withdrawing, setWithdrawing] = useState(false);
  const failure = useErrorDialog();
  const withdraw = async () => {
    setWithdrawing(true);
    const last = await dispatch(cancelChange(orderId));
    setWithdrawing(false);
    setOpen(false);
    if (isFailure(last)) failure.tell(last, notWithdrawn);
  };
  return (
    <>
      {isPossible && <SecondaryButton text="Cancelar Solicitud de Cambio" onPress={() => setOpen(true)} />}
      <ActionModal
        visible={isOpen}
        onClose={() => withdrawing || setOpen(false)}
        noClose
        primaryActionText="SI, CONTINUAR"
        onPrimaryAction={withdraw}
        closeText="Cancelar"
        loading={withdrawing}
      >
        <DialogTitle>Estás cancelando tu solicitud de cambio para el pedido {orderId}</DialogTitle>
        <DialogMessage>
          No recibirás la devolución del dinero de este producto. Esta acción no se puede revertir. Estás
          seguro?
        </DialogMessage>
      </ActionModal>
      {failure.dialog}
    </>
  );
}
