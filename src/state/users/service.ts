/*
 * Builds and sends the HTTP requests about closets, the cart, blocks, tickets and tax data, and
 * holds no state itself. Requests that go through `member` carry the signed-in user's token. The
 * tag `own` puts her own path in front: for user 1, product 5 is added at
 * /users/1/shoppings/5/carts. With `address` the ids in the path are those that the caller gives.
 * No method catches a failure, so that is left to the caller.
 */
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
import type { AttributionRecord } from '../core/marketing/attribution';
import { member, own } from '../core/member';

/** The app doesn't need the body of the response. */
type Done = unknown;
type Closets = { items: ClosetRecord[]; totals: { following: number; followers: number } };
type Pending = { total: number; items?: ProductRecord[] };

/**
 * One function under two names in the service, so both send the same request.
 */
const publicStats = (id: Id) => ApiClient.get<PublicStatsRecord>(address`/users/${id}/stats/public`);

export const userService = {
  /** `search` is the whole query, with its "?". */
  getUsers: (search: string) => ApiClient.get<ClosetSearch>(`/users${search}`),
  getProductsOfUser: (search: string) => ApiClient.get<ProductSearch>(`/products${search}`),

  getUserInfo: (id: Id) => ApiClient.get<UserRecord>(address`/users/${id}`),
  getUserPublicInfo: publicStats,
  getUserPublicStats: publicStats,
  // Other requests here take an id, so a caller who has only the username asks for the id first.
  getUserId: (username: string) => ApiClient.get<{ id: number }>(address`/users/${username}/username`),
  getUserProducts: (id: Id, pageSize = 10, page = 1) =>
    ApiClient.get<ProductRecord[]>(address`/products/${id}/user` + query({ pageSize, page })),
  // `offset` counts products, not pages: after a first page of 30, the next one starts at 30.
  getProductsFavourite: (id: Id, offset: number, pageSize: number) =>
    ApiClient.get<ProductRecord[]>(address`/users/${id}/favourite` + query({ pageSize, offset })),
  getUserFollowers: (id: Id, page: number, pageSize: number) =>
    ApiClient.get<Closets>(address`/followers/${id}` + query({ page, pageSize })),
  getUserFollowing: (id: Id, page: number, pageSize: number) =>
    ApiClient.get<Closets>(address`/followings/${id}` + query({ page, pageSize })),
  getUserReceivedReviews: (id: Id, pageSize = 10, page = 1) =>
    ApiClient.get<ReviewRecord[]>(address`/users/${id}/reviews/received` + query({ page, pageSize })),
  /** The number of products on sale without tags or colour. With `getProducts` 1 also the products themselves. */
  getPendingEditionProducts: (id: Id, getProducts: 0 | 1 = 0, pageSize = 10, page = 1) =>
    ApiClient.get<Pending>(
      address`/products/${id}/user/pending/edition` + query({ pageSize, page, getProducts }),
    ),

  getUserCart: () => member.get<ProductRecord[]>(own`/shopping/cart`),
  // The body waits for `attribution`. Without one, `marketingData` is undefined and JSON leaves it
  // out, so the body is {}. A rejected `attribution` isn't caught here, so the caller must turn it
  // into undefined if the product is to be added anyway.
  addProductCart: (productId: Id, attribution?: Promise<AttributionRecord | undefined>) =>
    member.post<Done>(
      own`/shoppings/${productId}/carts`,
      Promise.resolve(attribution).then((marketingData) => ({ marketingData })),
    ),
  // Answers with the products that are left, and the slice puts them in the place of the whole
  // cart.
  deleteProductCart: (productId: Id) => member.delete<ProductRecord[]>(own`/shoppings/${productId}/cart`),
  /** Without `seller` empties the whole cart. */
  cleanShoppingCart: (body: { toFavorites: boolean; seller?: number }) =>
    member.put<ProductRecord[]>('/user/shopping/cart/all', body),
  /** The response has the carriers by the seller's id. */
  getMultiCarriers: (sellers: number[]) =>
    member.get<Record<string, CarrierRecord[]>>(`/users/shipping/carriers${query({ 'user[]': sellers })}`),
  /** Fails if this seller has blocked the user. */
  checkUserBlocked: (seller: Id) => member.get<Done>(address`/checks/${seller}/block`),

  /** 200: the user has blocked this closet; 204: she has not. */
  getBlock: (closet: Id) => member.get<Done>(own`/blocks/${closet}`),
  // Blocking and unblocking are both POST requests with an empty body, to two different paths.
  block: (closet: Id) => member.post<Done>(own`/blocks/${closet}`, {}),
  unblock: (closet: Id) => member.post<Done>(own`/unblocks/${closet}`, {}),

  // Takes the id from the caller, unlike the paths built with `own`.
  getTickets: (id: Id) => member.get<{ requests: TicketRecord[] }>(address`/users/${id}/tickets`),
  updatePersonId: (identifier: string) => member.patch<Done>(own`/person/identifier`, { identifier }),
  /** `identifier` is a tax id without dashes: eleven digits. */
  getBillingInfo: (identifier: string) =>
    member.get<TaxAgencyRecord>(`/user/billing/info${query({ identifier })}`),
  getProfiles: (id: Id) => ApiClient.get<UserProfileRecord[]>(address`/users/${id}/profiles`),
  createUserProfiles: (body: object) => member.post<Done>('/users/profiles', body),
  sendAppReview: (body: object) => member.post<object | null>(own`/apps/reviews`, body),
  sendUtmData: (body: UtmData) => member.post<Done>(own`/utms`, body),
};
