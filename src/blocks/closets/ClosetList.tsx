import type { ReactElement, Ref } from 'react';
import type { FlatList, ListRenderItemInfo } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { List } from '~/ui/list/List';
import { ClosetCard } from './ClosetCard';

interface ClosetListProps {
  /** Nothing while it isn't known yet. */
  list: readonly ClosetRecord[] | null | undefined;
  loading: boolean;
  onEndReached?: () => unknown;
  /** Only after a page that did not come. */
  onRetry?: () => unknown;
  ListHeaderComponent?: ReactElement;
  refreshing?: boolean;
  onRefresh?: () => unknown;
  /** For a screen that scrolls the list. */
  listRef?: Ref<FlatList<ClosetRecord>>;
}

const renderItem = ({ item }: ListRenderItemInfo<ClosetRecord>) => <ClosetCard user={item} />;

/** Closets one below the other, page after page. */
export const ClosetList = ({ list, listRef, ...rest }: ClosetListProps) => (
  <List {...rest} ref={listRef} data={list} initialNumToRender={3} renderItem={renderItem} />
);
