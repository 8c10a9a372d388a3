import type { ReactElement, Ref } from 'react';
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';
import { scrollExtras } from '~/platform/scroll';
import { EmptyState } from '../layout/EmptyState';
import { ListFooterLoader } from '../layout/Loader';
import { RetryNotice } from '../layout/RetryNotice';
import { ThemeColors } from '../theme';
import { usePaging } from './paging';
import { Row } from './Row';

/** The native list, for callers that scroll it. */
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
  /**
   * Undefined or null until the items are loaded. Only a loaded list without
   * items shows the picture for "nothing here".
   */
  data: readonly Item[] | null | undefined;
  /** Whether a page is being loaded. */
  loading?: boolean;
  refreshing?: boolean;
  onRefresh?: () => unknown;
  onEndReached?: () => unknown;
  /** To be given when the next page couldn't be loaded: shows a button to retry after the last row. */
  onRetry?: () => unknown;
  /** Rendered above the spinner for the next page. */
  ListFooterComponent?: ReactElement;
  /**
   * The height of a row, in a horizontal list its width. Give it if all rows have the same, so
   * that the list doesn't have to measure them.
   */
  rowSize?: number;
}

/** An item without an id has its index as key. */
const keyOf = (item: unknown, index: number) => String((item as { id?: unknown } | null)?.id ?? index);

/**
 * The component for every list of the app. It renders only the rows near the visible ones, requests the next page
 * near its end, can be pulled down to refresh, and shows a picture when it is empty.
 */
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
