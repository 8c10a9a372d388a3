import { StyleSheet, View } from 'react-native';
import { softShadow } from '../layout/shadow';
import { ThemeColors } from '../theme';

interface PageDotsProps {
  total: number;
  /** The index of the visible page. */
  active: number;
}

/** Lies over the lower edge of the pages and shows which one is visible. */
export const PageDots = ({ total, active }: PageDotsProps) => (
  <View style={styles.row}>
    {Array.from({ length: total }, (_, place) => (
      <View key={place} style={[styles.dot, place === active && styles.active]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 12,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    pointerEvents: 'none',
  },
  // The shadow makes the white dot visible on a white background.
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: ThemeColors.white, boxShadow: softShadow },
  // The white border makes the red dot visible on a red background.
  active: {
    width: 13,
    height: 13,
    borderWidth: 2,
    borderRadius: 7,
    borderColor: ThemeColors.white,
    backgroundColor: ThemeColors.zofRed,
  },
});
