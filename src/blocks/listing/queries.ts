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
import type { ListKey } from '~/state/core/request';
import * as favorites from '~/state/favorites/creators';
import * as product from '~/state/product/creators';
import type { AppState, AppThunk } from '~/state/store';
import * as users from '~/state/users/creators';

/** Tells `useListing` where the store keeps a list with its filters, and how to load its pages. */
export interface FilteredList<Filters, Found> {
  /** The request for its pages, or the name of the list if several requests load it. */
  request: ListKey;
  filters: (state: AppState) => Filters;
  found: (state: AppState) => Partial<Found> | undefined;
  /** The number of all items, if `found` doesn't have it. */
  total?: (state: AppState) => number | undefined;
  saveFilters: (filters: Filters) => Action;
  /** Requests a page. Page 1 replaces the list. Without a number the next page is added to the list. */
  find: (page?: number) => AppThunk<Promise<Outcome>>;
}

/** A list that also has an order, and that is removed from the store when its page closes. */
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

/** The list of all products and the list of the user's favourites work alike, in a slice each. */
const productsIn = (slice: 'product' | 'favorites', { get, ...creators }: Creators): ProductListQuery => ({
  ...creators,
  request: get,
  filters: (state) => state[slice].buyFilters,
  sort: (state) => state[slice].buySort,
  found: (state) => state[slice].products,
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
  saveFilters: users.saveFilters,
  saveSort: users.saveSort,
  reset: users.resetUsers,
  find: (page) => (dispatch, getState) => {
    const { user: state } = getState();
    const query = closetQuery(state.buyFilters, { page: page ?? state.page + 1, sort: state.buySort });
    return dispatch(users.getUsers(query, page !== 1));
  },
};
