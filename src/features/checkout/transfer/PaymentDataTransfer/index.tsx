import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { ReceiptUploadedModal } from '~/blocks/receipts/ReceiptUploadedModal';
import { ReceiptUploader } from '~/blocks/receipts/ReceiptUploader';
import { PaymentData } from '~/features/checkout/lastPages/PaymentData';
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

/** The bank account for the transfer of an earlier purchase, and the button to upload the receipt. */
export default function PaymentDataTransfer() {
  useHeader({ title: 'Transferencia' });
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { orderId, amount } = useParams<'PaymentDataTransfer'>();
  const [isUploaded, setUploaded] = useState(false);
  const close = () => {
    setUploaded(false);
    // Load the purchase again, so that the page below shows that the receipt was sent. If `orderId` is a single
    // order, this fails, so it must not open a dialog.
    void dispatch(getOrderGroup(orderId, false));
    navigation.goBack();
  };
  return (
    <PaymentData groupId={orderId}>
      <ScreenSafeArea>
        <ScrollArea>
          <InfoHeaderBanner title="Datos para pagos con transferencia bancaria:" titleStyle={styles.title} />
          <View style={styles.content}>
            <ZofBoldText fontSize={18}>Monto: ${formatCurrency(amount)}</ZofBoldText>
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
    </PaymentData>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20, lineHeight: 26 },
  content: { rowGap: 20, padding: 20 },
  reminder: { textAlign: 'center' },
});
