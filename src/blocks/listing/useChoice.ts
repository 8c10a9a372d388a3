import { useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { saveSearchText } from '~/state/searches/creators';
import type { AppState } from '~/state/store';
import type { FilteredList } from './queries';

interface Held<Filters, Facets> {
  filters: Filters;
  /** What was touched last, until the list has answered. */
  changed: unknown;
  /** The counts that the options come from. */
  facets: Facets | undefined;
}
interface Rules<Filters, Facets, Choice> {
  opened: (stored: Filters, facets: Facets | undefined) => Choice;
  answered: (choice: Choice, facets: Facets) => Choice;
  /** What is stored when everything is taken back. */
  cleared: Filters;
}

/**
 * What was to choose from when filters were left as they are. The server's counts take them into account: by these
 * alone a second brand or size could no longer be found.
 */
const left = new WeakMap<object, unknown>();

/** What a filter screen holds. Each change is stored at once; the list below then searches again and tells what is left. */
export function useChoice<Filters extends object, Facets, Choice extends Held<Filters, Facets>>(
  query: Pick<FilteredList<Filters, { facets?: Facets }>, 'filters' | 'found' | 'isLoading' | 'saveFilters'>,
  { opened, answered, cleared }: Rules<Filters, Facets, Choice>,
) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const facets = useAppSelector((state) => query.found(state)?.facets);
  const loading = useAppSelector(query.isLoading);
  const [choice, setChoice] = useState(() => {
    const stored = query.filters(store.getState());
    const before = left.get(stored) as Choice | undefined;
    if (!before) return opened(stored, facets);
    // Newer counts are those of a later page, unless an answer was still to come.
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
        // Filters of their own: those of another list may be cleared too.
        const none = { ...cleared };
        put(opened(none, facets), none);
        dispatch(saveSearchText(null));
      },
      onApply: () => navigation.goBack(),
    },
  };
}
