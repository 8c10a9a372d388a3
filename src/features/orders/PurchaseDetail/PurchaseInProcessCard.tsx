/*
 * Shows how far a paid purchase has got and what the buyer can do about it. Two facts decide the
 * content: whether the shipment is still idle, and whether the checkpoint has passed. An idle
 * shipment shows the deadline or the refund notice, and one that has left that status shows its
 * number and the tracking button. Cancelling depends on the status of the order itself and opens a
 * dialog held by this card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import dayjs from '~/base/dayjs';
import { formatDateInWords, formatDayAndMonth } from '~/base/dates';
import { ownShipment } from '~/base/orders/shipments';
import { statusText } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import { navigate, openNew } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { OrderStateLine } from '../shared/OrderStateLine';
import { ShippingCarrierLine } from '../shared/ShippingLines';
import { ShippingProgressBar } from '../shared/ShippingProgressBar';
import { BuyerCancelOrderModal } from './BuyerCancelOrderModal';
import { destinationOf } from './destinationOf';

/** A purchase that is paid and hasn't arrived yet. */
export function PurchaseInProcessCard({ order }: { order: OrderRecord }) {
  const [cancelling, setCancelling] = useState(false);
  const shipment = ownShipment(order);
  // Without a shipment there is nothing to describe, so the card is left out. The hook above has
  // to run before this return, since hooks must run in the same order at each render.
  if (!shipment) return null;

  const { id, status, checkpoint } = order;
  const waits = shipment.status === 'STATUS_IDLE';
  // An order without a checkpoint counts as being in time: it can be cancelled if its status
  // allows it, but no deadline is shown.
  const inTime = !checkpoint || dayjs().isBefore(checkpoint);
  // Take an accredited order with an idle shipment. With the checkpoint tomorrow, the card shows
  // the deadline and the cancel button. With the checkpoint yesterday, it shows the refund notice
  // and no button. The dialog needs this value too, so it disappears if the order stops being
  // cancellable while it is open.
  const canCancel = status === 'STATUS_ACCREDITED' && inTime;
  const { kind, place } = destinationOf(shipment);
  return (
    <ContentCard style={styles.card}>
      <OrderStateLine text={statusText(order)} date={formatDateInWords(shipment.delivered_date)} />
      <ShippingCarrierLine shippingMethod={shipment} style={styles.carrier} />
      {!waits && <ZofText fontSize={15}>Nro de seguimiento: {shipment.tn}</ZofText>}
      <View>
        <ZofMediumText fontSize={15}>{kind}</ZofMediumText>
        <ZofText fontSize={15}>{place}</ZofText>
      </View>
      <ShippingProgressBar item={shipment} />
      {!waits && (
        <PrimaryButton text="Ver seguimiento" onPress={() => openNew('OrderTracking', { orderId: id })} />
      )}
      {waits && checkpoint && (inTime ? <ShipBy date={formatDayAndMonth(checkpoint)} /> : <NotSent />)}
      {canCancel && <SecondaryButton text="Cancelar orden" onPress={() => setCancelling(true)} />}
      <BuyerCancelOrderModal
        visible={cancelling && canCancel}
        order={order}
        onClose={() => setCancelling(false)}
      />
    </ContentCard>
  );
}

const ShipBy = ({ date }: { date: string }) => (
  <ZofText fontSize={15}>La vendedora tiene hasta el {date} para hacer el envío</ZofText>
);

/**
 * The whole notice is one link to the account page, where the refund is announced, not just the
 * words in bold.
 */
const NotSent = () => (
  <Press accessibilityRole="link" onPress={() => navigate('MyAccount')} style={styles.link}>
    <ZofText fontSize={15}>
      La vendedora no envió el pedido. En 24 hs te devolvemos el dinero en{' '}
      <ZofBoldText>Mi Cuenta</ZofBoldText>
    </ZofText>
  </Press>
);

const styles = StyleSheet.create({
  card: { rowGap: 12 },
  link: { minHeight: 44, justifyContent: 'center' },
  carrier: { justifyContent: 'flex-start' },
});
