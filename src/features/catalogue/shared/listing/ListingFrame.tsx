import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { countFilters, type ClosetFilterState, type ProductFilterState } from '~/base/filters';
import { NothingFound } from '~/blocks/listing/NothingFound';
import { NotYet } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';

interface Listing {
  items: readonly unknown[] | undefined;
  firstPage: 'coming' | 'there' | 'failed';
  /** Those that the list answers, or will. */
  filters?: ProductFilterState | ClosetFilterState;
  search: () => unknown;
}

interface ListingFrameProps {
  listing: Listing;
  bar: ReactNode;
  /** Stands there until the first answer, instead of a spinner. */
  skeleton?: ReactNode;
  children: ReactNode;
}

function Content({ listing, skeleton, children }: Omit<ListingFrameProps, 'bar'>) {
  const { items, firstPage, filters = {}, search } = listing;
  const failed = firstPage === 'failed';
  // After a failure the old rows, which answer other filters, would pass for what was asked for.
  if (failed || !items) return <NotYet failed={failed} retry={search} waiting={skeleton} />;
  const isNarrowed = !!filters.query || countFilters(filters) > 0;
  if (firstPage === 'there' && !items.length && isNarrowed) return <NothingFound query={filters.query} />;
  return <View style={[styles.list, firstPage === 'coming' && styles.old]}>{children}</View>;
}

/** A bar over a list. What answers other filters is pale until the new list is there. */
export const ListingFrame = ({ bar, ...content }: ListingFrameProps) => (
  <ScreenSafeArea>
    {bar}
    <Content {...content} />
  </ScreenSafeArea>
);

const styles = StyleSheet.create({ list: { flex: 1 }, old: { opacity: 0.4 } });
