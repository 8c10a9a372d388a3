/*
 * Defines the actions for followed users, followers, favourites and the user's offers. Each family
 * groups the three steps of one request, requested, successful and errored, and its type argument
 * describes what the successful action carries. The creators dispatch through these families, and
 * reducers match on their types.
 */
import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { action, family } from '../core/family';

/**
 * The least that a list of ids needs. Whatever else the entries hold isn't declared here.
 */
export interface Identified {
  id: number;
}
/**
 * Both counts come with each page of closets, whichever of the two lists was asked for.
 */
export interface SocialTotals {
  following: number;
  followers: number;
}
/**
 * With `append` true the users continue the list that is already loaded. With false they are its
 * first page.
 */
interface ClosetPage {
  totals: SocialTotals;
  users: ClosetRecord[];
  append: boolean;
}

/** `narrowed` is true if only closets with a promotion were loaded. */
export const getFollowed = family<{ payload: ClosetPage & { narrowed: boolean } }>()(
  'PROFILE::GET_FOLLOWED_REQUESTED',
  'PROFILE::GET_FOLLOWED_SUCCESSFULL',
  'PROFILE::GET_FOLLOWED_ERRORED',
);
export const getFollowers = family<{ payload: ClosetPage }>()(
  'PROFILE::GET_FOLLOWERS_REQUESTED',
  'PROFILE::GET_FOLLOWERS_SUCCESSFULL',
  'PROFILE::GET_FOLLOWERS_ERRORED',
);
/**
 * The whole list in one payload, so it has neither totals nor `append`.
 */
export const getAllFollowed = family<{ payload: Identified[] }>()(
  'PROFILE::GET_ALL_FOLLOWED_REQUESTED',
  'PROFILE::GET_ALL_FOLLOWED_SUCCESSFULL',
  'PROFILE::GET_ALL_FOLLOWED_ERRORED',
);
/** `payload` is the id of the followed user. */
export const followUser = family<{ payload: number }>()(
  'PROFILE::FOLLOW_USER_REQUESTED',
  'PROFILE::FOLLOW_USER_SUCCESSFULL',
  'PROFILE::FOLLOW_USER_ERRORED',
);
/**
 * `payload` is the id of the user who is no longer followed.
 */
export const unfollowUser = family<{ payload: number }>()(
  'PROFILE::UNFOLLOW_USER_REQUESTED',
  'PROFILE::UNFOLLOW_USER_SUCCESSFULL',
  'PROFILE::UNFOLLOW_USER_ERRORED',
);

/**
 * The entries are objects with an `id`, whereas adding or removing a favourite carries the bare
 * number. Code that combines them has to unwrap the ids first.
 */
export const getFavouriteProductIds = family<{ payload: Identified[] }>()(
  'PROFILE::GET_FAVOURITE_PRODUCT_IDS_REQUESTED',
  'PROFILE::GET_FAVOURITE_PRODUCT_IDS_SUCCESSFULL',
  'PROFILE::GET_FAVOURITE_PRODUCT_IDS_ERRORED',
);
/** `payload` is the product's id. */
export const addToFavourites = family<{ payload: number }>()(
  'PROFILE::ADD_TO_FAVOURITES_REQUESTED',
  'PROFILE::ADD_TO_FAVOURITES_SUCCESSFULL',
  'PROFILE::ADD_TO_FAVOURITES_ERRORED',
);
/**
 * `payload` is the product's id, as for adding.
 */
export const removeFromFavourites = family<{ payload: number }>()(
  'PROFILE::REMOVE_FROM_FAVOURITES_REQUESTED',
  'PROFILE::REMOVE_FROM_FAVOURITES_SUCCESSFULL',
  'PROFILE::REMOVE_FROM_FAVOURITES_ERRORED',
);

/** Products for which the user has made an offer. In each product hers is the first of the `offers`. */
export const getMyOffers = family<{ payload: { offers: ProductRecord[]; append: boolean } }>()(
  'PROFILE::GET_MY_OFFERS_REQUESTED',
  'PROFILE::GET_MY_OFFERS_SUCCESSFULL',
  'PROFILE::GET_MY_OFFERS_ERRORED',
);

/**
 * Carries no data: its type alone is the message.
 */
export const cleanProfileStatus = action()('PROFILE::CLEAN_STATUS');
