import { PrimaryButton } from '../buttons/PrimaryButton';
import { cardWidth, DialogFrame } from './DialogFrame';
import { DialogMessage, DialogTitle } from './texts';

interface NoticeDialogProps {
  visible: boolean;
  onClose: () => void;
  title?: string;
  message?: string;
  /** Adds an "OK" button to the close icon in the corner. */
  ok?: boolean;
}

/** A short message about something that has just happened or failed. */
export const NoticeDialog = ({ title, message, ok, ...rest }: NoticeDialogProps) => (
  <DialogFrame
    {...rest}
    dismissIcon
    style={{ width: cardWidth(320), paddingTop: 40 }}
    header={title ? <DialogTitle>{title}</DialogTitle> : null}
    footer={ok && <PrimaryButton text="OK" onPress={rest.onClose} />}
  >
    <DialogMessage>{message}</DialogMessage>
  </DialogFrame>
);
