/*
 * Renders the dialog that warns about publishing without a SKU. The parent owns the visibility:
 * the button for completing the SKU does the same as closing, while the one for continuing calls
 * `onContinue`, in which WriteDescription hides the dialog itself.
 */
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

interface WithoutSkuModalProps {
  visible: boolean;
  onClose: () => void;
  onContinue: () => void;
}

export const WithoutSkuModal = ({ visible, onClose, onContinue }: WithoutSkuModalProps) => (
  <DialogModal
    visible={visible}
    onClose={onClose}
    primaryActionText="Continuar"
    onPrimaryAction={onContinue}
    secondaryActionText="Completar SKU"
    onSecondaryAction={onClose}
  >
    <DialogTitle>IMPORTANTE!</DialogTitle>
    <DialogMessage>
      Estás publicando sin SKU. Este producto no se sumará a las ventas de ninguno de tus vendedores de ZAR
      EDU.
    </DialogMessage>
  </DialogModal>
);
