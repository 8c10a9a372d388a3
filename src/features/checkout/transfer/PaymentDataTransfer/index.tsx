import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { ReceiptUploadedModal } from '~/blocks/receipts/ReceiptUploadedModal';
import { ReceiptUploader } from '~/blocks/receipts/ReceiptUploader';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
import { getOrderGroup } from '~/state/order/creators';
import { useHeader } from '~/ui/header/useHeader';
import { Divider } from '~/ui/layout/Divider';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { BankTransferDetails } from '../BankTransferDetails';

/** Where to transfer the money for a purchase that was made earlier, and the way to send the proof of it. */
export default function PaymentDataTransfer() {
  useHeader({ title: 'Transferencia' });
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { orderId = 0, amount } = useParams<'PaymentDataTransfer'>();
  const [isUploaded, setUploaded] = useState(false);
  const close = () => {
    setUploaded(false);
    // The purchase underneath shows that it was sent. An order outside any purchase has none to read.
    void dispatch(getOrderGroup(orderId, false));
    navigation.goBack();
  };
  return (
    <ScreenSafeArea>
      <ScrollArea>
        <InfoHeaderBanner title="Datos para pagos con transferencia bancaria:" titleStyle={styles.title} />
        <View style={styles.content}>
          {amount !== undefined && <ZofBoldText fontSize={18}>Monto: ${formatCurrency(amount)}</ZofBoldText>}
          <BankTransferDetails />
          <Divider />
          <ZofText fontSize={16} style={styles.reminder}>
            Recordá subir el comprobante para que tu compra sea confirmada
          </ZofText>
          <ReceiptUploader order={orderId} noVeil onUploaded={() => setUploaded(true)} />
        </View>
      </ScrollArea>
      <ReceiptUploadedModal visible={isUploaded} onClose={close} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20, lineHeight: 26 },
  content: { rowGap: 20, padding: 20 },
  reminder: { textAlign: 'center' },
});
