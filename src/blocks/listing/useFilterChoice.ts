import { useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector, useIsLoading } from '~/state/hooks';
import { saveSearchText } from '~/state/searches/creators';
import type { AppState } from '~/state/store';
import type { FilteredList } from './queries';

interface Held<Filters, Facets> {
  filters: Filters;
  /** The field that the user changed last, or null when the response to that change has arrived. */
  changed: unknown;
  /** The server's counts, from which the options are computed. */
  facets: Facets | undefined;
}
interface Rules<Filters, Facets, Choice> {
  opened: (stored: Filters, facets: Facets | undefined) => Choice;
  answered: (choice: Choice, facets: Facets) => Choice;
  /** The filters to store after "Limpiar filtros". */
  cleared: Filters;
}

/**
 * The last state of a filter screen, by the filters in the store, for when the user opens it again. The options
 * can't be computed again from the server's counts: these include only products that match the filters, so the
 * user couldn't add a second brand or size.
 */
const left = new WeakMap<object, unknown>();

/**
 * The state of a filter screen. Each change is stored at once. Then the listing below searches again, and the
 * counts in the response say which options are left.
 */
export function useFilterChoice<Filters extends object, Facets, Choice extends Held<Filters, Facets>>(
  query: Pick<FilteredList<Filters, { facets?: Facets }>, 'request' | 'filters' | 'found' | 'saveFilters'>,
  { opened, answered, cleared }: Rules<Filters, Facets, Choice>,
) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const facets = useAppSelector((state) => query.found(state)?.facets);
  const loading = useIsLoading(query.request);
  const [choice, setChoice] = useState(() => {
    const stored = query.filters(store.getState());
    const before = left.get(stored) as Choice | undefined;
    if (!before) return opened(stored, facets);
    // If no response was awaited, new counts come from a further page of the same list and change nothing.
    return before.changed ? before : { ...before, facets };
  });
  if (facets && facets !== choice.facets) setChoice(answered(choice, facets));

  const latest = useRef(choice);
  useLayoutEffect(() => {
    latest.current = choice;
    const stored = query.filters(store.getState());
    if (left.has(stored)) left.set(stored, choice);
  });
  const put = useCallback(
    (next: Choice, filters: Filters) => {
      const changed = next.filters !== latest.current.filters;
      latest.current = next;
      setChoice(next);
      left.set(filters, next);
      if (changed) dispatch(query.saveFilters(filters));
    },
    [dispatch, query],
  );
  const change = useCallback(
    (rule: (choice: Choice) => Choice) => {
      const next = rule(latest.current);
      put(next, next.filters);
    },
    [put],
  );
  return {
    choice,
    change,
    page: {
      loading,
      onClear: () => {
        // A new object, because `left` must not mix up this list with another one whose filters are cleared too.
        const none = { ...cleared };
        put(opened(none, facets), none);
        dispatch(saveSearchText(null));
      },
      onApply: () => navigation.goBack(),
    },
  };
}
