/*
 * Shows the rows that `useOrders` loads for a tab and a search, page by page. The tab supplies
 * what differs between lists: the status component, the press handler and the optional note.
 * Opening or refreshing the list also reloads the counters, through the store rather than through
 * props.
 */
import { useCallback, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { OrderRecord } from '~/base/records/order';
import { PagedList } from '~/blocks/pages/PagedList';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { OrderCard } from '../OrderCard';
import type { Row, Tab } from './tab';
import { useOrders } from './useOrders';

interface OrdersListProps {
  tab: Tab;
  words: string;
  banner: ReactNode;
}

/** An order and a whole purchase may have the same id. */
const keyOf = (item: Row) => `${'purchase_orders' in item ? 'group' : 'order'} ${item.id}`;

/** The list of one tab. */
export function OrdersList({ tab, words, banner }: OrdersListProps) {
  const dispatch = useAppDispatch();
  const { rows, pages } = useOrders(tab, words);
  // Depends on `tab` alone, so it stays the same function while pages arrive. A tab object created
  // anew on each render would defeat this. The cast hides that a row may be a whole purchase, so
  // `Status` must cope with both.
  const renderItem = useCallback(
    ({ item }: { item: Row }) => (
      <OrderCard isSeller={tab.isSale} isPending={tab.isPending} item={item} onPress={() => tab.open(item)}>
        <tab.Status order={item as OrderRecord} />
      </OrderCard>
    ),
    [tab],
  );
  /** Loads the counters on the tabs too, because they are as outdated as the rows. */
  const withCounts = (load: () => Promise<void>) => () => {
    // Not awaited: the list's loading ends with its own request, however long the counters take.
    void dispatch(callStatsPrivate());
    return load();
  };
  // `pages` is spread first so that only `open` and `refresh` are replaced, and loading a further
  // page doesn't ask for the counters again. The banner shows even above an empty list, but the
  // note needs at least one row.
  return (
    <PagedList
      pages={{ ...pages, open: withCounts(pages.open), refresh: withCounts(pages.refresh) }}
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderItem}
      initialNumToRender={20}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={
        <>
          {banner}
          {tab.Note && rows.length > 0 && <tab.Note />}
        </>
      }
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { rowGap: 10, paddingHorizontal: 10, paddingBottom: 20 },
});
