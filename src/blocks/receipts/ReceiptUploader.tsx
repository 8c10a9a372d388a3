import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { uploadReceipt } from '~/state/checkout/paymentCreators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { noTaxId } from '~/ui/inputs/TaxIdBoxes';
import { LoadingOverlay } from '~/ui/layout/LoadingOverlay';
import { useErrorDialog } from '../useErrorDialog';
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

/**
 * Uploads the proof of a transfer. If that fails, the chosen file and the typed
 * tax id are still there for the next try.
 */
export function ReceiptUploader({ order, onUploaded, noVeil, style }: ReceiptUploaderProps) {
  const dispatch = useAppDispatch();
  const [receipt, setReceipt] = useState<Receipt>();
  const [taxId, setTaxId] = useState(noTaxId);
  const [isOpen, setOpen] = useState(false);
  const [isSending, setSending] = useState(false);
  const { tell, dialog } = useErrorDialog();

  const send = async ({ part, file }: Receipt) => {
    setOpen(false);
    setSending(true);
    const last = await dispatch(uploadReceipt(order, part, file, taxId.join('-')));
    setSending(false);
    if (uploadReceipt.done.match(last)) onUploaded();
    else if (isFailure(last)) tell(last);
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
        onReceipt={setReceipt}
        taxId={taxId}
        onTaxId={setTaxId}
        onSend={send}
      />
      <LoadingOverlay visible={isSending && !noVeil} />
      {dialog}
    </View>
  );
}

const styles = StyleSheet.create({ area: { rowGap: 8 } });
