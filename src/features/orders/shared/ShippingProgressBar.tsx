import { StyleSheet, View, type ViewStyle } from 'react-native';
import { progressOf } from '~/base/orders/progress';
import type { OrderShippingRecord } from '~/base/records/shipping';
import { Picture } from '~/ui/Picture';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** From 90 on the marker hangs at its right end, so that it never leaves the road. */
const placeOf = (position: number): ViewStyle => {
  if (position >= 90) return { right: `${100 - position}%`, alignItems: 'flex-end' };
  return { left: `${position}%`, alignItems: position ? 'center' : 'flex-start' };
};

/** Where the parcel is on its way. */
export function ShippingProgressBar({
  item,
}: {
  item: Pick<OrderShippingRecord, 'status' | 'delivered_date'>;
}) {
  const { position, text } = progressOf(item);
  return (
    <View style={styles.bar}>
      <View style={styles.road}>
        <View style={styles.end} />
        <View style={styles.line} />
        <View style={styles.end} />
      </View>
      <View style={[styles.marker, placeOf(position)]}>
        <View style={styles.truck}>
          <Picture name="truck/truck-red" size={20} />
        </View>
        <ZofText fontSize={13} numberOfLines={1}>
          {text}
        </ZofText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 56 },
  road: { flexDirection: 'row', alignItems: 'center', height: 20, marginTop: 6 },
  end: { width: 10, height: 10, borderRadius: 5, borderWidth: 2, borderColor: ThemeColors.warmGray },
  line: { flex: 1, height: 0, borderTopWidth: 2, borderStyle: 'dashed', borderColor: ThemeColors.warmGray },
  marker: { position: 'absolute', top: 6, width: 100, rowGap: 4 },
  truck: { backgroundColor: ThemeColors.white },
});
