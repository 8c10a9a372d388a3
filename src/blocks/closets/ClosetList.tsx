import type { ReactElement, Ref } from 'react';
import type { FlatList, ListRenderItemInfo } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { List } from '~/ui/list/List';
import { ClosetCard } from './ClosetCard';

interface ClosetListProps {
  /** Undefined or null until it is loaded. */
  list: readonly ClosetRecord[] | null | undefined;
  loading: boolean;
  onEndReached?: () => unknown;
  /** Given only when the next page couldn't be loaded. */
  onRetry?: () => unknown;
  ListHeaderComponent?: ReactElement;
  refreshing?: boolean;
  onRefresh?: () => unknown;
  /** For a screen that scrolls the list. */
  listRef?: Ref<FlatList<ClosetRecord>>;
}

const renderItem = ({ item }: ListRenderItemInfo<ClosetRecord>) => <ClosetCard user={item} />;

/** A list of closets that is loaded page by page. */
export const ClosetList = ({ list, listRef, ...rest }: ClosetListProps) => (
  <List {...rest} ref={listRef} data={list} initialNumToRender={3} renderItem={renderItem} />
);
