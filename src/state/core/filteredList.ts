import type { Action, ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { pageAfter, withAnswer } from './paging';

interface Found {
  items: { id: number | string }[];
}
interface Step<Fields> {
  match: (action: Action) => action is Action & Fields;
}
interface Steps<Name extends string, Filters, Sort> {
  get: { done: Step<{ payload: Record<Name, Found> & { append: boolean } }> };
  reset: Step<object>;
  saveFilters: Step<{ payload: Filters }>;
  saveSort: Step<{ payload: Sort | null }>;
}
interface ListState<Filters, Sort> {
  /** The number of the last loaded page. */
  page: number;
  buyFilters: Filters;
  buySort: Sort | null;
}

/**
 * The cases of a slice for a list with filters and an order. `name` is the field of the list, both in the state and in
 * the payload of `get.done`:
 *
 *     cases: filteredList('users', { ...f, get: f.getUsers, reset: f.resetUsers }),
 */
export const filteredList =
  <Name extends string, Filters, Sort>(name: Name, steps: Steps<Name, Filters, Sort>) =>
  <State extends ListState<Filters, Sort> & Record<Name, Partial<Found>>>(
    builder: ActionReducerMapBuilder<State>,
  ): void => {
    // Immer's type for a draft of a generic state accepts no values.
    const on = builder as unknown as ActionReducerMapBuilder<
      ListState<unknown, unknown> & Record<string, unknown>
    >;
    on.addMatcher(steps.get.done.match, (state, { payload }) => {
      state[name] = withAnswer(state[name] as Partial<Found>, payload[name], payload.append);
      state.page = pageAfter(state.page, payload.append);
    });
    on.addMatcher(steps.reset.match, (state) => {
      Object.assign(state, { [name]: {}, page: 1 });
    });
    on.addMatcher(steps.saveFilters.match, (state, { payload }) => {
      state.buyFilters = payload;
    });
    on.addMatcher(steps.saveSort.match, (state, { payload }) => {
      Object.assign(state, { buySort: payload, page: 1 });
    });
  };
