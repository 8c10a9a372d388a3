/*
 * Shows a closet as one list whose header is the top of the page and whose rows depend on the
 * chosen tab. The listing comes from the parent, and this component decides what to make of it:
 * rows, a notice that nothing is for sale, an empty result, or the state of a first page that is
 * loading or failed. The user's own closet takes its roles from the session instead of the loaded
 * record.
 */
import { useCallback, useMemo, type Ref } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { ClosetTab } from '~/base/labels/closets';
import type { PublicStatsRecord, UserRecord } from '~/base/records/account';
import { MarqueeStrip } from '~/blocks/banners/MarqueeStrip';
import { NothingFound } from '~/blocks/listing/NothingFound';
import { isOneself } from '~/state/auth/selectors';
import { useAppSelector } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';
import { List } from '~/ui/list/List';
import { ClosetProductsNotice } from './ClosetProductsNotice';
import { ClosetTop } from './ClosetTop';
import { ClosetRow, rowsOf, type Row } from './rows';
import type { ClosetListing } from './useClosetListing';

interface ClosetPageProps {
  closet: UserRecord;
  publicInfo: PublicStatsRecord;
  tab: ClosetTab;
  onTab: (tab: ClosetTab) => void;
  listing: ClosetListing;
}

/** The list of the chosen tab. The closet's header belongs to the list, so that it scrolls away with it. */
export function ClosetPage({ closet, publicInfo, tab, onTab, listing }: ClosetPageProps) {
  const { id } = closet;
  const isOwn = useAppSelector((state) => isOneself(state, id));
  const ownRoles = useAppSelector(({ auth }) => auth.roles);
  const marquees = useAppSelector(({ home }) => home.marquees);
  // The session's roles change when the user switches the holiday mode herself, while the record
  // of the closet may still hold the old ones.
  const onHoliday = (isOwn ? ownRoles : closet.roles).includes('ROLE_VACATION');
  // Concerns the products tab alone: a closet on holiday still shows its favourites and followers.
  const sellsNothing = tab === 'products' && (onHoliday || publicInfo.total_products === 0);

  const { list, items, firstPage, loading, search, more, retryMore } = listing;
  // False for a closet on holiday even if its products have loaded. The rows are then empty, the
  // notice takes their place, and reaching the end loads nothing.
  const isThere = firstPage === 'there' && !sellsNothing;
  // Pairs the products again only when the items change, not on each render.
  const rows = useMemo(() => (isThere ? rowsOf(items) : []), [isThere, items]);
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<Row>) => <ClosetRow row={item} closetId={id} />,
    [id],
  );

  const instead = () => {
    // Has to come first: `isThere` is false in this case too, so the notice would otherwise be
    // replaced by the loading or failed state.
    if (sellsNothing)
      return <ClosetProductsNotice onHoliday={onHoliday} totalProducts={publicInfo.total_products} />;
    // Seen only when the first page has arrived without items, since this is the content for an
    // empty list.
    if (isThere) return <NothingFound />;
    return <NotYet failed={firstPage === 'failed'} retry={search} />;
  };
  return (
    <>
      {!isOwn && <MarqueeStrip banner={marquees?.[0]} />}
      <List
        // The ref is typed for single items, but this list has rows. It is only used to scroll.
        ref={list as Ref<never>}
        data={rows}
        loading={isThere && loading}
        renderItem={renderItem}
        onEndReached={isThere ? more : undefined}
        onRetry={retryMore}
        // Load the next page two screens ahead, so that fast scrolling doesn't reach the end.
        onEndReachedThreshold={2}
        initialNumToRender={3}
        ListHeaderComponent={
          <ClosetTop
            closet={closet}
            publicInfo={publicInfo}
            tab={tab}
            onTab={onTab}
            onHoliday={onHoliday}
            hasList={!sellsNothing}
          />
        }
        ListEmptyComponent={<View style={styles.instead}>{instead()}</View>}
      />
    </>
  );
}

const styles = StyleSheet.create({ instead: { minHeight: 300 } });
