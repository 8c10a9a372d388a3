/*
 * Declares the actions for the search for closets, the single closet, the cart and the user's own
 * account. The creators dispatch them, and the reducers pick them up by family, such as
 * `getUserInfo.done`. Some data sits under `payload` and some directly on the action, so a reducer
 * has to follow the type given here. The strings don't share one prefix or ending; match on the
 * family and not on a pattern.
 */
import type { Id } from '~/base/address';
import type { ClosetFilterState, ClosetSortCode, ProductFilterState } from '~/base/filters';
import type { PublicStatsRecord, TaxAgencyRecord, UserRecord } from '~/base/records/account';
import type { ClosetRecord, ClosetSearch, ReviewRecord } from '~/base/records/catalogue';
import type { ProductRecord, ProductSearch } from '~/base/records/product';
import type { CarrierRecord } from '~/base/records/shipping';
import type { TicketRecord } from '~/base/records/support';
import { action, family } from '../core/family';

/**
 * `userId` comes from the caller's argument and not from the response; the reducer needs it to
 * find the closet's entry.
 */
type About<Data> = { payload: { data: Data; userId: Id } };
/**
 * `append` repeats the caller's argument, so that the reducer knows whether to add the items or
 * start the list anew.
 */
type Page<Data> = { payload: { data: Data; userId: Id; append: boolean } };

type WholeCart = { payload: { cart: ProductRecord[] } };

// The search for closets.
export const getUsers = family<{ payload: { users: ClosetSearch; append: boolean } }>()(
  'USERS::GET_USERS_REQUESTED',
  'USERS::GET_USERS_SUCCESSFULL',
  'USERS::GET_USERS_ERRORED',
);
export const resetUsers = action()('USERS::RESET_USERS');
/** The filters of the search for closets, or of the products of one closet. */
export type BuyFilters = ClosetFilterState & ProductFilterState;
/**
 * `closetCases.ts` hands this whole module to `filteredList` with `...f`, so look there too before
 * renaming an export.
 */
export const saveFilters = action<{ payload: BuyFilters }>()('USERS::SAVE_FILTERS');
export const saveSort = action<{ payload: ClosetSortCode | null }>()('USERS::SAVE_SORT');

// One closet.
export const getUserId = family<{ payload: { data: { id: number } } }>()(
  'USERS::GET_USER_ID_REQUESTED',
  'USERS::GET_USER_ID_SUCCESSFULL',
  'USERS::GET_USER_ID_ERRORED',
);
export const getUserInfo = family<About<UserRecord>>()(
  'USERS::GET_USER_INFO_REQUESTED',
  'USERS::GET_USER_INFO_SUCCESSFULL',
  'USERS::GET_USER_INFO_ERRORED',
);
export const getUserPublicInfo = family<About<PublicStatsRecord>>()(
  'USERS::GET_USER_PUBLIC_INFO_REQUESTED',
  'USERS::GET_USER_PUBLIC_INFO_SUCCESSFULL',
  'USERS::GET_USER_PUBLIC_INFO_ERRORED',
);
export const getProductsOfUser = family<Page<ProductSearch>>()(
  'USERS::GET_PRODUCTS_OF_USER_REQUESTED',
  'USERS::GET_PRODUCTS_OF_USER_SUCCESSFULL',
  'USERS::GET_PRODUCTS_OF_USER_ERRORED',
);
/**
 * Fills the same list as `getProductsOfUser`, but with a bare array; the reducer therefore sets
 * only `items` and keeps the other fields.
 */
export const getUserFavouriteProducts = family<Page<ProductRecord[]>>()(
  'USERS::GET_USER_FAVOURITE_PRODUCTS_REQUESTED',
  'USERS::GET_USER_FAVOURITE_PRODUCTS_SUCCESSFULL',
  'USERS::GET_USER_FAVOURITE_PRODUCTS_ERRORED',
);
export const getUserFollowers = family<Page<{ items: ClosetRecord[] }>>()(
  'USERS::GET_USER_FOLLOWERS_REQUESTED',
  'USERS::GET_USER_FOLLOWERS_SUCCESSFULL',
  'USERS::GET_USER_FOLLOWERS_ERRORED',
);
/**
 * Shares one list in the closet's entry with `getUserFollowers`. Both creators name it with
 * `peopleKey`, so they must keep using the same key.
 */
