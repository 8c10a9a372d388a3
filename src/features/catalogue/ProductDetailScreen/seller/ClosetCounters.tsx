/*
 * Draws a seller's sales, followers and products side by side, each as a shortened number above
 * its label, with a thin line between neighbours.
 */
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatFollowers } from '~/base/counts';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ClosetCountersProps {
  sales: number;
  followers: number;
  products: number;
}

export const ClosetCounters = memo(function ClosetCounters(props: ClosetCountersProps) {
  // `one` is also the React key, so it has to differ between the entries. Only a count of exactly
  // 1 takes it as label; 0 gives 'Productos'.
  const counters = [
    { count: props.sales, one: 'Venta', more: 'Ventas' },
    { count: props.followers, one: 'Seguidora', more: 'Seguidoras' },
    { count: props.products, one: 'Producto', more: 'Productos' },
  ];
  return (
    <View style={styles.row}>
      {counters.map(({ count, one, more }, i) => (
        <Fragment key={one}>
          {i > 0 && <View style={styles.line} />}
          <View accessible style={styles.counter}>
            <ZofBoldText fontSize={20}>{formatFollowers(count, 1)}</ZofBoldText>
            <ZofText fontSize={13}>{count === 1 ? one : more}</ZofText>
          </View>
        </Fragment>
      ))}
    </View>
  );
});

/**
 * ProductClosetCard derives its placeholder from this height: a spinner of 20 with margins of (50
 * - 20) / 2 = 15.
 */
export const COUNTERS_HEIGHT = 50;

const styles = StyleSheet.create({
  row: { height: COUNTERS_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  counter: { flex: 1, alignItems: 'center' },
  line: { width: 1, height: '70%', backgroundColor: ThemeColors.mediumGray },
});
