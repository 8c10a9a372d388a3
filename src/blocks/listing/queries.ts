import type { Action } from '@reduxjs/toolkit';
import {
  closetQuery,
  productQuery,
  type ClosetFilterState,
  type ClosetSortCode,
  type ProductFilterState,
  type ProductSortCode,
} from '~/base/filters';
import type { ClosetSearch } from '~/base/records/catalogue';
import type { ProductSearch } from '~/base/records/product';
import type { Outcome } from '~/state/core/ask';
import type { timesBegun } from '~/state/core/request';
import * as favorites from '~/state/favorites/creators';
import * as product from '~/state/product/creators';
import type { AppState, AppThunk } from '~/state/store';
import * as users from '~/state/users/creators';

/** A list that the store keeps: its filters, what it found, and how to ask for more. */
export interface FilteredList<Filters, Found> {
  /** The request of its pages, or the name of a list that several requests share. */
  request: Parameters<typeof timesBegun>[0];
  filters: (state: AppState) => Filters;
  found: (state: AppState) => Partial<Found> | undefined;
  /** How many there are, where what was found doesn't say it. */
  total?: (state: AppState) => number | undefined;
  isLoading: (state: AppState) => boolean;
  saveFilters: (filters: Filters) => Action;
  /** Asks for this page; the first one takes the place of the list. Without a number the next one is added. */
  find: (page?: number) => AppThunk<Promise<Outcome>>;
}

/** A search: it has an order too, and is gone when its page closes. */
export interface ListQuery<Filters, Sort, Found> extends FilteredList<Filters, Found> {
  found: (state: AppState) => Partial<Found>;
  sort: (state: AppState) => Sort | null;
  saveSort: (sort: Sort | null) => Action;
  reset: () => Action;
}
export type ProductListQuery = ListQuery<ProductFilterState, ProductSortCode, ProductSearch>;

type Creators = Pick<ProductListQuery, 'saveFilters' | 'saveSort' | 'reset'> & {
  get: typeof favorites.getFavorites | typeof product.getProducts;
};

/** Those of the user's favourites are searched in the same way as all. */
const productsIn = (slice: 'product' | 'favorites', { get, ...creators }: Creators): ProductListQuery => ({
  ...creators,
  request: get,
  filters: (state) => state[slice].buyFilters,
  sort: (state) => state[slice].buySort,
  found: (state) => state[slice].products,
  isLoading: (state) => state[slice].loading,
  find: (page) => (dispatch, getState) => {
    const { auth, [slice]: state } = getState();
    const asked = { page: page ?? state.page + 1, sort: state.buySort, user: auth.user };
    const query = productQuery(state.buyFilters, { ...asked, favourites: slice === 'favorites' });
    return dispatch(get(query, page !== 1));
  },
});

export const productListQuery = productsIn('product', {
  get: product.getProducts,
  saveFilters: product.saveFilters,
  saveSort: product.saveSort,
  reset: product.resetProducts,
});
export const favouritesListQuery = productsIn('favorites', {
  get: favorites.getFavorites,
  saveFilters: favorites.saveFilters,
  saveSort: favorites.saveSort,
  reset: favorites.resetFavorites,
});

export const closetListQuery: ListQuery<ClosetFilterState, ClosetSortCode, ClosetSearch> = {
  request: users.getUsers,
  filters: (state) => state.user.buyFilters,
  sort: (state) => state.user.buySort,
  found: (state) => state.user.users,
  isLoading: (state) => state.user.loadingUsers,
  saveFilters: users.saveFilters,
  saveSort: users.saveSort,
  reset: users.resetUsers,
  find: (page) => (dispatch, getState) => {
    const { user: state } = getState();
    const query = closetQuery(state.buyFilters, { page: page ?? state.page + 1, sort: state.buySort });
    return dispatch(users.getUsers(query, page !== 1));
  },
};
