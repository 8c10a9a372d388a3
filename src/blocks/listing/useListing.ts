import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { DROPPED, isFailure, type Outcome } from '~/state/core/ask';
import { timesBegun } from '~/state/core/request';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { saveSearchText } from '~/state/searches/creators';
import type { AppState } from '~/state/store';
import type { ListRef } from '~/ui/list/List';
import type { FilteredList, ListQuery } from './queries';
import { useInForce } from './useInForce';

interface Wanted<Filters, Sort> {
  filters: Filters;
  sort: Sort | null;
  /** In the search field. */
  text: string | null;
}
interface Asked<Filters, Sort> extends Wanted<Filters, Sort> {
  /** Of which list. */
  query: object;
  /** The number of the list: another listing may have begun a new one since. */
  begun: number;
  firstPage: 'coming' | 'there' | 'failed';
  /** The page after those that are there did not come. */
  nextFailed?: boolean;
}

export interface ListingOptions<Filters, Sort> {
  /** What the route was opened with: each time it is opened anew this takes the place of the filters. */
  opened?: { filters: Filters; sort?: Sort | null; text: string | null };
  /** Is stored where no order is. */
  defaultSort?: Sort;
  /** After each page that came. */
  onFound?: () => void;
}

const unordered = () => null;

/**
 * Keeps a list in step with its filters and its order, page after page. All listings of a kind share one place in the
 * store: each reacts only while it is in view, and puts back what it showed when it returns. A page with several lists
 * hands over another query when it turns to another one.
 */
export function useListing<Filters, Sort, Item>(
  query: FilteredList<Filters, { items: Item[]; total: number }> &
    Partial<Pick<ListQuery<Filters, Sort, never>, 'sort' | 'saveSort' | 'reset'>>,
  { opened, defaultSort, onFound }: ListingOptions<Filters, Sort> = {},
) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const list = useRef<ListRef<Item>>(null);
  const { inForce, isInForce } = useInForce();
  const filters = useAppSelector(query.filters);
  const sortOf = query.sort ?? unordered;
  const sort = useAppSelector(sortOf);
  const found = useAppSelector(query.found);
  const loading = useAppSelector(query.isLoading);
  const text = useAppSelector(({ searches }) => searches.searchText);

  const left = useRef(false);
  const wanted = useRef<Wanted<Filters, Sort>>(null);
  const [lastAsked, setAsked] = useState<Asked<Filters, Sort> | null>(null);
  const asked = lastAsked?.query === query ? lastAsked : null;
  /** No other listing has taken the place since. */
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
    if (last === DROPPED) return;
    const failed = isFailure(last);
    const came = page === 1 ? ({ firstPage: failed ? 'failed' : 'there' } as const) : { nextFailed: failed };
    setAsked((now) => (now?.begun === begun ? { ...now, ...came } : now));
    if (!failed && !left.current) onFound?.();
  };
  const search = () => {
    if (query.reset && !isOwn()) dispatch(query.reset());
    showFirst();
    return find(1);
  };

  const open = useEffectEvent((next: NonNullable<typeof opened>) => {
    // An order that another listing left is none of its own.
    const before = wanted.current ? inStore().sort : null;
    put({ ...next, sort: next.sort ?? before });
  });
  useEffect(() => {
    if (opened) open(opened);
  }, [opened]);

  const follow = useEffectEvent((returned: boolean) => {
    // On its way out it leaves the filters to the next page.
    if (!isInForce()) return;
    if (returned && wanted.current) put(wanted.current);
    if (query.saveSort && defaultSort && !inStore().sort) dispatch(query.saveSort(defaultSort));
    const now = inStore();
    wanted.current = now;
    const isThere = asked?.firstPage === 'coming' || query.found(store.getState())?.items !== undefined;
    if (asked?.filters !== now.filters || asked.sort !== now.sort || !isOwn() || !isThere) void search();
  });
  const wasCovered = useRef(false);
  useEffect(() => {
    if (inForce) follow(wasCovered.current);
    wasCovered.current = !inForce;
  }, [inForce, query, filters, sort, text]);

  // A page that is covered can't scroll: what was found under the filter screen is seen from its start afterwards.
  const isFocused = useIsFocused();
  const covered = useRef<number>(undefined);
  const turn = useEffectEvent((isSeen: boolean) => {
    if (!isSeen) covered.current = asked?.begun;
    else if (covered.current !== asked?.begun) showFirst();
  });
  useEffect(() => turn(isFocused), [isFocused]);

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
