/*
 * Shows a line of help that opens a dialog explaining why a received purchase can still be in
 * process. The text is fixed: nothing is loaded, and no order is looked at or changed, so the
 * parent decides when the note is relevant.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { InfoIcon } from '~/ui/layout/InfoNote';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';

/** Help for buyers who have already received a purchase that is still listed as in process. */
export function ReceivedNote() {
  // Kept here alone, so the dialog is closed whenever the note is mounted anew.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Press onPress={() => setOpen(true)} style={styles.note}>
        <ZofText fontSize={14} style={styles.text}>
          Ya recibiste tu pedido y sigue en proceso?
        </ZofText>
        <InfoIcon />
      </Press>
      <ActionModal visible={isOpen} onClose={() => setOpen(false)}>
        <DialogTitle>No te preocupes!</DialogTitle>
        <DialogMessage>
          El estado de tu pedido va a pasar automáticamente al estado “finalizado” una vez que el correo
          actualice su estado. Esto puede demorar hasta 48 hrs hábiles. Cualquier consulta contáctanos desde
          Ayuda
        </DialogMessage>
      </ActionModal>
    </>
  );
}

/**
 * The text may shrink, so on a narrow screen it wraps instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  note: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  text: { flexShrink: 1 },
});
