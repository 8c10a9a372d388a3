import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useInView } from '~/platform/inView';
import { DROPPED, isFailure, type Outcome } from '~/state/core/ask';
import { timesBegun } from '~/state/core/request';
import { useAppDispatch, useAppSelector, useIsLoading } from '~/state/hooks';
import { saveSearchText } from '~/state/searches/creators';
import type { AppState } from '~/state/store';
import type { ListRef } from '~/ui/list/List';
import type { FilteredList, ListQuery } from './queries';
import { useListingFocus } from './useListingFocus';

interface Wanted<Filters, Sort> {
  filters: Filters;
  sort: Sort | null;
  /** The text in the search field. */
  text: string | null;
}
interface Asked<Filters, Sort> extends Wanted<Filters, Sort> {
  /** The query of the list that was requested. */
  query: object;
  /**
   * What `timesBegun` returned for this list. If it returns another number, another
   * listing has replaced the list in the store.
   */
  begun: number;
  firstPage: 'coming' | 'there' | 'failed';
  /** Whether the next page couldn't be loaded. */
  nextFailed?: boolean;
}

interface ListingOptions<Filters, Sort> {
  /**
   * The filters from the route's params. They replace the present filters
   * whenever the route is opened with new params.
   */
  opened?: { filters: Filters; sort?: Sort | null; text: string | null };
  /** Stored if the store has no order. */
  defaultSort?: Sort;
  /** Called after each page that was loaded. */
  onFound?: () => void;
}

const unordered = () => null;

/**
 * Loads a list page by page, and searches again when its filters or its order change. All listings of a kind share
 * one place in the store. So each reacts only while it is in view, and restores its filters and its list when the
 * user returns to it. A page with several lists passes another `query` when it switches to another list.
 */
export function useListing<Filters, Sort, Item>(
  query: FilteredList<Filters, { items: Item[]; total: number }> &
    Partial<Pick<ListQuery<Filters, Sort, never>, 'sort' | 'saveSort' | 'reset'>>,
  { opened, defaultSort, onFound }: ListingOptions<Filters, Sort> = {},
) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const list = useRef<ListRef<Item>>(null);
  const { isInFocus, checkFocus } = useListingFocus();
  const filters = useAppSelector(query.filters);
  const sortOf = query.sort ?? unordered;
  const sort = useAppSelector(sortOf);
  const found = useAppSelector(query.found);
  const loading = useIsLoading(query.request);
  const text = useAppSelector(({ searches }) => searches.searchText);

  const left = useRef(false);
  const wanted = useRef<Wanted<Filters, Sort>>(null);
  const [lastAsked, setAsked] = useState<Asked<Filters, Sort> | null>(null);
  const asked = lastAsked?.query === query ? lastAsked : null;
  /** Whether the list in the store still belongs to this listing. */
  const isOwn = () => asked?.begun === timesBegun(query.request);

  const inStore = (): Wanted<Filters, Sort> => {
    const state = store.getState();
    return { filters: query.filters(state), sort: sortOf(state), text: state.searches.searchText };
  };
  const put = (next: Wanted<Filters, Sort>) => {
    const now = inStore();
    if (now.filters !== next.filters) dispatch(query.saveFilters(next.filters));
    if (query.saveSort && now.sort !== next.sort) dispatch(query.saveSort(next.sort));
    if (now.text !== next.text) dispatch(saveSearchText(next.text));
    wanted.current = next;
  };

  const showFirst = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  const find = async (page?: number) => {
    const answer: Promise<Outcome> = dispatch(query.find(page));
    const begun = timesBegun(query.request);
    if (page === 1) setAsked({ ...inStore(), query, begun, firstPage: 'coming' });
    const last = await answer;
    const failed = isFailure(last);
    const came = page === 1 ? ({ firstPage: failed ? 'failed' : 'there' } as const) : { nextFailed: failed };
    setAsked((now) => {
      if (now?.begun !== begun) return now;
      // The session has ended meanwhile, and the list has to be requested again.
      return last === DROPPED ? null : { ...now, ...came };
    });
    if (last !== DROPPED && !failed && !left.current) onFound?.();
  };
  const search = () => {
    if (query.reset && !isOwn()) dispatch(query.reset());
    showFirst();
    return find(1);
  };

  const open = useEffectEvent((next: NonNullable<typeof opened>) => {
    // A new listing ignores the order in the store, which belongs to another listing.
    const before = wanted.current ? inStore().sort : null;
    put({ ...next, sort: next.sort ?? before });
  });
  useEffect(() => {
    if (opened) open(opened);
  }, [opened]);

  const follow = useEffectEvent((returned: boolean) => {
    // While this page is being left, the filters in the store already belong to the next page.
    if (!checkFocus()) return;
    if (returned && wanted.current) put(wanted.current);
    if (query.saveSort && defaultSort && !inStore().sort) dispatch(query.saveSort(defaultSort));
    const now = inStore();
    wanted.current = now;
    const isThere = asked?.firstPage === 'coming' || query.found(store.getState())?.items !== undefined;
    if (asked?.filters !== now.filters || asked.sort !== now.sort || !isOwn() || !isThere) void search();
  });
  const wasCovered = useRef(false);
  const isAsked = asked !== null;
  useEffect(() => {
    if (isInFocus) follow(wasCovered.current);
    wasCovered.current = !isInFocus;
  }, [isInFocus, query, filters, sort, text, isAsked]);

  // A covered page can't scroll. If the list was searched again under the filter screen, it
  // scrolls to its start when the user returns.
  const isInView = useInView();
  const covered = useRef<number>(undefined);
  const turn = useEffectEvent((isSeen: boolean) => {
    if (!isSeen) covered.current = asked?.begun;
    else if (covered.current !== asked?.begun) showFirst();
  });
  useEffect(() => turn(isInView), [isInView]);

  const leave = useEffectEvent(() => {
    left.current = true;
    if (!isOwn()) return;
    if (query.saveSort) dispatch(query.saveSort(null));
    if (query.reset) dispatch(query.reset());
  });
  useEffect(() => () => leave(), []);

  const more = () => {
    if (loading) return undefined;
    const total = query.total?.(store.getState()) ?? found?.total ?? 0;
    return (found?.items?.length ?? 0) < total ? find() : undefined;
  };
  return {
    list,
    items: isOwn() ? found?.items : undefined,
    loading,
    firstPage: asked?.firstPage ?? 'coming',
    filters: asked?.filters,
    search,
    more,
    retryMore: asked?.nextFailed ? more : undefined,
  };
}
