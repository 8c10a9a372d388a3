import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import type { Loaded } from './useOrder';

interface DetailPageProps<Found> {
  loaded: Loaded<Found>;
  children: (record: Found) => ReactNode;
}

/**
 * The frame of an order's page. What was true when the page was left can be seen while it is loaded again, but not
 * touched: meanwhile the other side may have taken a step.
 */
export function DetailPage<Found>({ loaded, children }: DetailPageProps<Found>) {
  const { answer: record, running, failed, retry, refresh } = loaded;
  const isOpening = running === 'opening' || !record;
  if (failed) return <RetryNotice onRetry={retry} />;
  return (
    <ScreenSafeArea style={styles.page}>
      {record && (
        <ScrollArea
          refreshing={running === 'refreshing'}
          onRefresh={refresh}
          contentContainerStyle={styles.content}
        >
          {children(record)}
        </ScrollArea>
      )}
      {isOpening && (
        <View style={styles.veil}>
          <Loader />
        </View>
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  content: { padding: 10, rowGap: 10 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255,255,255,0.6)' },
});
