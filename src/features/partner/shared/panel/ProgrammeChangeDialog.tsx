import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSending } from '~/blocks/sending/useSending';
import type { Asked } from '~/state/core/ask';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ZofBoldText, ZofText } from '~/ui/text';

interface ProgrammeChangeDialogProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** Rendered inside a `Text`, so it can only contain texts. */
  children: ReactNode;
  /** For `useSending`: what she wants, and the name of what she has typed. */
  what: string;
  about?: string;
  /** Sends the change. The dialog stays open until that has succeeded. */
  onAccept: () => Promise<Asked<unknown>>;
}

/** Asks the member to confirm a change, then sends it. */
export function ProgrammeChangeDialog({
  visible,
  onClose,
  title,
  children,
  what,
  about,
  onAccept,
}: ProgrammeChangeDialogProps) {
  const { isSending, send } = useSending(about);
  const accept = async () => {
    if (await send(what, onAccept())) onClose();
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
    </DialogModal>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  text: { marginVertical: 16, lineHeight: 21, textAlign: 'center' },
});
