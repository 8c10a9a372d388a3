/*
 * Shows what the buyer still owes, why an earlier transfer was rejected, and how to pay. The id
 * and the amount come from the whole purchase, while the message, the receipt and the buttons
 * belong to the order that was passed in.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { leftToPay, paymentLabel, wayOf } from '~/base/orders/payment';
import { getMessage } from '~/base/orders/statusText';
import { wholePurchase } from '~/base/orders/wholePurchase';
import type { PaymentRecord } from '~/base/records/checkout';
import { waysToPay } from '~/base/waysToPay';
import { navigate } from '~/navigation/navigation';
import { openUrl } from '~/platform/openUrl';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { PaymentButtons, type PaymentButtonsProps } from './PaymentButtons';
import { PaymentTitle } from './PaymentInReview';
import { ReceiptUpload } from './ReceiptUpload';

export interface WaitingForPaymentProps extends PaymentButtonsProps {
  payment: PaymentRecord;
}

/** The buyer still has to pay, or to pay again. */
export function WaitingForPayment({ order, payment, onCancel }: WaitingForPaymentProps) {
  // The label of the amount depends on identity. If this returns `order` itself, it reads "Monto".
  // Otherwise it names the purchase, as in "Orden 12", because the sum isn't for this order alone.
  const purchase = wholePurchase(order);
  const { id: orderId } = purchase;
  const amount = leftToPay(purchase);

  // The receipt also needs `onCancel`, which the card leaves out for an order that is part of a
  // purchase. Such an order offers no upload.
  const { dataPage, hasReceipt } = waysToPay[wayOf(payment)];

  const showData = () => {
    // For most cash networks the gateway has a web page with the data.
    if (payment.type !== 'Bank' && payment.ref_url) return openUrl(payment.ref_url);
    // Bank payments get here even with a `ref_url`, the others only without one. A way to pay that
    // has no `dataPage` uses the Rapipago page.
    navigate(dataPage ?? 'PaymentDataRapipago', { orderId, amount, payment });
  };

  return (
    <>
      <PaymentTitle red>PENDIENTE DE PAGO</PaymentTitle>
      {!!payment.rejection_reason && (
        <ZofText fontSize={15} style={[styles.text, styles.red]}>
          Hubo un error en la transferencia previa. Motivo: {payment.rejection_reason}
        </ZofText>
      )}
      <ZofText fontSize={15} style={styles.text}>
        {getMessage(order)}
      </ZofText>
      <ZofBoldText fontSize={18}>
        {purchase === order ? 'Monto' : `Orden ${orderId}`}: ${formatCurrency(amount)}
      </ZofBoldText>
      <View style={styles.row}>
        <ZofMediumText fontSize={15}>{paymentLabel(payment)} · </ZofMediumText>
        <UnderlinedLinkButton text="Ver datos" onPress={showData} textStyle={styles.link} />
      </View>
      {hasReceipt && onCancel && <ReceiptUpload order={order} />}
      <PaymentButtons order={order} onCancel={onCancel} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { fontSize: 15 },
});
