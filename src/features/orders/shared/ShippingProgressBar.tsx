import { StyleSheet, View } from 'react-native';
import { progressOf } from '~/base/orders/progress';
import type { OrderShippingRecord } from '~/base/records/shipping';
import { Picture } from '~/ui/Picture';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Shows how far a parcel has come. */
export function ShippingProgressBar({
  item,
}: {
  item: Pick<OrderShippingRecord, 'status' | 'delivered_date'>;
}) {
  const { position, text } = progressOf(item);
  const place = position >= 90 ? 'finish' : position > 0 ? 'middle' : 'start';
  return (
    <View style={styles.bar}>
      <View style={styles.road}>
        <View style={styles.end} />
        <View style={styles.line} />
        <View style={styles.end} />
      </View>
      <View style={styles.way}>
        {/* Shrinks when the marker would otherwise reach beyond the end of the line. */}
        <View style={[styles.done, { flexBasis: `${position}%` }]} />
        <View style={[styles.marker, styles[place]]}>
          <View style={styles.truck}>
            <Picture name="truck/truck-red" size={20} />
          </View>
          <ZofText fontSize={13} numberOfLines={1} style={place === 'middle' && styles.text}>
            {text}
          </ZofText>
        </View>
      </View>
    </View>
  );
}

const MARKER = 100;
const styles = StyleSheet.create({
  bar: { height: 56 },
  road: { flexDirection: 'row', alignItems: 'center', height: 20, marginTop: 6 },
  end: { width: 10, height: 10, borderRadius: 5, borderWidth: 2, borderColor: ThemeColors.warmGray },
  line: { flex: 1, height: 0, borderTopWidth: 2, borderStyle: 'dashed', borderColor: ThemeColors.warmGray },
  way: { position: 'absolute', top: 6, left: 0, right: 0, flexDirection: 'row' },
  done: { flexShrink: 1 },
  marker: { width: MARKER, rowGap: 4 },
  start: { alignItems: 'flex-start' },
  middle: { alignItems: 'center' },
  // The marker ends at the position of the parcel, instead of starting there.
  finish: { alignItems: 'flex-end', marginLeft: -MARKER },
  truck: { backgroundColor: ThemeColors.white },
  // Wider than the marker, so that the longest text fits.
  text: { width: 140, maxWidth: 140, textAlign: 'center' },
});
