import { useCallback, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderRecord } from '~/base/records/order';
import { PagedList } from '~/blocks/pages/PagedList';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { OrderCard } from '../OrderCard';
import type { Row, Tab } from './tab';
import { useOrders } from './useOrders';

interface OrdersListProps {
  tab: Tab;
  words: string;
  banner: ReactNode;
}

/** An order and a purchase may have the same number. */
const keyOf = (item: Row) => `${'purchase_orders' in item ? 'group' : 'order'} ${item.id}`;

/** The rows of one tab. */
export function OrdersList({ tab, words, banner }: OrdersListProps) {
  const dispatch = useAppDispatch();
  const { rows, pages } = useOrders(tab, words);
  const renderItem = useCallback(
    ({ item }: { item: Row }) => (
      <OrderCard isSeller={tab.isSale} isPending={tab.isPending} item={item} onPress={() => tab.open(item)}>
        <tab.Status order={item as OrderRecord} />
      </OrderCard>
    ),
    [tab],
  );
  /** The numbers on the tabs are as old as the rows. */
  const withCounts = (load: () => Promise<void>) => () => {
    void dispatch(callStatsPrivate());
    return load();
  };
  const open = withCounts(pages.open);
  const isOutdated = pages.failed && !pages.moreFailed && rows.length > 0;
  return (
    <PagedList
      pages={{ ...pages, open, refresh: withCounts(pages.refresh) }}
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderItem}
      initialNumToRender={20}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={
        <>
          {banner}
          {isOutdated && <Outdated onRetry={open} />}
          {tab.Note && rows.length > 0 && <tab.Note />}
        </>
      }
      contentContainerStyle={styles.list}
    />
  );
}

/** Whoever has just paid may still read here that she has to. */
const Outdated = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={styles.outdated}>
    <ZofText fontSize={14} style={styles.text}>
      No pudimos actualizar esta lista: puede que algo haya cambiado.
    </ZofText>
    <UnderlinedLinkButton text="Reintentar" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  list: { rowGap: 10, paddingHorizontal: 10, paddingBottom: 20 },
  outdated: { alignItems: 'center', paddingTop: 10, paddingHorizontal: 20 },
  text: { textAlign: 'center' },
});
