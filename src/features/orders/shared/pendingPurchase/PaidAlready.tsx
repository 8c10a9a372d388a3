import { wayOf } from '~/base/orders/payment';
import type { PaymentRecord } from '~/base/records/checkout';
import { waysToPay } from '~/base/waysToPay';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

interface PaidAlreadyProps {
  visible: boolean;
  payment: PaymentRecord;
  onClose: () => void;
  onNo: () => void;
}

/**
 * Asks the buyer whether she has paid, before she chooses another way to pay. That one makes the slip or the data of the
 * first way void, and money that she has paid with them may still be on its way.
 */
export const PaidAlready = ({ visible, payment, onClose, onNo }: PaidAlreadyProps) => (
  <ActionModal
    visible={visible}
    onClose={onClose}
    primaryActionText="NO, CAMBIAR MÉTODO"
    onPrimaryAction={onNo}
    closeText="SÍ, YA PAGUÉ"
  >
    <DialogTitle>¿Ya pagaste?</DialogTitle>
    <DialogMessage>
      Tu pago puede tardar en llegar. Si ya lo hiciste, no cambies de método: pagarías dos veces.
      {waysToPay[wayOf(payment)].hasReceipt && ' Cargá tu comprobante para que lo revisemos.'}
    </DialogMessage>
  </ActionModal>
);
