import { address, query } from '../../base/address';
import type { ClosetRecord } from '../../base/records/catalogue';
import type { ProductRecord } from '../../base/records/product';
import { ApiClient } from '../core/client';
import { mine } from '../core/mine';
import { getHeaders, getUser } from '../core/session';
import type { Id, SocialTotals } from './families';

/** Accepted, without a body that matters. */
type Done = unknown;
type Closets = { items: ClosetRecord[]; totals: SocialTotals };

const closets = (path: string, page: number, pageSize: number, promotion: boolean) =>
  ApiClient.get<Closets>(path + query({ page, pageSize, promotion: promotion ? 1 : null }), getHeaders());

/** What the signed-in user follows, likes and sells. */
export const profileService = {
  getFollowed: (page: number, pageSize: number, promotion = false) =>
    closets(address`/followings/${getUser()}`, page, pageSize, promotion),
  getFollowers: (page: number, pageSize: number, promotion = false) =>
    closets(address`/followers/${getUser()}`, page, pageSize, promotion),
  getAllFollowed: () => ApiClient.get<Id[]>(address`/followings/${getUser()}/list`, getHeaders()),
  followUser: (userId: number) => ApiClient.post<Done>(address`/follows/${userId}`, {}, getHeaders()),
  unfollowUser: (userId: number) => ApiClient.delete<Done>(address`/follows/${userId}`, getHeaders()),

  getProductsFavourite: (offset: number, pageSize: number) =>
    mine.get<ProductRecord[]>(`/favourite${query({ offset, pageSize })}`),
  getFavouriteProductIds: () => mine.get<Id[]>('/favourite/list'),
  addToFavourites: (productId: number) => mine.post<Done>(address`/favourites/${productId}/products`),
  removeFromFavourites: (productId: number) => mine.delete<Done>(address`/favourites/${productId}/product`),
};
