/*
 * Shows the amount, reference and order number for a cash payment as a column of labels and
 * values. The order, amount and payment come with the route, and `useCounterData` turns the
 * payment into the same pairs that `CashMethod` shows. The page is wrapped in `PaymentData`, which
 * gets the order's id as its `groupId`.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { paymentLabel } from '~/base/orders/payment';
import { PaymentData } from '~/features/checkout/lastPages/PaymentData';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText, ZofText } from '~/ui/text';
import { Branches } from '../Branches';
import { useCounterData } from '../useCounterData';

/**
 * Tells the buyer how to pay an earlier purchase in cash. Only used if the gateway has no web page for that
 * payment.
 */
export default function PaymentDataRapipago() {
  const { orderId, amount, payment } = useParams<'PaymentDataRapipago'>();
  // The same name serves as the header's title and in the sentence above the data, so the two
  // can't differ.
  const network = paymentLabel(payment);
  useHeader({ title: network });
  // The order of the keys is the order on the screen. For a payment without `ref_url` that is
  // amount, company, payment reference and order number; with one, the company is left out. Labels
  // are also the React keys, so a new one must be unique.
  const data = {
    'Monto:': `$${formatCurrency(amount)}`,
    ...useCounterData(payment, orderId),
  };
  return (
    <PaymentData groupId={orderId}>
      <ScreenSafeArea>
        <ScrollArea>
          <InfoHeaderBanner
            title={`Estos son los datos para realizar tu pago con ${network}:`}
            titleStyle={styles.title}
          />
          <View style={styles.content}>
            {Object.entries(data).map(([label, value]) => (
              <View key={label} style={styles.pair}>
                <ZofText fontSize={18}>{label}</ZofText>
                <ZofMediumText selectable fontSize={18}>
                  {value}
                </ZofMediumText>
              </View>
            ))}
            <Branches {...payment} />
          </View>
        </ScrollArea>
      </ScreenSafeArea>
    </PaymentData>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20, lineHeight: 26 },
  content: { alignItems: 'center', rowGap: 20, padding: 20 },
  pair: { alignItems: 'center', rowGap: 4 },
});
