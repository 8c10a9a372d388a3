/*
 * Connects a closet's tab with the general listing: it picks the query for the tab and has it
 * start without filters or search text.
 */
import { useMemo } from 'react';
import type { Id } from '~/base/address';
import type { ClosetTab } from '~/base/labels/closets';
import { useListing } from '~/blocks/listing/useListing';
import { closetLists } from '../shared/closet/lists';

/** Each tab opens without filters. */
const listOf = (userId: Id, tab: ClosetTab) => ({
  query: closetLists[tab](userId),
  opened: { filters: {}, text: null },
});

export function useClosetListing(userId: Id, tab: ClosetTab) {
  // Keeps the same query object between renders until the closet or the tab changes.
  const { query, opened } = useMemo(() => listOf(userId, tab), [userId, tab]);
  return useListing(query, { opened });
}
export type ClosetListing = ReturnType<typeof useClosetListing>;
