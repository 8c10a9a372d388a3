import type { Id } from '~/base/address';
import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import { problem, refusal } from '../core/failure';
import { EVENT_ADD_TO_WISHLIST, sendMarketingEvent, type MarketingData } from '../core/marketing';
import { getAttribution } from '../core/marketing/attribution';
import { searchAnswer } from '../core/paging';
import { request, type Request } from '../core/request';
import type { AppState } from '../store';
import { userService } from '../users/service';
import * as f from './families';
import { productService } from './service';

/** Pages of the shop's listing. */
export const getProducts = (query: string, append = false): Request =>
  request(f.getProducts, {
    call: () => productService.getProducts(query),
    expect: 200,
    done: (body) => ({ payload: { products: searchAnswer(body), append } }),
    list: { name: 'products', append },
  });

export const { resetProducts } = f;
/** `from` is the route that may find them again when it is opened without any; without it that stays as it was. */
export const saveFilters = (filters: ProductFilterState, from?: string | null) =>
  f.saveFilters({ payload: filters, from });
export const saveSort = (sort: ProductSortCode | null) => f.saveSort({ payload: sort });

/** What a section loads has its place in the product. */
const isHeld =
  (productId: Id) =>
  ({ product }: AppState) =>
    productId in product.selectedProduct;

export const getProductById = (productId: Id): Request =>
  request(f.getProductById, {
    call: () => productService.getProductById(productId),
    expect: 200,
    done: ({ ...payload }) => ({ payload }),
    errored: problem,
  });

export const getUserPublicStats = (userId: Id, productId: Id): Request =>
  request(f.getUserPublicStats, {
    call: () => userService.getUserPublicStats(userId),
    expect: 200,
    fits: isHeld(productId),
    done: ({ ...data }) => ({ payload: { data, userId, productId } }),
    errored: problem,
  });

export const getUserReceivedReviews = (
  userId: Id,
  productId: Id,
  pageSize?: number,
  page?: number,
): Request =>
  request(f.getUserReceivedReviews, {
    call: () => userService.getUserReceivedReviews(userId, pageSize, page),
    expect: 200,
    fits: isHeld(productId),
    done: ([...data]) => ({ payload: { data, productId } }),
    errored: problem,
  });

export const getProductsByUserId = (userId: Id, productId: Id, pageSize?: number): Request =>
  request(f.getProductsByUserId, {
    call: () => userService.getUserProducts(userId, pageSize),
    expect: 200,
    fits: isHeld(productId),
    done: ([...data]) => ({ payload: { data, productId } }),
    errored: problem,
  });

export const getRelatedProducts = (productId: Id, query: string, productType: f.Kinship): Request =>
  request(f.getRelatedProducts, {
    call: () => productService.getProducts(query),
    expect: 200,
    fits: isHeld(productId),
    done: (body) => ({ payload: { data: searchAnswer(body), productId, productType } }),
  });

export const getProductComments = (productId: Id, pageSize = 8, offset = 0, firstLoad = false): Request =>
  request(f.getProductComments, {
    call: () => productService.getProductComments(productId, pageSize, offset),
    expect: 200,
    fits: isHeld(productId),
    done: ([...data]) => ({ payload: { data, productId, pageSize, offset, firstLoad } }),
    errored: problem,
    list: { name: `comments of ${productId}`, append: !firstLoad },
  });

export const addBuyerComment = (productId: Id, comment: { comment: string }): Request =>
  request(f.addBuyerComment, {
    call: () => productService.addBuyerComment(productId, comment),
    expect: 200,
    done: ({ ...data }) => ({ payload: { data, productId } }),
    errored: problem,
  });

export const sendOfferToProduct = (productId: Id, offer: { value: number }): Request =>
  request(f.sendOfferToProduct, {
    call: () => productService.sendOfferToProduct(productId, offer),
    expect: 200,
    done: ({ ...data }) => ({ payload: { data, productId } }),
    errored: problem,
    instead: {
      419: () => {
        const errMessage =
          'La vendedora bloqueó a tu usuario para que no puedas interactuar con sus productos.';
        return f.sendOfferToProduct.errored({ payload: { errCode: 419, errMessage } });
      },
    },
  });

/** The server tells her when the reservation falls. */
export const addToWaitingList = (
  productId: Id,
  userId: number,
  auth: MarketingData['auth'],
  product: MarketingData['product'] = {},
): Request =>
  request(f.addToWaitingList, {
    call: () => productService.addToWaitingList(productId),
    expect: [200, 204],
    done: () => ({ payload: { productId, data: { id: userId } } }),
    after: () => sendMarketingEvent(EVENT_ADD_TO_WISHLIST, { product, auth }),
  });

/** The cost is stored with one product: an answer for several has no place. */
export const estimateShippingCost = (productIds: Id[], postCode: string): Request => {
  const [productId = ''] = productIds;
  return request(f.estimateShippingCost, {
    call: () => productService.estimateShippingCost(productIds, postCode),
    expect: 200,
    fits: (state) => productIds.length === 1 && isHeld(productId)(state),
    done: (body) => ({ payload: { productId, shippingCost: body?.carrier ? body : null, postCode } }),
    errored: problem,
  });
};

export const sendProductEventAnalytics = (productId: Id, event: 'BUY_NOW'): Request =>
  request(f.sendProductEventAnalytics, {
    call: async () => productService.sendProductEvent(productId, event, await getAttribution()),
    expect: 'any',
    errored: refusal,
  });
