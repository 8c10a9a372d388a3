/*
 * Lists the showrooms page by page below a search bar. The rows and the paging come from
 * `useShowrooms`, and a search doesn't narrow them: it opens the page of closets, limited to the
 * showroom role. The list gets its own versions of `open` and `refresh`, which empty the search
 * field before they load.
 */
import type { Ref } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { encodedQuery } from '~/base/listings';
import type { ClosetRecord } from '~/base/records/catalogue';
import { ClosetCard } from '~/blocks/closets/ClosetCard';
import { openClosets } from '~/navigation/openPage';
import { PagedList } from '~/blocks/pages/PagedList';
import { SearchBar } from '~/ui/inputs/SearchBar';
import type { ListRef } from '~/ui/list/List';
import { useSearchField } from '../shared/useSearchField';
import { useShowrooms } from './useShowrooms';

const renderItem = ({ item }: ListRenderItemInfo<ClosetRecord>) => <ClosetCard user={item} />;

/** The page needs `listRef` to scroll the list to its start. */
export function ShowroomsTab({ listRef }: { listRef: Ref<ListRef<ClosetRecord>> }) {
  const { list, pages } = useShowrooms();
  // An empty text has nothing to search for, so it loads this list again and stays on the tab.
  const field = useSearchField((text) =>
    text ? openClosets({ role: 'ROLE_SHOWROOM', query: encodedQuery(text) }) : pages.refresh(),
  );
  // Returns the promise of the load, so the list can still wait for its end.
  const startAnew = (begin: () => Promise<void>) => () => {
    field.onChangeText('');
    return begin();
  };
  return (
    <>
      <SearchBar {...field} placeholder="Buscar en showrooms" />
      <PagedList
        ref={listRef}
        pages={{ ...pages, open: startAnew(pages.open), refresh: startAnew(pages.refresh) }}
        data={list}
        initialNumToRender={3}
        renderItem={renderItem}
      />
    </>
  );
}
