import type { ComponentProps } from 'react';
import { encodedQuery } from '~/base/listings';
import { ClosetList } from '~/blocks/closets/ClosetList';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { openClosets } from '~/blocks/listing/openListing';
import { useSearchField } from './useSearchField';
import { useShowrooms } from './useShowrooms';

/** For the page, which scrolls the list. */
export type ListRef = Extract<ComponentProps<typeof ClosetList>['listRef'], { current: unknown }>;

export function ShowroomsTab({ listRef }: { listRef: ListRef }) {
  const { list, loading, failed, refreshing, refresh, more } = useShowrooms();
  const field = useSearchField((text) =>
    text ? openClosets({ role: 'ROLE_SHOWROOM', query: encodedQuery(text) }) : refresh(),
  );
  const startAnew = () => {
    field.onChangeText('');
    return refresh();
  };
  return (
    <>
      <SearchBar {...field} placeholder="Buscar en showrooms" />
      {failed ? (
        <RetryNotice onRetry={startAnew} />
      ) : (
        <ClosetList
          list={list}
          listRef={listRef}
          loading={loading}
          refreshing={refreshing}
          onRefresh={startAnew}
          onEndReached={more}
        />
      )}
    </>
  );
}
