import { useCallback, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { TextBanner } from '~/blocks/banners/TextBanner';
import { PagedList } from '~/blocks/pages/PagedList';
import type { ListRef } from '~/ui/list/List';
import type { MassEditing } from './massive/state';
import { MyProductsEmptyState } from './MyProductsEmptyState';
import { heightOf, MyProductCard } from './row/MyProductCard';
import type { TabRow } from './tabs';
import { useOwnProducts } from './useOwnProducts';

/** How far down the tab was left. */
export interface Place {
  get: () => number | undefined;
  set: (offset: number) => void;
}

interface MyProductsListProps {
  tab: TabRow;
  words: string;
  place: Place;
  selected: MassEditing['selected'];
  onSelect: (product: ProductRecord) => void;
  header?: ReactNode;
}

/** The products of a tab that have these words in their names. */
export function MyProductsList({ tab, words, place, selected, onSelect, header }: MyProductsListProps) {
  const { products, isKept, pages } = useOwnProducts(tab, words);
  const list = useRef<ListRef<ProductRecord>>(null);
  const isSelecting = selected !== null;
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ProductRecord>) => (
      <MyProductCard
        data={item}
        look={tab}
        isSelected={selected?.includes(item.id)}
        onSelect={selected ? onSelect : undefined}
      />
    ),
    [tab, selected, onSelect],
  );
  /** A list that was kept opens where it was left. */
  const isPlaced = useRef(!isKept);
  const goThere = () => {
    const offset = place.get();
    if (!isPlaced.current && offset) list.current?.scrollToOffset({ offset, animated: false });
    isPlaced.current = true;
  };
  return (
    <PagedList
      ref={list}
      pages={pages}
      data={products}
      renderItem={renderItem}
      rowSize={heightOf(tab, isSelecting)}
      initialNumToRender={5}
      onEndReachedThreshold={0.5}
      onContentSizeChange={goThere}
      onScroll={({ nativeEvent }) => {
        if (isPlaced.current) place.set(nativeEvent.contentOffset.y);
      }}
      ListHeaderComponent={
        <>
          {/* Where no search field is. */}
          {!tab.statuses && <View style={styles.gap} />}
          <TextBanner location="SELLER_LOCATIONS" marginHorizontal={10} />
          {header}
        </>
      }
      ListEmptyComponent={<MyProductsEmptyState tab={tab} />}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ gap: { height: 20 }, list: { paddingHorizontal: 10, paddingBottom: 10 } });
