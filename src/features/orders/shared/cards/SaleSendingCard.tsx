/*
 * Shows the seller a parcel on its way: status, carrier, tracking number and progress, with a
 * button to the tracking page. All of it but the order's id comes from one shipment, the one that
 * ownShipment picks from the order.
 */
import { StyleSheet } from 'react-native';
import { getDate } from '~/base/orders/dates';
import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ShippingCarrierLine } from '../ShippingLines';
import { ShippingProgressBar } from '../ShippingProgressBar';

/** A sale on its way. */
export function SaleSendingCard({ order }: { order: OrderRecord }) {
  const shipment = ownShipment(order);
  // With no such shipment there is nothing to follow, so the whole card is left out, its button
  // included.
  if (!shipment) return null;
  // When set, the date follows the status after a dot; otherwise the text is just "Enviando".
  const handedIn = shipment.delivered_date;
  return (
    <ContentCard style={styles.card}>
      <ZofText fontSize={18}>Estado: </ZofText>
      <ZofMediumText fontSize={16}>{`Enviando${handedIn ? ` · ${getDate(handedIn)}` : ''}`}</ZofMediumText>
      <ShippingCarrierLine shippingMethod={shipment} style={styles.carrier} />
      <ZofText fontSize={15}>{`Nro de seguimiento: ${shipment.tn ?? ''}`}</ZofText>
      <ShippingProgressBar item={shipment} />
      <PrimaryButton text="Ver seguimiento" onPress={() => openNew('OrderTracking', { orderId: order.id })} />
    </ContentCard>
  );
}

const styles = StyleSheet.create({ card: { rowGap: 10 }, carrier: { justifyContent: 'flex-start' } });
