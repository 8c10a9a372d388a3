/*
 * Shows where a sale on its way is: state, date, carrier, tracking number and progress, with a
 * button to the tracking page. Apart from the state, all of it is read from the order's own
 * shipment.
 */
import { StyleSheet } from 'react-native';
import { formatDateInWords } from '~/base/dates';
import { ownShipment } from '~/base/orders/shipments';
import { statusText } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofText } from '~/ui/text';
import { OrderStateLine } from '../shared/OrderStateLine';
import { ShippingCarrierLine } from '../shared/ShippingLines';
import { ShippingProgressBar } from '../shared/ShippingProgressBar';

/** A sale on its way. */
export function SaleSendingCard({ order }: { order: OrderRecord }) {
  const shipment = ownShipment(order);
  // Everything below needs the shipment, so an order without one gets no card at all.
  if (!shipment) return null;
  // STATUS_SENDING has its own short wording here, while any other status that reaches this card
  // uses the common text. A missing tn leaves the label without a number instead of printing
  // undefined.
  return (
    <ContentCard style={styles.card}>
      <OrderStateLine
        text={order.status === 'STATUS_SENDING' ? 'Enviando' : statusText(order)}
        date={formatDateInWords(shipment.delivered_date)}
      />
      <ShippingCarrierLine shippingMethod={shipment} style={styles.carrier} />
      <ZofText fontSize={15}>{`Nro de seguimiento: ${shipment.tn ?? ''}`}</ZofText>
      <ShippingProgressBar item={shipment} />
      <PrimaryButton text="Ver seguimiento" onPress={() => openNew('OrderTracking', { orderId: order.id })} />
    </ContentCard>
  );
}

const styles = StyleSheet.create({ card: { rowGap: 10 }, carrier: { justifyContent: 'flex-start' } });
