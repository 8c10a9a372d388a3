import { StyleSheet, View } from 'react-native';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ThemeColors } from '~/ui/theme';

/** A grey bar instead of a text that is being loaded. */
export const Bar = ({ width, height = 14 }: { width: `${number}%` | number; height?: number }) => (
  <View style={[styles.bar, { width, height }]} />
);

/** Shown instead of a `KindCard` while the buyer's destinations are being loaded. */
export const KindSkeleton = () => (
  <ContentCard style={styles.card}>
    <Bar width="80%" height={16} />
    <Bar width="60%" />
    <Bar width="40%" />
  </ContentCard>
);

const styles = StyleSheet.create({
  card: { height: 150, gap: 16, alignItems: 'flex-start' },
  bar: { borderRadius: 4, backgroundColor: ThemeColors.mediumGray },
});
