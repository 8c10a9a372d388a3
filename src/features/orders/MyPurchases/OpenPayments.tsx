import { StyleSheet } from 'react-native';
import { openNew } from '~/navigation/navigation';
import { stillExpected } from '~/state/checkout/openPayments';
import { useAppSelector } from '~/state/hooks';
import { ThemeColors } from '~/ui/theme';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { useAnswerToPayment } from '../shared/pendingPurchase/useOpenPayment';

/**
 * Purchases whose payment has no answer yet. The server lists a purchase only once a payment was accepted, so without
 * these rows the buyer couldn't find it again.
 */
export function OpenPayments() {
  const open = useAppSelector(({ settings }) => settings.openPayments);
  return stillExpected(open)
    .filter(({ takesMoney }) => takesMoney)
    .map(({ groupId }) => <Row key={groupId} groupId={groupId} />);
}

function Row({ groupId }: { groupId: number }) {
  useAnswerToPayment(groupId);
  return (
    <Press onPress={() => openNew('PurchaseGroupDetail', { orderId: groupId })} style={styles.row}>
      <ZofMediumText fontSize={15}>
        El pago de tu compra {groupId} todavía no llegó. Ver cómo está
      </ZofMediumText>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    marginHorizontal: 10,
    marginBottom: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: ThemeColors.backgroundYellow,
  },
});
