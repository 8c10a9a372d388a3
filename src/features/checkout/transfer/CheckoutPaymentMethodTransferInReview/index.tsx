import { StyleSheet } from 'react-native';
import { terms } from '~/base/terms';
import { PaymentResultPage } from '~/features/checkout/lastPages/PaymentResultPage';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Confirms that the receipt of the transfer was uploaded. */
const CheckoutPaymentMethodTransferInReview = () => (
  <PaymentResultPage title="Woohoo!">
    <ZofMediumText fontSize={24} style={[styles.text, styles.red]}>
      Subiste tu comprobante de pago!
    </ZofMediumText>
    <ZofText fontSize={19} style={styles.text}>
      El proceso de validación puede tardar hasta {terms.hoursToCheckReceipt} hs hábiles.{'\n\n'} Tu pedido
      quedará confirmado apenas lo validemos.
    </ZofText>
  </PaymentResultPage>
);
export default CheckoutPaymentMethodTransferInReview;

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
