/*
 * Shows a number of litres that goes on growing on the screen between two loads. The outer
 * component keeps the last usable record from the store, the hook works out the value for the
 * present time, and the inner component draws it as one tile per digit over a picture.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WaterRecord } from '~/base/records/home';
import { useInView } from '~/platform/inView';
import { useAppSelector } from '~/state/hooks';
import { Picture } from '~/ui/Picture';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { TICK, waterCounterState } from './waterCounterState';

/** The litres of water that second-hand clothes have saved. If a new number can't be loaded, the last one stays. */
export function WaterSavedCounter() {
  const latest = useAppSelector(({ home }) => home.water);
  const [water, setWater] = useState<Partial<WaterRecord>>({});
  // Setting state while rendering makes React render again at once, with the new record. The
  // comparison ends this after one round, and a record without a total is ignored, so the older
  // one stays.
  if (latest?.total && latest !== water) setWater(latest);
  // Something was loaded but no number has ever come, so the reserved space is given up. Before
  // the first answer the empty frame stays.
  if (latest && !water.total) return null;
  return (
    <View style={styles.frame}>
      {/* Reserves the space until the first number is loaded. */}
      {water.total ? <Picture name="water" style={styles.picture} /> : <View style={styles.picture} />}
      {water.total && <Litres key={water.moment?.date} water={water as WaterRecord} />}
    </View>
  );
}

/**
 * The value is derived from the clock and not from counted ticks. After a pause out of view, the
 * next tick therefore catches up with the time that has passed.
 */
function useWaterCounterState(water: WaterRecord) {
  const isInView = useInView();
  const [now, setNow] = useState(Date.now);
  const { value, grows } = waterCounterState(water, now);
  useEffect(() => {
    // Without growth or out of view no timer runs, which saves needless renders.
    if (!grows || !isInView) return;
    const timer = setInterval(() => setNow(Date.now()), TICK);
    return () => clearInterval(timer);
  }, [grows, isInView]);
  return value;
}

const caption = 'Litros de agua ahorrados gracias a tus compras';

/** A component of its own, because it re-renders at each tick. */
function Litres({ water }: { water: WaterRecord }) {
  // The tiles below are keyed from the right: "999" has the keys -3 to -1, and "1000" adds -4 in
  // front. The units thus keep their tile when the number gets longer.
  const digits = String(useWaterCounterState(water));
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${digits} ${caption}`}
      style={styles.over}
    >
      <View style={styles.digits}>
        {Array.from(digits, (digit, place) => (
          <View key={place - digits.length} style={styles.tile}>
            <ZofBoldText fontSize={18} style={styles.digit}>
              {digit}
            </ZofBoldText>
          </View>
        ))}
      </View>
      <ZofBoldText fontSize={8}>{caption}</ZofBoldText>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: 8, marginHorizontal: 10, alignItems: 'center' },
  picture: { width: '100%', maxWidth: 320, aspectRatio: 320 / 72 },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 60,
    rowGap: 2,
  },
  digits: { flexDirection: 'row' },
  tile: {
    width: 20,
    height: 35,
    margin: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: ThemeColors.white,
  },
  digit: { color: '#29abe2' },
});
