import { DialogModal } from './DialogModal';
import { DialogMessage, DialogTitle } from './texts';

interface LeaveModalProps {
  visible: boolean;
  title: string;
  /** What is lost. */
  message: string;
  stayText: string;
  leaveText?: string;
  onStay: () => void;
  onLeave: () => void;
}

/** Asks before something unfinished is left. To stay is the first choice. */
export const LeaveModal = ({ visible, title, message, onStay, ...props }: LeaveModalProps) => (
  <DialogModal
    visible={visible}
    onClose={onStay}
    primaryActionText={props.stayText}
    onPrimaryAction={onStay}
    secondaryActionText={props.leaveText ?? 'Salir'}
    onSecondaryAction={props.onLeave}
  >
    <DialogTitle>{title}</DialogTitle>
    <DialogMessage>{message}</DialogMessage>
  </DialogModal>
);
