/*
 * Shows the products of one tab page by page and brings the seller back to where she had scrolled.
 * `useOwnProducts` supplies the products, the paging and whether the store still had the list. The
 * scroll position lives outside, behind `place`, so it outlasts this component. On the first
 * change of the content size the list is placed once, and from then on each scroll event updates
 * `place`.
 */
import { useCallback, useRef, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { TextBanner } from '~/blocks/banners/TextBanner';
import { PagedList } from '~/blocks/pages/PagedList';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import type { ListRef } from '~/ui/list/List';
import type { MassEditing } from './massive/state';
import { MyProductsEmptyState } from './MyProductsEmptyState';
import { heightOf, MyProductCard } from './row/MyProductCard';
import type { TabRow } from './tabs';
import { useOwnProducts } from './useOwnProducts';

/** Remembers the scroll position of a tab. */
interface Place {
  /**
   * Gives undefined if no position has been stored yet, which counts as the top.
   */
  get: () => number | undefined;
  set: (offset: number) => void;
}

export interface MyProductsListProps {
  tab: TabRow;
  /** Lets the page scroll the list. */
  listRef: RefObject<ListRef<ProductRecord> | null>;
  words: string;
  place: Place;
  /**
   * Null means that no selection is going on. An empty array means that it is, with nothing ticked
   * yet.
   */
  selected: MassEditing['selected'];
  onSelect: (product: ProductRecord) => void;
  header?: ReactNode;
}

/** The products of a tab whose names contain `words`. */
export function MyProductsList(props: MyProductsListProps) {
  const { tab, listRef, words, place, selected, onSelect, header } = props;
  const dispatch = useAppDispatch();
  const { products, isKept, pages } = useOwnProducts(tab, words);
  const isSelecting = selected !== null;
  // Keeps the same function until the tab or the selection changes, so other renders of this
  // component don't give the list a new one.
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
  // Keeps the answer from the first render, because `isKept` may be different by the time the
  // content has its size.
  const [wasKept] = useState(isKept);
  const isPlaced = useRef(false);
  /** Scrolls to the last position if the store still had the list. A newly loaded list starts at the top. */
  const open = () => {
    // The size changes again whenever more products arrive. Without this check the list would jump
    // back while the seller scrolls.
    if (isPlaced.current) return;
    isPlaced.current = true;
    // If the list was kept and 840 is stored, it scrolls to 840 without animation. For a new list
    // the offset is 0 and the stored 840 is overwritten.
    const offset = wasKept ? (place.get() ?? 0) : 0;
    if (offset) listRef.current?.scrollToOffset({ offset, animated: false });
    else place.set(0);
  };
  // Asks for the counts of the tabs too, but returns only the promise of the list, so slow counts
  // don't prolong the refresh.
  const refresh = () => {
    void dispatch(getProductsTotal());
    return pages.refresh();
  };
  return (
    <PagedList
      ref={listRef}
      pages={{ ...pages, refresh }}
      data={products}
      renderItem={renderItem}
      rowSize={heightOf(tab, isSelecting)}
      initialNumToRender={5}
      onEndReachedThreshold={0.5}
      onContentSizeChange={open}
      onScroll={({ nativeEvent }) => {
        // Scroll events before the placing are ignored, as they would replace the stored position
        // before it has been used.
        if (isPlaced.current) place.set(nativeEvent.contentOffset.y);
      }}
      ListHeaderComponent={
        <>
          {/* Elsewhere the search field makes this space. */}
          {!tab.statuses && <View style={styles.gap} />}
          <TextBanner location="SELLER_LOCATIONS" marginHorizontal={10} />
          {header}
        </>
      }
      ListEmptyComponent={<MyProductsEmptyState tab={tab} isSearch={!!words} />}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ gap: { height: 20 }, list: { paddingHorizontal: 10, paddingBottom: 10 } });
