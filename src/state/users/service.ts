import { address, query, type Id } from '~/base/address';
import type {
  PublicStatsRecord,
  TaxAgencyRecord,
  UserProfileRecord,
  UserRecord,
} from '~/base/records/account';
import type { ClosetRecord, ClosetSearch, ReviewRecord } from '~/base/records/catalogue';
import type { ProductRecord, ProductSearch } from '~/base/records/product';
import type { CarrierRecord } from '~/base/records/shipping';
import type { TicketRecord } from '~/base/records/support';
import type { UtmData } from '../auth/state';
import { ApiClient } from '../core/client';
import type { Attribution } from '../core/marketing/attribution';
import { mine } from '../core/mine';
import { getHeaders } from '../core/session';

/** Accepted, without a body that matters. */
type Done = unknown;
type Closets = { items: ClosetRecord[]; totals: { following: number; followers: number } };
type Pending = { total: number; items?: ProductRecord[] };

const publicStats = (id: Id) => ApiClient.get<PublicStatsRecord>(address`/users/${id}/stats/public`);

export const userService = {
  /** The listings hand over their query whole, "?" included. */
  getUsers: (search: string) => ApiClient.get<ClosetSearch>(`/users${search}`),
  getProductsOfUser: (search: string) => ApiClient.get<ProductSearch>(`/products${search}`),

  getUserInfo: (id: Id) => ApiClient.get<UserRecord>(address`/users/${id}`),
  getUserPublicInfo: publicStats,
  getUserPublicStats: publicStats,
  getUserId: (username: string) => ApiClient.get<{ id: number }>(address`/users/${username}/username`),
  getUserProducts: (id: Id, pageSize = 10, page = 1) =>
    ApiClient.get<ProductRecord[]>(address`/products/${id}/user` + query({ pageSize, page })),
  getProductsFavourite: (id: Id, offset: number, pageSize: number) =>
    ApiClient.get<ProductRecord[]>(address`/users/${id}/favourite` + query({ pageSize, offset })),
  getUserFollowers: (id: Id, page: number, pageSize: number) =>
    ApiClient.get<Closets>(address`/followers/${id}` + query({ page, pageSize })),
  getUserFollowing: (id: Id, page: number, pageSize: number) =>
    ApiClient.get<Closets>(address`/followings/${id}` + query({ page, pageSize })),
  getUserReceivedReviews: (id: Id, pageSize = 10, page = 1) =>
    ApiClient.get<ReviewRecord[]>(address`/users/${id}/reviews/received` + query({ page, pageSize })),
  /** Products on sale that lack tags or colour: how many, and with `getProducts` 1 which. */
  getPendingEditionProducts: (id: Id, getProducts: 0 | 1 = 0, pageSize = 10, page = 1) =>
    ApiClient.get<Pending>(
      address`/products/${id}/user/pending/edition` + query({ pageSize, page, getProducts }),
    ),

  getUserCart: () => mine.get<ProductRecord[]>('/shopping/cart'),
  addProductCart: (productId: Id, marketingData?: Attribution) =>
    mine.post<Done>(address`/shoppings/${productId}/carts`, { marketingData }),
  deleteProductCart: (productId: Id) => mine.delete<ProductRecord[]>(address`/shoppings/${productId}/cart`),
  /** Without a seller the whole cart. */
  cleanShoppingCart: (body: { toFavorites: boolean; seller?: number }) =>
    ApiClient.put<ProductRecord[]>('/user/shopping/cart/all', body, getHeaders()),
  /** By the seller's id. */
  getMultiCarriers: (sellers: number[]) =>
    ApiClient.get<Record<string, CarrierRecord[]>>(
      `/users/shipping/carriers${query({ 'user[]': sellers })}`,
      getHeaders(),
    ),
  /** Fails when this seller has blocked the user. */
  checkUserBlocked: (seller: Id) => ApiClient.get<Done>(address`/checks/${seller}/block`, getHeaders()),

  /** 200: the user has blocked this closet; 204: she has not. */
  getBlock: (closet: Id) => mine.get<Done>(address`/blocks/${closet}`),
  block: (closet: Id) => mine.post<Done>(address`/blocks/${closet}`),
  unblock: (closet: Id) => mine.post<Done>(address`/unblocks/${closet}`),

  getTickets: (id: Id) =>
    ApiClient.get<{ requests: TicketRecord[] }>(address`/users/${id}/tickets`, getHeaders()),
  updatePersonId: (identifier: string) => mine.patch<Done>('/person/identifier', { identifier }),
  /** The eleven digits of a tax id, without dashes. */
  getBillingInfo: (identifier: string) =>
    ApiClient.get<TaxAgencyRecord>(`/user/billing/info${query({ identifier })}`, getHeaders()),
  getProfiles: (id: Id) => ApiClient.get<UserProfileRecord[]>(address`/users/${id}/profiles`),
  createUserProfiles: (body: object) => ApiClient.post<Done>('/users/profiles', body, getHeaders()),
  sendAppReview: (body: object) => mine.post<object | null>('/apps/reviews', body),
  sendUtmData: (body: UtmData) => mine.post<Done>('/utms', body),
};
