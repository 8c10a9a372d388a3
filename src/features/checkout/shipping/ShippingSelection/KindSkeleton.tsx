import { StyleSheet, View } from 'react-native';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ThemeColors } from '~/ui/theme';

/** Holds the place of a text that isn't known yet. */
export const Bar = ({ width, height = 14 }: { width: `${number}%` | number; height?: number }) => (
  <View style={[styles.bar, { width, height }]} />
);

/** Holds the place of a way to send while her destinations load. */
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
