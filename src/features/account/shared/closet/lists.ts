/*
 * Describes to a listing how each tab of a closet is loaded, read and counted. Each entry is a
 * function that takes a user id and returns the request key, selectors on the store and a `find`
 * that dispatches the request for a page. The four tabs share two places per user in the store,
 * one for products and one for people.
 */
import type { Id } from '~/base/address';
import { closetProductsQuery, type ProductFilterState } from '~/base/filters';
import type { ClosetTab } from '~/base/labels/closets';
import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord, ProductSearch } from '~/base/records/product';
import type { FilteredList } from '~/blocks/listing/queries';
import type { Request } from '~/state/core/request';
import type { AppState } from '~/state/store';
import * as users from '~/state/users/creators';

/**
 * Used for the favourites and the people. The query for the products isn't given it.
 */
const PAGE = 30;

type Products = Pick<ProductSearch, 'items' | 'total'> & Partial<Pick<ProductSearch, 'facets'>>;
type People = { items: ClosetRecord[]; total: number };
type ListOf<Found> = (userId: Id) => FilteredList<ProductFilterState, Found>;

const entryOf = ({ user }: AppState, userId: Id) => user.selectedCloset[userId];

const shared = { filters: ({ user }: AppState) => user.buyFilters, saveFilters: users.saveFilters };
/**
 * The products and the favourites have the same key and the same place in the store, so for each
 * user only one of the two lists is held at a time. `peoplePlace` does the same for followers and
 * following.
 */
const productPlace = (userId: Id) => ({
  ...shared,
  request: users.productsKey(userId),
  found: (state: AppState) => entryOf(state, userId)?.products,
});
const peoplePlace = (userId: Id) => ({
  ...shared,
  request: users.peopleKey(userId),
  found: (state: AppState) => entryOf(state, userId)?.users,
});

export const productsOfCloset: ListOf<Products> = (userId) => ({
  ...productPlace(userId),
  find: (page) => (dispatch, getState) => {
    const state = getState();
    // Without a page this continues after the last one held: 3 if page 2 is there, 1 if nothing
    // is.
    const next = page ?? (entryOf(state, userId)?.products?.page ?? 0) + 1;
    const query = closetProductsQuery(userId, state.user.buyFilters, next);
    return dispatch(users.getProductsOfUser(userId, query, next !== 1));
  },
});

const favouritesOf: ListOf<Products> = (userId) => ({
  ...productPlace(userId),
  total: (state) => entryOf(state, userId)?.publicInfo?.total_favourites,
  find: (page) => (dispatch, getState) => {
    // This request takes an offset and not a page number: with 60 items held, the next one starts
    // at 60. Page 1 starts at 0 again, whatever is held.
    const held = page === 1 ? 0 : (entryOf(getState(), userId)?.products?.items?.length ?? 0);
    return dispatch(users.getProductsFavourite(userId, held, PAGE, page !== 1));
  },
});

const peopleOf =
  (
    get: (...page: Parameters<typeof users.getUserFollowers>) => Request,
    total: (state: AppState, userId: Id) => number | undefined,
  ): ListOf<People> =>
  (userId) => ({
    ...peoplePlace(userId),
    total: (state) => total(state, userId),
    find: (page) => (dispatch, getState) => {
      const next = page ?? (entryOf(getState(), userId)?.users?.pageUser ?? 0) + 1;
      return dispatch(get(userId, next, PAGE, next !== 1));
    },
  });

/** Tells `useListing` how to load the list of each tab of a closet. */
export const closetLists: Record<
  ClosetTab,
  ListOf<{ items: (ProductRecord | ClosetRecord)[]; total: number }>
> = {
  products: productsOfCloset,
  favourites: favouritesOf,
  followers: peopleOf(users.getUserFollowers, (state, id) => entryOf(state, id)?.publicInfo?.total_followers),
  following: peopleOf(users.getUserFollowing, (state, id) => entryOf(state, id)?.closet?.following_total),
};
