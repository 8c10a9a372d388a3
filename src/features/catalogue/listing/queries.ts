/*
 * Describes three searches that the store keeps, for products, favourites and closets, as objects
 * of one shape, so that code such as a list bar can work with them without knowing which slice
 * holds the data. Selectors read the filters, the order and the results, while the save and reset
 * functions only build actions that the caller has to dispatch. `find` makes a thunk that takes
 * the filters and the order from the store when it runs, so a change has to be saved before the
 * search is dispatched.
 */
import type { Action } from '@reduxjs/toolkit';
import {
  closetQuery,
  productQuery,
  type ClosetFilterState,
  type ClosetSortCode,
  type ProductFilterState,
  type ProductSortCode,
} from '../../../base/filters';
import type { ClosetSearch } from '../../../base/records/catalogue';
import type { ProductSearch } from '../../../base/records/product';
import type { Outcome } from '../../../state/core/request';
import * as favorites from '../../../state/favorites/creators';
import * as product from '../../../state/product/creators';
import type { AppState, AppThunk } from '../../../state/store';
import * as users from '../../../state/users/creators';

/** A search that the store keeps: its filters and order, what it found, and how to ask for more. */
export interface ListQuery<Filters, Sort, Found> {
  /** As the requests call its list. */
  list: string;
  filters: (state: AppState) => Filters;
  /**
   * Null means that no order has been chosen. The bar then shows its first option as selected.
   */
  sort: (state: AppState) => Sort | null;
  /**
   * Partial, so a reader has to allow for missing fields, such as a result that has no items yet.
   */
  found: (state: AppState) => Partial<Found>;
  isLoading: (state: AppState) => boolean;
  saveFilters: (filters: Filters) => Action;
  saveSort: (sort: Sort | null) => Action;
  reset: () => Action;
  /** Asks for this page; the first one takes the place of the list. Without a number the next one is added. */
  find: (page?: number) => AppThunk<Promise<Outcome>>;
}
export type ProductListQuery = ListQuery<ProductFilterState, ProductSortCode, ProductSearch>;

export const productListQuery: ProductListQuery = {
  list: 'products',
  filters: (state) => state.product.buyFilters,
  sort: (state) => state.product.buySort,
  found: (state) => state.product.products,
  isLoading: (state) => state.product.loading,
  saveFilters: product.saveFilters,
  saveSort: product.saveSort,
  reset: product.resetProducts,
  // With page 2 in the store, `find()` asks for page 3 and passes true, so the results are added.
  // `find(1)` passes false, so they replace the list.
  find: (page) => (dispatch, getState) => {
    const { auth, product: state } = getState();
    // The page is read when the thunk runs, so two calls made before the page in the store moves
    // on ask for the same one.
    const asked = { page: page ?? state.page + 1, sort: state.buySort, user: auth.user };
    return dispatch(product.getProducts(productQuery(state.buyFilters, asked), page !== 1));
  },
};

export const favouritesListQuery: ProductListQuery = {
  list: 'favorites',
  filters: (state) => state.favorites.buyFilters,
  sort: (state) => state.favorites.buySort,
  found: (state) => state.favorites.products,
  isLoading: (state) => state.favorites.loading,
  saveFilters: favorites.saveFilters,
  saveSort: favorites.saveSort,
  reset: favorites.resetFavorites,
  find: (page) => (dispatch, getState) => {
    const { auth, favorites: state } = getState();
    // Filters, order and page come from the slice of the favourites, not from that of the
    // products. The query differs only by the `favourites` flag.
    const asked = { page: page ?? state.page + 1, sort: state.buySort, user: auth.user, favourites: true };
    return dispatch(favorites.getFavorites(productQuery(state.buyFilters, asked), page !== 1));
  },
};

export const closetListQuery: ListQuery<ClosetFilterState, ClosetSortCode, ClosetSearch> = {
  list: 'closets',
  filters: (state) => state.user.buyFilters,
  sort: (state) => state.user.buySort,
  found: (state) => state.user.users,
  isLoading: (state) => state.user.loadingUsers,
  saveFilters: users.saveFilters,
  saveSort: users.saveSort,
  reset: users.resetUsers,
  find: (page) => (dispatch, getState) => {
    const { user: state } = getState();
    // Unlike the two product queries, this one passes no user.
    const query = closetQuery(state.buyFilters, { page: page ?? state.page + 1, sort: state.buySort });
    return dispatch(users.getUsers(query, page !== 1));
  },
};
