/*
 * Holds two small rows about shipping that cards can place where they like through the style prop:
 * the deadline for sending a parcel, and its carrier. Both render nothing when their value is
 * missing, so a caller needn't check first.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { shippedBy } from '~/base/labels/shipping';
import { deadline } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import type { OrderShippingRecord } from '~/base/records/shipping';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofMediumText } from '~/ui/text';

interface ShipByDeadlineTextProps {
  date: OrderRecord['checkpoint'];
  style?: StyleProp<TextStyle>;
}

/**
 * The date goes to the shared deadline helper together with the action, which keeps the wording in
 * one place.
 */
export const ShipByDeadlineText = ({ date, style }: ShipByDeadlineTextProps) =>
  date ? (
    <ZofMediumText fontSize={16} style={style}>
      {deadline(date, 'hacer el envío')}
    </ZofMediumText>
  ) : null;

interface ShippingCarrierLineProps {
  /**
   * Asks for the carrier alone, so a full shipment fits, and so does any object with just that
   * field.
   */
  shippingMethod: Pick<OrderShippingRecord, 'carrier'>;
  style?: StyleProp<ViewStyle>;
}

/** The carrier of a parcel. */
export function ShippingCarrierLine({ shippingMethod: { carrier }, style }: ShippingCarrierLineProps) {
  if (!carrier) return null;
  const isOffice = carrier.name === 'OFFICE';
  // Without media this is undefined, and the row shows the name alone. An OFFICE carrier gets no
  // picture even when it has one.
  const icon = carrier.media?.default_small;
  return (
    <View style={[styles.line, style]}>
      {!isOffice && icon && <RemotePicture source={icon} contentFit="contain" style={styles.icon} />}
      <ZofMediumText fontSize={16}>{shippedBy(carrier.name)}</ZofMediumText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 10 },
  icon: { width: 24, height: 24 },
});
