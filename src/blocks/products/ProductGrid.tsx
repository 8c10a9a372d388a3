import { useCallback, type ReactElement, type Ref } from 'react';
import { StyleSheet, View, type FlatList, type ListRenderItemInfo } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { List } from '~/ui/list/List';
import { ProductCard } from './ProductCard';
import { ProductCardSkeleton } from './ProductCardSkeleton';

interface ProductGridProps {
  ref?: Ref<FlatList<ProductRecord>>;
  /** Nothing while it isn't known yet. */
  list: readonly ProductRecord[] | null | undefined;
  loading: boolean;
  onEndReached?: () => unknown;
  /** Only after a page that did not come. */
  onRetry?: () => unknown;
  /** How near the end the next page is asked for, as a share of the visible length. */
  onEndReachedThreshold?: number;
  ListHeaderComponent?: ReactElement;
  /** The closet whose page it stands on. */
  closetId?: number;
  refreshing?: boolean;
  onRefresh?: () => unknown;
}

/** Products in two columns, page after page. */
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

/** Before anything is known of the products. */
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
  // Two in a row, whatever is left beside the gap.
  tile: { flexBasis: '40%', flexGrow: 1 },
});
