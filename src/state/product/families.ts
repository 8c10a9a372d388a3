import type { Id } from '~/base/address';
import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import type { PublicStatsRecord } from '~/base/records/account';
import type { ReviewRecord } from '~/base/records/catalogue';
import type { CommentRecord } from '~/base/records/comment';
import type { OfferRecord, ProductRecord, ProductSearch } from '~/base/records/product';
import type { Problem } from '../core/failure';
import { action, family } from '../core/family';

/** The cost of sending one product. */
export interface ShippingEstimate {
  value: number;
  carrier: { name: string };
}

/** What the products of a carousel have in common with the product on the page. */
export type Kinship = 'brand' | 'sub_category';

/** Data that is stored in one product. */
type Part<Data> = { payload: { data: Data; productId: Id } };

export const getProducts = family<{ payload: { products: ProductSearch; append: boolean } }>()(
  'PRODUCTS::GET_PRODUCTS_REQUESTED',
  'PRODUCTS::GET_PRODUCTS_SUCCESSFULL',
  'PRODUCTS::GET_PRODUCTS_ERRORED',
);
export const resetProducts = action()('PRODUCTS::RESET_PRODUCTS');
export const saveFilters = action<{ payload: ProductFilterState; from?: string | null }>()(
  'PRODUCTS::SAVE_FILTERS',
);
export const saveSort = action<{ payload: ProductSortCode | null }>()('PRODUCTS::SAVE_SORT');

export const getProductById = family<{ payload: ProductRecord }>()(
  'PRODUCTS::GET_PRODUCT_REQUESTED',
  'PRODUCTS::GET_PRODUCT_SUCCESSFULL',
  'PRODUCTS::GET_PRODUCT_ERRORED',
);
/** The product no longer exists. */
export const productGone = action<{ payload: { productId: Id } }>()('PRODUCTS::PRODUCT_GONE');
export const getUserPublicStats = family<{ payload: { data: PublicStatsRecord; productId: Id } }>()(
  'PRODUCTS::GET_USER_PUBLIC_STATS_REQUESTED',
  'PRODUCTS::GET_USER_PUBLIC_STATS_SUCCESSFULL',
  'PRODUCTS::GET_USER_PUBLIC_STATS_ERRORED',
);
export const getSellerReviews = family<Part<ReviewRecord[]>>()(
  'USERS::GET_USER_RECEIVED_REVIEWS_REQUESTED',
  'USERS::GET_USER_RECEIVED_REVIEWS_SUCCESSFULL',
  'USERS::GET_USER_RECEIVED_REVIEWS_ERRORED',
);
export const getProductsByUserId = family<Part<ProductRecord[]>>()(
  'PRODUCTS::GET_PRODUCTS_BY_USERID_REQUESTED',
  'PRODUCTS::GET_PRODUCTS_BY_USERID_SUCCESSFULL',
  'PRODUCTS::GET_PRODUCTS_BY_USERID_ERRORED',
);
export const getRelatedProducts = family<{
  payload: { data: ProductSearch; productId: Id; productType: Kinship };
}>()(
  'PRODUCTS::GET_RELATED_PRODUCTS_REQUESTED',
  'PRODUCTS::GET_RELATED_PRODUCTS_SUCCESSFULL',
  'PRODUCTS::GET_RELATED_PRODUCTS_ERRORED',
);
export const getProductComments = family<{
  payload: { data: CommentRecord[]; productId: Id; pageSize: number; firstLoad: boolean };
}>()(
  'PRODUCTS::GET_PRODUCT_COMMENTS_REQUESTED',
  'PRODUCTS::GET_PRODUCT_COMMENTS_SUCCESSFULL',
  'PRODUCTS::GET_PRODUCT_COMMENTS_ERRORED',
);
export const addBuyerComment = family<Part<CommentRecord>>()(
  'PRODUCTS::ADD_BUYER_COMMENT_REQUESTED',
  'PRODUCTS::ADD_BUYER_COMMENT_SUCCESSFULL',
  'PRODUCTS::ADD_BUYER_COMMENT_ERRORED',
);
export const sendOfferToProduct = family<Part<OfferRecord>, { payload: Problem }>()(
  'PRODUCTS::SEND_OFFER_TO_PRODUCT_REQUESTED',
  'PRODUCTS::SEND_OFFER_TO_PRODUCT_SUCCESSFULL',
  'PRODUCTS::SEND_OFFER_TO_PRODUCT_ERRORED',
);
export const addToWaitingList = family<Part<{ id: number }>>()(
  'PRODUCTS::ADD_TO_WAITING_LIST_REQUESTED',
  'PRODUCTS::ADD_TO_WAITING_LIST_SUCCESSFULL',
  'PRODUCTS::ADD_TO_WAITING_LIST_ERRORED',
);
/** `shippingCost` is null if the postal code doesn't exist. */
export const estimateShippingCost = family<{
  payload: { productId: Id; shippingCost: ShippingEstimate | null; postCode: string };
}>()(
  'PRODUCTS::ESTIMATE_SHIPPING_COST_REQUESTED',
  'PRODUCTS::ESTIMATE_SHIPPING_COST_SUCCESSFULL',
  'PRODUCTS::ESTIMATE_SHIPPING_COST_ERRORED',
);

/** Carries the server's present record of a product, for all pages and lists that show it. */
export const productSeen = action<{ payload: ProductRecord }>()('PRODUCTS::PRODUCT_SEEN');

/** Changes some fields of the product that is being edited. */
export const setEditableProduct = action<{ payload: Partial<ProductRecord> }>()(
  'PRODUCTS::SET_EDITABLE_PRODUCT',
);
/** The product that the pages for its fields change from now on. */
export const replaceEditableProduct = action<{ payload: ProductRecord }>()(
  'PRODUCTS::REPLACE_EDITABLE_PRODUCT',
);
export const editProduct = family<{ payload: ProductRecord }>()(
  'PRODUCTS::EDIT_PRODUCT_REQUESTED',
  'PRODUCTS::EDIT_PRODUCT_SUCCESSFULL',
  'PRODUCTS::EDIT_PRODUCT_ERRORED',
);
export const editProductImages = family<{ payload: ProductRecord }>()(
  'PRODUCTS::EDIT_PRODUCT_IMAGES_REQUESTED',
  'PRODUCTS::EDIT_PRODUCT_IMAGES_SUCCESSFULL',
  'PRODUCTS::EDIT_PRODUCT_IMAGES_ERRORED',
);
/** The changed products, or an empty list if the response doesn't have them. */
export const changeMassiveProductSku = family<{ products: ProductRecord[] }>()(
  'CHANGE_MASSIVE_PRODUCTS_SKU_REQUESTED',
  'CHANGE_MASSIVE_PRODUCTS_SKU_SUCCESSFUL',
  'CHANGE_MASSIVE_PRODUCTS_SKU_ERRORED',
);
