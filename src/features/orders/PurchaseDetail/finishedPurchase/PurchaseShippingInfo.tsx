/*
 * Says in words how a shipment reached the buyer, with the carrier's icon beside it where one
 * applies. The card passes the shipment from ownShipment to wayOf and shows nothing if there is
 * none.
 */
import { StyleSheet, View } from 'react-native';
import { ownShipment } from '~/base/orders/shipments';
import { officeLines } from '~/base/purchase/destinations';
import type { OrderRecord } from '~/base/records/order';
import type { OrderShippingRecord } from '~/base/records/shipping';
import { ContentCard } from '~/ui/layout/ContentCard';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofMediumText, ZofText } from '~/ui/text';

/**
 * The address is tested first, so a shipment that has one reads 'A domicilio' even if its carrier
 * is OFFICE.
 */
function wayOf({ carrier, destination_shipping_address: to }: OrderShippingRecord): string {
  if (to.address) return 'A domicilio';
  if (carrier?.name === 'OFFICE') return `Retiro por ${to.store ? officeLines(to.store)[0] : ''}`;
  return `A sucursal de ${carrier?.name ?? ''}`;
}

/** How the purchase was delivered. */
export function PurchaseShippingInfo({ order }: { order: OrderRecord }) {
  const shipment = ownShipment(order);
  if (!shipment) return null;
  const { carrier, destination_shipping_address: to } = shipment;
  // Without an address and with a carrier other than OFFICE, this is the carrier's picture, or
  // undefined if it has none. The !!icon below turns false and undefined alike into no picture.
  const icon = !to.address && carrier?.name !== 'OFFICE' && carrier?.media?.default_small;
  return (
    <ContentCard style={styles.card}>
      <ZofText fontSize={18}>Envío:</ZofText>
      <View style={styles.row}>
        {!!icon && <RemotePicture source={icon} contentFit="contain" style={styles.icon} />}
        <ZofMediumText fontSize={16} style={styles.way}>
          {wayOf(shipment)}
        </ZofMediumText>
      </View>
    </ContentCard>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  icon: { width: 24, height: 24 },
  way: { flexShrink: 1 },
});
