import { address, query } from '~/base/address';
import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { ApiClient } from '../core/client';
import { mine } from '../core/mine';
import { getHeaders, getUser } from '../core/session';
import type { Identified, SocialTotals } from './families';
import type { MassiveResults, NewValue } from './ownProductFamilies';

/** Accepted, without a body that matters. */
type Done = unknown;
export type Closets = { items: ClosetRecord[]; totals: SocialTotals };

const closets = (path: string, page: number, pageSize: number, promotion: boolean) =>
  ApiClient.get<Closets>(path + query({ page, pageSize, promotion: promotion ? 1 : null }), getHeaders());

/** Which of many products have a new price. */
export interface ChangedPrices {
  success: MassiveResults['successful'];
  failed?: unknown[];
}

/** What the signed-in user follows, likes and sells. */
export const profileService = {
  getFollowed: (page: number, pageSize: number, promotion = false) =>
    closets(address`/followings/${getUser()}`, page, pageSize, promotion),
  getFollowers: (page: number, pageSize: number, promotion = false) =>
    closets(address`/followers/${getUser()}`, page, pageSize, promotion),
  getAllFollowed: () => ApiClient.get<Identified[]>(address`/followings/${getUser()}/list`, getHeaders()),
  followUser: (userId: number) => ApiClient.post<Done>(address`/follows/${userId}`, {}, getHeaders()),
  unfollowUser: (userId: number) => ApiClient.delete<Done>(address`/follows/${userId}`, getHeaders()),

  getProductsFavourite: (offset: number, pageSize: number) =>
    mine.get<ProductRecord[]>(`/favourite${query({ offset, pageSize })}`),
  getFavouriteProductIds: () => mine.get<Identified[]>('/favourite/list'),
  addToFavourites: (productId: number) => mine.post<Done>(address`/favourites/${productId}/products`),
  removeFromFavourites: (productId: number) => mine.delete<Done>(address`/favourites/${productId}/product`),
  getMyOffers: (page: number, pageSize: number) =>
    ApiClient.get<ProductRecord[]>(`/offers/buyer${query({ page, pageSize })}`, getHeaders()),

  /** What narrows the list follows the page as it is: "&status[]=STATUS_LIVE". */
  getMyProducts: (page: number, pageSize: number, more: string) =>
    ApiClient.get<ProductRecord[]>(
      address`/products/${getUser()}/user` + query({ page, pageSize }) + more,
      getHeaders(),
    ),
  getMyOfferProducts: (page: number, pageSize: number) =>
    ApiClient.get<ProductRecord[]>(`/offers/seller${query({ page, pageSize })}`, getHeaders()),
  deleteProduct: (productId: number) => ApiClient.delete<Done>(address`/products/${productId}`, getHeaders()),
  pauseProduct: (productId: number, body: { status: 'STATUS_PAUSED' }) =>
    ApiClient.post<Done>(address`/products/${productId}/pauses`, body, getHeaders()),
  resumeProduct: (productId: number, body: { status: 'STATUS_LIVE' }) =>
    ApiClient.post<Done>(address`/products/${productId}/resumes`, body, getHeaders()),
  changePrice: (productId: number, body: NewValue) =>
    ApiClient.post<Done>(address`/products/${productId}/prices`, body, getHeaders()),
  changeStock: (productId: number, body: NewValue) =>
    ApiClient.post<Done>(address`/products/${productId}/stocks`, body, getHeaders()),
  republishProduct: (productId: number) =>
    ApiClient.post<ProductRecord>(address`/products/${productId}/republishes/${getUser()}`, {}, getHeaders()),
  /** Raises the prices by this percentage, or lowers them. */
  changeMassiveProductPrice: (products: number[], percentage: number) =>
    ApiClient.post<ChangedPrices>(
      `/products/massives/prices${query({ 'products[]': products, percentage })}`,
      undefined,
      getHeaders(),
    ),

  acceptOffer: (productId: number) =>
    ApiClient.patch<Done>(address`/offers/${productId}/product`, {}, getHeaders()),
  rejectOffer: (productId: number) =>
    ApiClient.delete<Done>(address`/offers/${productId}/product`, getHeaders()),
  counterOffer: (productId: number, body: NewValue) =>
    ApiClient.patch<Done>(address`/offers/${productId}/counter/product`, body, getHeaders()),
};
