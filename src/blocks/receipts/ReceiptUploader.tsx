import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { uploadReceipt } from '~/state/checkout/paymentCreators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { noTaxId } from '~/ui/inputs/TaxIdBoxes';
import { LoadingOverlay } from '~/ui/layout/LoadingOverlay';
import { useSending } from '../sending/useSending';
import type { Receipt } from './pickReceipt';
import { FileHint, ReceiptDialog } from './ReceiptDialog';

interface ReceiptUploaderProps {
  /** The id of a purchase, or of an order that belongs to no purchase. */
  order: number;
  /** Called when the file has been uploaded. */
  onUploaded: () => void;
  /** Lets the user go on using the page during the upload. */
  noVeil?: boolean;
  style?: StyleProp<ViewStyle>;
}

const nothing = { receipt: undefined as Receipt | undefined, taxId: noTaxId };

/**
 * Uploads the proof of a transfer. If that fails, the chosen file and the typed
 * tax id are still there for the next try.
 */
export function ReceiptUploader({ order, onUploaded, noVeil, style }: ReceiptUploaderProps) {
  const { typed, change, send, isSending } = useSending(`receipt of ${order}`, nothing);
  const { receipt, taxId } = typed;
  const [isOpen, setOpen] = useState(false);

  const upload = async ({ part, file }: Receipt) => {
    setOpen(false);
    const request = uploadReceipt(order, part, file, taxId.join('-'));
    const isDone = await send('cargar tu comprobante', request, { news: 'Recibimos tu comprobante' });
    if (isDone) onUploaded();
  };
  return (
    <View style={[styles.area, style]}>
      <PrimaryButton
        text="Cargar comprobante"
        icon="paperclip"
        loading={isSending}
        onPress={() => setOpen(true)}
      />
      <FileHint />
      <ReceiptDialog
        visible={isOpen}
        onClose={() => setOpen(false)}
        receipt={receipt}
        onReceipt={(chosen) => change({ receipt: chosen })}
        taxId={taxId}
        onTaxId={(digits) => change({ taxId: digits })}
        onSend={upload}
      />
      <LoadingOverlay visible={isSending && !noVeil} />
    </View>
  );
}

const styles = StyleSheet.create({ area: { rowGap: 8 } });
