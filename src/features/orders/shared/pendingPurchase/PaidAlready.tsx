import { wayOf } from '~/base/orders/payment';
import type { PaymentRecord } from '~/base/records/checkout';
import { waysToPay } from '~/base/waysToPay';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

/** What the buyer wants to do with her unpaid purchase, and what happens to her if she has paid it. */
const steps = {
  change: { no: 'NO, CAMBIAR MÉTODO', warning: 'no cambies de método: pagarías dos veces' },
  cancel: { no: 'NO, CANCELAR', warning: 'no canceles: te quedarías sin tu compra' },
};

interface PaidAlreadyProps {
  /** While it is undefined, nothing is asked. */
  before: keyof typeof steps | undefined;
  payment: PaymentRecord;
  onClose: () => void;
  onNo: () => void;
}

/**
 * Asks the buyer whether she has paid, before she chooses another way to pay or cancels the purchase. Both make the slip or
 * the data of the first way void, and money that she has paid with them may still be on its way.
 */
export const PaidAlready = ({ before, payment, onClose, onNo }: PaidAlreadyProps) => (
  <ActionModal
    visible={before !== undefined}
    onClose={onClose}
    primaryActionText={steps[before ?? 'change'].no}
    onPrimaryAction={onNo}
    closeText="SÍ, YA PAGUÉ"
  >
    <DialogTitle>¿Ya pagaste?</DialogTitle>
    <DialogMessage>
      Tu pago puede tardar en llegar. Si ya lo hiciste, {steps[before ?? 'change'].warning}.
      {waysToPay[wayOf(payment)].hasReceipt && ' Cargá tu comprobante para que lo revisemos.'}
    </DialogMessage>
  </ActionModal>
);
