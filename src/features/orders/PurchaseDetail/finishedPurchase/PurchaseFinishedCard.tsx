/*
 * Sums up a purchase that is over and offers what is still open to the buyer: a review, a change,
 * or the steps of an exchange under way. The conditions are independent of each other, so several
 * actions can appear together.
 */
import { StyleSheet } from 'react-native';
import { formatDateInWords } from '~/base/dates';
import { isCompleted, isExchange } from '~/base/orders/exchange';
import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { TextLinkButton } from '~/ui/buttons/TextLinkButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ExchangeActions } from './ExchangeActions';
import { FinishedStatus } from './FinishedStatus';

/** A purchase that has arrived, or that won't arrive any more. */
export function PurchaseFinishedCard({ order }: { order: OrderRecord }) {
  // The review button disappears once the order has a review, and it isn't offered for an order
  // that was completed undelivered.
  const { id: orderId, status, review } = order;
  // This only chooses the word before the date: "Recibido" for a received, exchanged or completed
  // order, "Finalizado" for others.
  const isReceived = status === 'STATUS_RECEIVED' || isExchange(order) || isCompleted(order);
  // The shipment may be missing. Without a date to show, the whole line is left out.
  const date = formatDateInWords(ownShipment(order)?.received_date);
  return (
    <ContentCard style={styles.card}>
      <FinishedStatus order={order} />
      {!!date && (
        <ZofText fontSize={15} style={styles.date}>
          {isReceived ? 'Recibido' : 'Finalizado'}: {date}
        </ZofText>
      )}
      {!review && status !== 'STATUS_COMPLETED_UNDELIVERED' && (
        <PrimaryButton text="Calificar" onPress={() => openNew('PurchaseReview', { orderId })} />
      )}
      {isExchange(order) && <ExchangeActions order={order} />}
      {status === 'STATUS_RECEIVED' && order.change_allowed && (
        <TextLinkButton
          text="Solicitar cambio"
          icon="red-exchange"
          iconTint={ThemeColors.zofRed}
          onPress={() => openNew('RequestChange', { orderId })}
        />
      )}
    </ContentCard>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 14 },
  date: { color: ThemeColors.warmGray },
});
