import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { countFilters, type ClosetFilterState, type ProductFilterState } from '~/base/filters';
import { NothingFound } from '~/blocks/listing/NothingFound';
import { NotYet } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';

interface Listing {
  items: readonly unknown[] | undefined;
  firstPage: 'coming' | 'there' | 'failed';
  /** The filters with which the list was requested. */
  filters?: ProductFilterState | ClosetFilterState;
  search: () => unknown;
}

interface ListingFrameProps {
  listing: Listing;
  bar: ReactNode;
  /** Shown instead of a spinner until the first response. */
  skeleton?: ReactNode;
  children: ReactNode;
}

function Content({ listing, skeleton, children }: Omit<ListingFrameProps, 'bar'>) {
  const { items, firstPage, filters = {}, search } = listing;
  const failed = firstPage === 'failed';
  // Doesn't show the old rows after a failure, because they belong to other filters.
  if (failed || !items) return <NotYet failed={failed} retry={search} waiting={skeleton} />;
  const isNarrowed = !!filters.query || countFilters(filters) > 0;
  if (firstPage === 'there' && !items.length && isNarrowed) return <NothingFound query={filters.query} />;
  return <View style={[styles.list, firstPage === 'coming' && styles.old]}>{children}</View>;
}

/** A list with a bar above it. After a change of the filters the old rows are pale until the new ones arrive. */
export const ListingFrame = ({ bar, ...content }: ListingFrameProps) => (
  <ScreenSafeArea>
    {bar}
    <Content {...content} />
  </ScreenSafeArea>
);

const styles = StyleSheet.create({ list: { flex: 1 }, old: { opacity: 0.4 } });
