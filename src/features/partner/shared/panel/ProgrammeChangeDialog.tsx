import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure, type Asked } from '~/state/core/ask';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ZofBoldText, ZofText } from '~/ui/text';

interface ProgrammeChangeDialogProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** Rendered inside a `Text`, so it can only contain texts. */
  children: ReactNode;
  /** Sends the change. The dialog stays open until that has succeeded. */
  onAccept: () => Promise<Asked<unknown>>;
}

/** Asks the member to confirm a change, then sends it. */
export function ProgrammeChangeDialog({
  visible,
  onClose,
  title,
  children,
  onAccept,
}: ProgrammeChangeDialogProps) {
  const [isSending, setSending] = useState(false);
  const error = useErrorDialog();
  const accept = async () => {
    setSending(true);
    const last = await onAccept();
    setSending(false);
    if (isFailure(last)) error.tell(last);
    else onClose();
  };
  return (
    <DialogModal
      visible={visible}
      onClose={isSending ? undefined : onClose}
      noClose
      partner
      rowButtons
      loading={isSending}
      primaryActionText="Cancelar"
      onPrimaryAction={onClose}
      secondaryActionText="Aceptar"
      onSecondaryAction={accept}
    >
      <ZofBoldText accessibilityRole="header" fontSize={18} style={styles.title}>
        {title}
      </ZofBoldText>
      <ZofText fontSize={15} style={styles.text}>
        {children}
      </ZofText>
      {error.dialog}
    </DialogModal>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  text: { marginVertical: 16, lineHeight: 21, textAlign: 'center' },
});
