/*
 * Shows a dialog in which the user chooses a receipt and types a tax id. It keeps no state: the
 * file and the digits come in as props and each change goes out through a callback, so what she
 * entered can outlast the dialog. The send button stays disabled until there is a file and
 * `isWholeTaxId` accepts the digits. Sending doesn't close the dialog by itself; in
 * `ReceiptUploader`, `onSend` hides it before the upload begins.
 */
import { StyleSheet, View } from 'react-native';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { isWholeTaxId, TaxIdBoxes } from '~/ui/inputs/TaxIdBoxes';
import { ZofBoldText, ZofText } from '~/ui/text';
import { pickReceipt, type Receipt } from './pickReceipt';

/**
 * Also shown under the button in `ReceiptUploader`. It only informs: the size is checked in
 * `pickReceipt`, so the two must change together.
 */
export const FileHint = () => (
  <ZofText fontSize={11} style={styles.centred}>
    El archivo debe ser jpg, jpeg, png o pdf de menos de 1,5 MB
  </ZofText>
);

interface ReceiptDialogProps {
  visible: boolean;
  onClose: () => void;
  receipt: Receipt | undefined;
  onReceipt: (receipt: Receipt) => void;
  taxId: string[];
  onTaxId: (taxId: string[]) => void;
  onSend: (receipt: Receipt) => unknown;
}

/**
 * Asks for the file and for the tax id of the account that the money came
 * from. Only the two buttons close the dialog.
 */
export function ReceiptDialog({
  visible,
  onClose,
  receipt,
  onReceipt,
  onSend,
  ...props
}: ReceiptDialogProps) {
  // Undefined means that she chose nothing or that the file can't be sent. A receipt chosen
  // earlier then stays.
  const pick = async () => {
    const picked = await pickReceipt();
    if (picked) onReceipt(picked);
  };
  return (
    <DialogModal
      visible={visible}
      noClose
      primaryActionText="ENVIAR"
      disablePrimaryAction={!receipt || !isWholeTaxId(props.taxId)}
      onPrimaryAction={() => receipt && onSend(receipt)}
      secondaryActionText="CANCELAR"
      onSecondaryAction={onClose}
    >
      <View style={styles.content}>
        <ZofBoldText fontSize={16} accessibilityRole="header" style={styles.centred}>
          Ingresá tu comprobante de pago
        </ZofBoldText>
        <OutlineButton text={receipt?.file.name ?? 'Cargar comprobante'} icon="paperclip" onPress={pick} />
        <FileHint />
        <ZofBoldText fontSize={16} style={styles.centred}>
          CUIT o CUIL
        </ZofBoldText>
        <TaxIdBoxes framed value={props.taxId} onChange={props.onTaxId} />
        <ZofText fontSize={11} style={styles.centred}>
          Ingresá el CUIT o CUIL de la cuenta de donde realizaste el pago (Datos del titular de la cuenta de
          origen)
        </ZofText>
      </View>
    </DialogModal>
  );
}

const styles = StyleSheet.create({
  content: { rowGap: 12 },
  centred: { textAlign: 'center' },
});
