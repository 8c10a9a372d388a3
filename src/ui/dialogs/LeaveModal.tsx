import { DialogModal } from './DialogModal';
import { DialogMessage, DialogTitle } from './texts';

interface LeaveModalProps {
  visible: boolean;
  title: string;
  /** Says what the user loses if she leaves. */
  message: string;
  stayText: string;
  leaveText?: string;
  onStay: () => void;
  onLeave: () => void;
}

/** Asks before the user leaves something unfinished. The red button is the one to stay. */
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
