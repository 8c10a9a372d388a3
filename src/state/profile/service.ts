/*
 * Turns each thing a signed-in user can do with closets, favourites, offers and her own products
 * into one request. A method builds the path, adds paging or a body, and returns what `member`
 * gives, without touching the store. The user's id is read from the session when a method is
 * called, not when the module loads, so a change of user takes effect with the next call.
 */
import { address, query } from '~/base/address';
import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { member, own } from '../core/member';
import { getUser } from '../core/session';
import type { Identified, SocialTotals } from './families';
import type { MassiveResults, NewValue } from './ownProductFamilies';

/** The app doesn't need the body of the response. */
type Done = unknown;
/**
 * A page of either list brings the totals along, so loading followers also renews the number of
 * followed closets.
 */
export type Closets = { items: ClosetRecord[]; totals: SocialTotals };

/**
 * Shared by both lists, which differ only in their path. `promotion` is sent as 1 or null, not as
 * true or false.
 */
const closets = (path: string, page: number, pageSize: number, promotion: boolean) =>
  member.get<Closets>(path + query({ page, pageSize, promotion: promotion ? 1 : null }));

/** Which products have got a new price, and which have not. */
export interface ChangedPricesRecord {
  /**
   * The response says `success` where `MassiveResults` says `successful`, and `failed` may be
   * absent there. A caller has to rename the one and fill in the other.
   */
  success: MassiveResults['successful'];
  failed?: unknown[];
}

/** What the signed-in user follows, likes and sells. */
export const profileService = {
  getFollowed: (page: number, pageSize: number, promotion = false) =>
    closets(address`/followings/${getUser()}`, page, pageSize, promotion),
  getFollowers: (page: number, pageSize: number, promotion = false) =>
    closets(address`/followers/${getUser()}`, page, pageSize, promotion),
  // Has no paging: it returns the ids of all followed closets at once, while `getFollowed` returns
  // full records page by page.
  getAllFollowed: () => member.get<Identified[]>(address`/followings/${getUser()}/list`),
  followUser: (userId: number) => member.post<Done>(address`/follows/${userId}`, {}),
  unfollowUser: (userId: number) => member.delete<Done>(address`/follows/${userId}`),

  getFavouriteProductIds: () => member.get<Identified[]>(own`/favourite/list`),
  // The favourite paths don't share one pattern: this one ends in `products`, the removal in
  // `product`, and the list begins with `favourite`.
  addToFavourites: (productId: number) => member.post<Done>(own`/favourites/${productId}/products`, {}),
  removeFromFavourites: (productId: number) => member.delete<Done>(own`/favourites/${productId}/product`),
  getMyOffers: (page: number, pageSize: number) =>
    member.get<ProductRecord[]>(`/offers/buyer${query({ page, pageSize })}`),

  /** `more` is added to the query as it is: "&status[]=STATUS_LIVE". */
  getMyProducts: (page: number, pageSize: number, more: string) =>
    member.get<ProductRecord[]>(address`/products/${getUser()}/user` + query({ page, pageSize }) + more),
  getMyOfferProducts: (page: number, pageSize: number) =>
    member.get<ProductRecord[]>(`/offers/seller${query({ page, pageSize })}`),
  deleteProduct: (productId: number) => member.delete<Done>(address`/products/${productId}`),
  // The status in the body goes with the path, and the type admits no other value here.
  // `resumeProduct` is its counterpart.
  pauseProduct: (productId: number, body: { status: 'STATUS_PAUSED' }) =>
    member.post<Done>(address`/products/${productId}/pauses`, body),
  resumeProduct: (productId: number, body: { status: 'STATUS_LIVE' }) =>
    member.post<Done>(address`/products/${productId}/resumes`, body),
  // The value is the new price itself and not a difference: 5000 makes the product cost 5000.
  changePrice: (productId: number, body: NewValue) =>
    member.post<Done>(address`/products/${productId}/prices`, body),
  changeStock: (productId: number, body: NewValue) =>
    member.post<Done>(address`/products/${productId}/stocks`, body),
  // Unlike the other changes to a single product, this one needs its response, which is the new
  // listing.
  republishProduct: (productId: number) =>
    member.post<ProductRecord>(address`/products/${productId}/republishes/${getUser()}`, {}),
  /** A negative percentage lowers the prices. */
  changeMassiveProductPrice: (products: number[], percentage: number) =>
    member.post<ChangedPricesRecord>(
      `/products/massives/prices${query({ 'products[]': products, percentage })}`,
    ),

  // The three answers to an offer are addressed by the id of the product, not by that of the
  // offer.
  acceptOffer: (productId: number) => member.patch<Done>(address`/offers/${productId}/product`, {}),
  rejectOffer: (productId: number) => member.delete<Done>(address`/offers/${productId}/product`),
  counterOffer: (productId: number, body: NewValue) =>
    member.patch<Done>(address`/offers/${productId}/counter/product`, body),
};