export const getUserFollowing = family<Page<{ items: ClosetRecord[] }>>()(
  'USERS::GET_USER_FOLLOWING_REQUESTED',
  'USERS::GET_USER_FOLLOWING_SUCCESSFULL',
  'USERS::GET_USER_FOLLOWING_ERRORED',
);
/**
 * There is no `append` here, because the reducer adds every answer to the reviews it has.
 */
export const getUserReceivedReviews = family<About<ReviewRecord[]>>()(
  'USERS::GET_USER_RECIEVED_REVIEWS_REQUESTED',
  'USERS::GET_USER_RECIEVED_REVIEWS_SUCCESSFULL',
  // The only type of this group without "USER"
  'USERS::GET_RECIEVED_REVIEWS_ERRORED',
);

/** Removes everything that was loaded of a closet, not only its products. */
export const resetProductsOfUser = action<{ payload: { userId: Id } }>()('USERS::RESET_PRODUCTS_OF_USER');
export const saveReviews = action<About<ReviewRecord[]>>()('USERS::SAVE_REVIEWS');
export const saveFollowers = action<{ payload: { userId: Id; followers: number } }>()(
  'USERS::SAVE_FOLLOWERS',
);

// The cart, and what has to be known before a purchase.
export const getUserCart = family<WholeCart>()(
  'USERS::GET_USER_CART_REQUESTED',
  'USERS::GET_USER_CART_SUCCESSFULL',
  'USERS::GET_USER_CART_ERRORED',
);
/**
 * Two creators share this family. `asyncAddProductCart` leaves `productId` out, hence the `?`.
 */
export const addProductCart = family<{ productId?: number }>()(
  'USERS::ADD_PRODUCT_CART_REQUESTED',
  'USERS::ADD_PRODUCT_CART_SUCCESSFULL',
  'USERS::ADD_PRODUCT_CART_ERRORED',
);
/**
 * The cart isn't always the one from the response. If request 1 to delete product 7 is answered
 * after request 2, the payload is the cart in the store without 7: [7, 9] becomes [9].
 */
export const deleteProductCart = family<WholeCart>()(
  'USERS::DELETE_PRODUCT_CART_REQUESTED',
  'USERS::DELETE_PRODUCT_CART_SUCCESSFULL',
  'USERS::DELETE_PRODUCT_CART_ERRORED',
);
export const cleanShoppingCart = family<WholeCart>()(
  'USERS::CLEAN_SHOPPING_CART_REQUESTED',
  'USERS::CLEAN_SHOPPING_CART_SUCCESSFULL',
  'USERS::CLEAN_SHOPPING_CART_ERRORED',
);
/** The carriers by the seller's id. */
export const getMultiCarriers = family<{ sellersCarriers: Record<string, CarrierRecord[]> }>()(
  'GET_MULTI_CARRIERS_REQUESTED',
  'GET_MULTI_CARRIERS_SUCCESSFULL',
  'GET_MULTI_CARRIERS_ERRORED',
);
/**
 * Carries no data: success or failure alone is the answer.
 */
export const checkUserBlocked = family()(
  'CHECK_USER_BLOCKED_REQUESTED',
  'CHECK_USER_BLOCKED_SUCCESSFULL',
  'CHECK_USER_BLOCKED_ERRORED',
);

// The user's own account.
export const getTickets = family<{ payload: { requests: TicketRecord[] } }>()(
  'GET_TICKETS_REQUESTED',
  'GET_TICKETS_SUCCESSFUL',
  'GET_TICKETS_ERRORED',
);
/**
 * Doesn't carry the new id. To find out whether an earlier try has worked, the creator compares it
 * with `person_id` in the user's stats.
 */
export const updatePersonId = family()(
  'UPDATE_PERSON_ID_REQUESTED',
  'UPDATE_PERSON_ID_SUCCESSFULL',
  'UPDATE_PERSON_ID_ERRORED',
);
export const getUserAfipInfo = family<{ afipInfo: TaxAgencyRecord }>()(
  'GET_USER_AFIP_INFO_REQUESTED',
  'GET_USER_AFIP_INFO_SUCCESSFULL',
  'GET_USER_AFIP_INFO_ERRORED',
);

/** How the page for the tax id has ended. The page of the sale that needs the tax id reads and resets this. */
export type TagCreation = 'allow-success' | 'allow-error' | '';
export const tagCreation = action<{ payload: { value: TagCreation } }>()('ALLOW_USER_TAG_CREATION');
