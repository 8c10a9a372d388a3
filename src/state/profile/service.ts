import { address } from '../../base/address';
import { ApiClient } from '../core/client';
import { getAuthData } from '../core/session';
import type { Id } from './families';

export const profileService = {
  getAllFollowed: () => {
    const { user, headers } = getAuthData();
    return ApiClient.get<Id[]>(address`/followings/${user}/list`, headers);
  },
  getFavouriteProductIds: () => {
    const { user, headers } = getAuthData();
    return ApiClient.get<Id[]>(address`/users/${user}/favourite/list`, headers);
  },
};
