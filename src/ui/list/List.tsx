import type { ReactElement, Ref } from 'react';
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';
import { scrollExtras } from '~/platform/scroll';
import { EmptyState } from '../layout/EmptyState';
import { ListFooterLoader } from '../layout/Loader';
import { RetryNotice } from '../layout/RetryNotice';
import { ThemeColors } from '../theme';
import { usePaging } from './paging';
import { Row } from './Row';

/** The list itself, for who scrolls it. */
export type ListRef<Item> = FlatList<Item>;

export interface ListProps<Item> extends Omit<
  FlatListProps<Item>,
  | 'data'
  | 'refreshing'
  | 'onRefresh'
  | 'refreshControl'
  | 'onEndReached'
  | 'getItemLayout'
  | 'ListFooterComponent'
> {
  ref?: Ref<FlatList<Item>>;
  /** Nothing while it isn't known yet: then the list isn't called empty either. */
  data: readonly Item[] | null | undefined;
  /** A page is on its way. */
  loading?: boolean;
  refreshing?: boolean;
  onRefresh?: () => unknown;
  onEndReached?: () => unknown;
  /** The next page did not come: at the end stands a way to ask for it again. */
  onRetry?: () => unknown;
  /** Stands above the spinner of the next page. */
  ListFooterComponent?: ReactElement;
  /** Height of every row (width, in a horizontal list) where they are all alike: the list then measures none. */
  rowSize?: number;
}

/** An item without an id is known by its place. */
const keyOf = (item: unknown, index: number) => String((item as { id?: unknown } | null)?.id ?? index);

/** Every list of the app: windowed, paged, refreshed by pulling it down, with the picture for "nothing here". */
export function List<Item>(props: ListProps<Item>) {
  const { data, loading, refreshing, onRefresh, onEndReached, onRetry, rowSize, renderItem, ...rest } = props;
  const { horizontal, numColumns = 1, onEndReachedThreshold: threshold } = props;
  const count = data?.length ?? 0;
  const paging = usePaging({ count, loading, horizontal, threshold: threshold ?? 0.4, onEndReached });
  const events: Partial<FlatListProps<Item>> = {
    onScroll: (event) => {
      props.onScroll?.(event);
      paging.look(event);
    },
    onScrollBeginDrag: (event) => {
      props.onScrollBeginDrag?.(event);
      paging.start(event);
    },
    onLayout: (event) => {
      props.onLayout?.(event);
      const { width, height } = event.nativeEvent.layout;
      paging.measure({ visible: horizontal ? width : height });
    },
    onContentSizeChange: (width, height) => {
      props.onContentSizeChange?.(width, height);
      paging.measure({ length: horizontal ? width : height });
    },
  };
  const empty = data && count === 0 && !loading;
  return (
    <FlatList
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets={!horizontal}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      {...rest}
      {...events}
      {...scrollExtras({ ...rest, ...events, refreshing, onRefresh }, ThemeColors.zofRed)}
      data={data as Item[] | null | undefined}
      renderItem={
        renderItem &&
        ((info) => (
          <Row
            {...info}
            draw={renderItem}
            width={numColumns > 1 ? `${100 / numColumns}%` : undefined}
            extraData={props.extraData}
          />
        ))
      }
      getItemLayout={
        rowSize === undefined
          ? undefined
          : (_, index) => ({ length: rowSize, offset: rowSize * index, index })
      }
      ListEmptyComponent={empty ? (props.ListEmptyComponent ?? EmptyState) : null}
      ListFooterComponent={
        <>
          {props.ListFooterComponent}
          {onRetry && !loading && count > 0 && <RetryNotice onRetry={onRetry} />}
          {loading !== undefined && !horizontal && <ListFooterLoader loading={loading && !refreshing} />}
        </>
      }
      contentContainerStyle={[empty && styles.fill, props.contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
