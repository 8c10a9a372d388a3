import { StyleSheet } from 'react-native';
import { useUnanswered } from '~/blocks/orders/unanswered';
import { openNew } from '~/navigation/navigation';
import { unansweredOf } from '~/state/checkout/unanswered';
import { useAppSelector } from '~/state/hooks';
import { ThemeColors } from '~/ui/theme';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';

/**
 * Purchases whose payment has no answer yet. The server lists a purchase only once a payment was accepted, so without
 * these rows the buyer couldn't find it again.
 */
export function UnansweredPayments() {
  const unanswered = useAppSelector((state) => state.unanswered);
  const ids = unansweredOf({ unanswered }).map(({ groupId }) => groupId);
  return [...new Set(ids)].map((groupId) => <Row key={groupId} groupId={groupId} />);
}

function Row({ groupId }: { groupId: number }) {
  const { takesMoney, isRead } = useUnanswered(groupId);
  // The others are paid afterwards, so the buyer hasn't lost anything.
  if (!takesMoney) return null;
  return (
    <Press onPress={() => openNew('PurchaseGroupDetail', { orderId: groupId })} style={styles.row}>
      <ZofMediumText fontSize={15}>
        {isRead
          ? `El pago de tu compra ${groupId} todavía no llegó. Ver cómo está`
          : `Estamos viendo si se hizo el pago de tu compra ${groupId}.`}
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
