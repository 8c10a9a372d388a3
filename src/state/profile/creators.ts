import type { Action } from '@reduxjs/toolkit';
import type { NotificationPreferences } from '~/base/records/account';
import type { ProductRecord } from '~/base/records/product';
import * as account from '../auth/accountFamilies';
import { authService } from '../auth/service';
import { EVENT_ADD_TO_FAVOURITES, sendMarketingEvent, type MarketingData } from '../core/marketing';
import { request, type Request } from '../core/request';
import type { AppThunk } from '../store';
import * as f from './families';
import { profileService } from './service';

/** Does nothing while the same request runs. */
const once =
  (requested: { type: string }, start: Request): AppThunk<Promise<Action> | undefined> =>
  (dispatch, getState) =>
    getState().profile.status === requested.type ? undefined : dispatch(start);

export const getFollowedUsers = (page: number, pageSize: number, promotion = false): Request =>
  request(f.getFollowed, {
    call: () => profileService.getFollowed(page, pageSize, promotion),
    expect: 200,
    done: ({ totals, items: [...users] }) => ({ payload: { totals, users, append: page !== 1 } }),
    dialog: true,
    list: { name: 'followed users', append: page !== 1 },
  });
export const getFollowerUsers = (page: number, pageSize: number, promotion = false): Request =>
  request(f.getFollowers, {
    call: () => profileService.getFollowers(page, pageSize, promotion),
    expect: 200,
    done: ({ totals, items: [...users] }) => ({ payload: { totals, users, append: page !== 1 } }),
    dialog: true,
    list: { name: 'followers', append: page !== 1 },
  });
export const getAllFollowedUsers = () =>
  once(
    f.getAllFollowed.requested,
    request(f.getAllFollowed, {
      call: profileService.getAllFollowed,
      expect: 200,
      done: ([...payload]) => ({ payload }),
      dialog: true,
    }),
  );
export const followUser = (userId: number): Request =>
  request(f.followUser, {
    call: () => profileService.followUser(userId),
    expect: 204,
    done: () => ({ payload: userId }),
    dialog: true,
  });
export const unfollowUser = (userId: number): Request =>
  request(f.unfollowUser, {
    call: () => profileService.unfollowUser(userId),
    expect: 204,
    done: () => ({ payload: userId }),
    dialog: true,
  });

export const getProductsFavourite = (offset: number, pageSize: number, append = false): Request =>
  request(f.getFavouriteProducts, {
    call: () => profileService.getProductsFavourite(offset, pageSize),
    expect: 200,
    done: ([...products]) => ({ payload: { products, append } }),
    dialog: true,
    list: { name: 'own favourites', append },
  });
export const getFavouriteProductIds = () =>
  once(
    f.getFavouriteProductIds.requested,
    request(f.getFavouriteProductIds, {
      call: profileService.getFavouriteProductIds,
      expect: 200,
      done: ([...payload]) => ({ payload }),
      dialog: true,
    }),
  );
export const addToFavourites = (
  productId: number,
  product: ProductRecord,
  auth: NonNullable<MarketingData['auth']>,
): Request =>
  request(f.addToFavourites, {
    call: () => profileService.addToFavourites(productId),
    expect: 204,
    done: () => ({ payload: { productId, product } }),
    dialog: true,
    after: () => sendMarketingEvent(EVENT_ADD_TO_FAVOURITES, { auth, product }),
  });
export const removeFromFavourites = (productId: number): Request =>
  request(f.removeFromFavourites, {
    call: () => profileService.removeFromFavourites(productId),
    expect: 204,
    done: () => ({ payload: productId }),
    dialog: true,
  });

export const getMyOffers = (page: number, pageSize: number, append: boolean): Request =>
  request(f.getMyOffers, {
    call: () => profileService.getMyOffers(page, pageSize),
    expect: 200,
    done: ([...offers]) => ({ payload: { offers, append } }),
    list: { name: 'offers made', append },
  });

/** One preference at a time. */
export const updateCommunicationPreference = (data: {
  communicationsPreferences: Partial<NotificationPreferences>;
}): Request =>
  request(account.updateCommunicationPreference, {
    call: () => authService.userInfo(data),
    expect: 200,
    done: () => ({ payload: { data } }),
  });

export const { cleanProfileStatus } = f;
