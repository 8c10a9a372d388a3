import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';

interface ListingFrameProps {
  listing: {
    items: readonly unknown[] | undefined;
    firstPage: 'coming' | 'there' | 'failed';
    search: () => unknown;
  };
  bar: ReactNode;
  /** Stands there until the first answer. */
  skeleton: ReactNode;
  children: ReactNode;
}

/** A bar over a list. What answers other filters is pale until the new list is there. */
export const ListingFrame = ({ listing, bar, skeleton, children }: ListingFrameProps) => (
  <ScreenSafeArea>
    {bar}
    {listing.items && (
      <View style={[styles.list, listing.firstPage === 'coming' && styles.old]}>{children}</View>
    )}
    {!listing.items && (listing.firstPage === 'failed' ? <RetryNotice onRetry={listing.search} /> : skeleton)}
  </ScreenSafeArea>
);

const styles = StyleSheet.create({ list: { flex: 1 }, old: { opacity: 0.4 } });
