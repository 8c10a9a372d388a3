import { address } from '../../base/address';
import { ApiClient } from '../core/client';
import { mine } from '../core/mine';
import { getHeaders, getUser } from '../core/session';
import type { Id } from './families';

export const profileService = {
  getAllFollowed: () => ApiClient.get<Id[]>(address`/followings/${getUser()}/list`, getHeaders()),
  getFavouriteProductIds: () => mine.get<Id[]>('/favourite/list'),
};
