/*
 * Tells the buyer within how many working days she will hear about her request, with the number
 * taken from the shared terms.
 */
import { terms } from '~/base/terms';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

interface ReceivedDialogProps {
  visible: boolean;
  /**
   * Runs for the Ok button as well as for any other way of closing, so both have the same effect.
   * Reasons uses it to open the exchanged order.
   */
  onClose: () => void;
}

/** Confirms that the request has arrived and that the staff will check it. */
export const ReceivedDialog = ({ visible, onClose }: ReceivedDialogProps) => (
  <DialogModal
    visible={visible}
    onClose={onClose}
    noClose
    primaryActionText="Ok"
    onPrimaryAction={onClose}
    hideSecondaryAction
  >
    <DialogTitle>Solicitud de cambio recibida</DialogTitle>
    <DialogMessage>
      Dentro de los próximos {terms.daysToCheckFaults} días hábiles estaremos validando el motivo del cambio
      para ayudarte con la devolución de las prendas
    </DialogMessage>
  </DialogModal>
);
