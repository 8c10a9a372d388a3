/*
 * Shows how a payment ended, as told by two flags in the route's data: paid with account money,
 * cancelled, or neither, which means that the card's payment is still being processed. The flags
 * choose the title and the body, while the group from `useBoughtGroup` goes to the page and to the
 * summary of a successful purchase.
 */
import { StyleSheet, View } from 'react-native';
import { KeepShoppingCarousels } from '~/features/checkout/lastPages/KeepShoppingCarousels';
import { PurchaseOrderGroupSummary } from '~/features/checkout/lastPages/PurchaseOrderGroupSummary';
import { PaymentResultPage } from '~/features/checkout/lastPages/PaymentResultPage';
import { useBoughtGroup } from '~/features/checkout/lastPages/useBoughtGroup';
import { useCartOnOpen } from '~/features/checkout/lastPages/useCartOnOpen';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The result of a payment by card, or with account money only. */
export default function CreditCardReviewScreen() {
  const { orderId: groupId, paidWithCredit, cancelled } = useParams<'CreditCardReviewScreen'>().data;
  const group = useBoughtGroup(groupId);
  useCartOnOpen();
  // The body below tests the flags in the same order, so change both together, or a title could
  // stand over the text of another outcome.
  const title = paidWithCredit ? 'Compra exitosa' : cancelled ? 'Tu compra' : 'Procesando tu pago';
  // The summary has to wait until `group` is there. The other two outcomes are fixed texts and
  // don't need it.
  return (
    <PaymentResultPage title={title} group={group} below={<KeepShoppingCarousels />}>
      {paidWithCredit ? (
        group && <PurchaseOrderGroupSummary group={group} />
      ) : cancelled ? (
        <Outcome title="Ups! Hubo un problema con el pago" text="Cancelamos tu compra" />
      ) : (
        <Outcome
          title="Estamos procesando tu pago"
          text="Te vamos a notificar cuando se acredite el dinero y tu compra esté confirmada"
        />
      )}
      {cancelled && <PrimaryButton text="Volver a intentar" onPress={() => navigate('CheckoutDetail')} />}
    </PaymentResultPage>
  );
}

/**
 * Used for the cancelled and the pending payment alike, so both have the red title.
 */
const Outcome = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.outcome}>
    <ZofMediumText fontSize={20} accessibilityRole="header" style={[styles.centered, styles.red]}>
      {title}
    </ZofMediumText>
    <ZofText fontSize={17} style={styles.centered}>
      {text}
    </ZofText>
  </View>
);

const styles = StyleSheet.create({
  outcome: { rowGap: 12, paddingVertical: 12 },
  centered: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
