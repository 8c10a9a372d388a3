import { address, query, type Id } from '~/base/address';
import type { ProductCondition } from '~/base/labels/products';
import type { CommentRecord } from '~/base/records/comment';
import type { OfferRecord, ProductRecord, ProductSearch } from '~/base/records/product';
import { ApiClient, type Failure } from '../core/client';
import { formData, type FormParts } from '../core/form';
import type { AttributionRecord } from '../core/marketing/attribution';
import { member } from '../core/member';
import { isLoggedIn } from '../core/session';
import type { ShippingEstimate } from './families';
import { publishForm, type Listing } from './forms';

/** The app doesn't read the body of these responses. */
type Done = unknown;

/** Changes to a product. Fields that are missing stay as they are. */
export interface ProductChange {
  description?: string;
  condition?: ProductCondition;
  originalPrice?: number;
  sellingPrice?: number;
  subSubCategory?: string;
  brand?: number;
  size?: number;
  color?: number | null;
  tags?: number[];
  sku?: string | null;
  partnerRelation?: number | null;
}

export const productService = {
  /** `search` is the whole query, including the "?". */
  getProducts: (search: string) =>
    (isLoggedIn() ? member : ApiClient).get<ProductSearch>(`/products${search}`),
  getProductById: (id: Id) => ApiClient.get<ProductRecord>(address`/products/${id}`),
  getProductComments: (id: Id, pageSize = 10, offset = 0) =>
    ApiClient.get<CommentRecord[]>(address`/products/${id}/comments` + query({ offset, pageSize })),
  addBuyerComment: (id: Id, comment: { comment: string }) =>
    member.post<CommentRecord>(address`/products/${id}/comments`, comment),
  /** Quiet, because the dialog for the offer says why it was refused, also if the seller has blocked the user. */
  sendOfferToProduct: (id: Id, offer: { value: number }) =>
    member.post<OfferRecord>(address`/offers/${id}/products`, offer, { quiet: true }),
  /** Asks the server to notify the user when the product is no longer reserved. */
  addToWaitingList: (id: Id) => member.post<Done>(address`/products/${id}/waitings`),
  /** The response is empty if the postal code doesn't exist. */
  estimateShippingCost: (products: Id[], postcode: string) =>
    ApiClient.post<ShippingEstimate | null>('/shipping/estimates', { products, postcode }),
  sendProductEvent: (id: Id, event: string, marketingData?: AttributionRecord) =>
    member.post<Done>(address`/analytics/products/${id}`, { marketingData, event }),

  postProduct: async (listing: Listing) => {
    const refused: Failure = { status: 400, data: { message: 'Main image is null' } };
    if (!listing.images[0]) throw refused;
    return member.post<ProductRecord>('/products', formData(publishForm(listing)));
  },
  editProduct: (id: Id, fields: ProductChange) =>
    member.patch<ProductRecord>(address`/products/${id}`, fields),
  editProductImages: (id: Id, form: FormParts) =>
    member.post<ProductRecord>(address`/products/${id}/images`, formData(form)),
  /** Without `partnerRelation` the products leave their agreement and lose its SKU. */
  changeMassiveProductSku: (ids: number[], partnerRelation: number | null = null) =>
    member.post<ProductRecord[]>(`/products/massives/skus${query({ 'products[]': ids, partnerRelation })}`),
};
