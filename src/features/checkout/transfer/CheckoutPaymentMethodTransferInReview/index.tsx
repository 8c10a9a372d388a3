/*
 * Thanks the buyer for the receipt and tells her how long the check can take. The route brings
 * only the id of the group, `useBoughtGroup` finds the group for it, and `PaymentResultPage` draws
 * the frame around the texts. The number of hours comes from `terms`, so a change there also
 * changes this page.
 */
import { StyleSheet } from 'react-native';
import { terms } from '~/base/terms';
import { PaymentResultPage } from '~/features/checkout/lastPages/PaymentResultPage';
import { useBoughtGroup } from '~/features/checkout/lastPages/useBoughtGroup';
import { useParams } from '~/navigation/useParams';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Confirms that the receipt of the transfer was uploaded. */
export default function CheckoutPaymentMethodTransferInReview() {
  const group = useBoughtGroup(useParams<'CheckoutPaymentMethodTransferInReview'>().groupId);
  return (
    <PaymentResultPage title="Woohoo!" group={group}>
      <ZofMediumText fontSize={24} style={[styles.text, styles.red]}>
        Subiste tu comprobante de pago!
      </ZofMediumText>
      <ZofText fontSize={19} style={styles.text}>
        El proceso de validación puede tardar hasta {terms.hoursToCheckReceipt} hs hábiles.{'\n\n'} Tu pedido
        quedará confirmado apenas lo validemos.
      </ZofText>
    </PaymentResultPage>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
