import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Refreshable } from '~/blocks/useAnswer';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';

interface DetailPageProps<Found> {
  loaded: Refreshable<Found>;
  children: (record: Found) => ReactNode;
}

/**
 * The frame of an order's page. When the user returns to the page, the order is loaded again. Until then the old
 * one is visible, but its buttons are blocked, because the other side may have changed the order meanwhile.
 */
export function DetailPage<Found>({ loaded, children }: DetailPageProps<Found>) {
  const { answer: record, loading, refreshing, failed, retry, refresh } = loaded;
  if (failed) return <RetryNotice onRetry={retry} />;
  return (
    <ScreenSafeArea style={styles.page}>
      {record && (
        <ScrollArea refreshing={refreshing} onRefresh={refresh} contentContainerStyle={styles.content}>
          {children(record)}
        </ScrollArea>
      )}
      {(loading || !record) && (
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
