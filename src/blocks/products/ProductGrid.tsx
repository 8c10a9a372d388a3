import { useCallback, type ReactElement, type Ref } from 'react';
import { StyleSheet, View, type FlatList, type ListRenderItemInfo } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { List } from '~/ui/list/List';
import { ProductCard } from './ProductCard';
import { ProductCardSkeleton } from './ProductCardSkeleton';

interface ProductGridProps {
  ref?: Ref<FlatList<ProductRecord>>;
  /** Undefined or null until it is loaded. */
  list: readonly ProductRecord[] | null | undefined;
  loading: boolean;
  onEndReached?: () => unknown;
  /** Given only when the next page couldn't be loaded. */
  onRetry?: () => unknown;
  /** How near the end of the list the next page is requested, as a share of the visible length. */
  onEndReachedThreshold?: number;
  ListHeaderComponent?: ReactElement;
  /** The closet, if the list is on that closet's own page. */
  closetId?: number;
  refreshing?: boolean;
  onRefresh?: () => unknown;
}

/** A list of products in two columns that is loaded page by page. */
export function ProductGrid({ list, closetId, ...rest }: ProductGridProps) {
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<ProductRecord>) => (
      <ProductCard item={item} index={index} closetId={closetId} />
    ),
    [closetId],
  );
  return (
    <List
      {...rest}
      data={list}
      numColumns={2}
      initialNumToRender={6}
      renderItem={renderItem}
      contentContainerStyle={styles.content}
    />
  );
}

/** Shown until the first page is loaded. */
export const ProductGridSkeleton = () => (
  <View style={[styles.content, styles.skeleton]}>
    {[0, 1, 2, 3].map((place) => (
      <ProductCardSkeleton key={place} style={styles.tile} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  content: { padding: 10, paddingBottom: 0 },
  skeleton: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, overflow: 'hidden' },
  // Two tiles in a row share the width that the gap leaves.
  tile: { flexBasis: '40%', flexGrow: 1 },
});
