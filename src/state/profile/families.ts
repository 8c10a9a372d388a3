import { action, family } from '../core/family';

export interface Id {
  id: number;
}

export const getAllFollowed = family<{ payload: Id[] }>()(
  'PROFILE::GET_ALL_FOLLOWED_REQUESTED',
  'PROFILE::GET_ALL_FOLLOWED_SUCCESSFULL',
  'PROFILE::GET_ALL_FOLLOWED_ERRORED',
);
export const getFavouriteProductIds = family<{ payload: Id[] }>()(
  'PROFILE::GET_FAVOURITE_PRODUCT_IDS_REQUESTED',
  'PROFILE::GET_FAVOURITE_PRODUCT_IDS_SUCCESSFULL',
  'PROFILE::GET_FAVOURITE_PRODUCT_IDS_ERRORED',
);
export const addToFavourites = family()(
  'PROFILE::ADD_TO_FAVOURITES_REQUESTED',
  'PROFILE::ADD_TO_FAVOURITES_SUCCESSFULL',
  'PROFILE::ADD_TO_FAVOURITES_ERRORED',
);
/** What was said is seen. */
export const cleanProfileStatus = action()('PROFILE::CLEAN_STATUS');
