import type { Id } from '~/base/address';
import { blockedText } from '~/base/errorTexts';
import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import { lastBy, messageDeed } from '../comments/messageDeed';
import { commentService } from '../comments/service';
import { ask, type Asked } from '../core/ask';
import { problem } from '../core/failure';
import { EVENT_ADD_TO_WISHLIST, sendMarketingEvent, type MarketingData } from '../core/marketing';
import { getAttribution } from '../core/marketing/attribution';
import { list, lists, optional, record, search } from '../core/body';
import { upToDate } from '../core/now';
import { creator } from '../core/request';
import { getUser } from '../core/session';
import type { AppState, AppThunk } from '../store';
import { userService } from '../users/service';
import * as f from './families';
import { productNow } from './now';
import { productService } from './service';

/** Loads a page of the shop's product listing. */
export const getProducts = creator(f.getProducts, (query: string, append: boolean = false) => ({
  call: () => productService.getProducts(query),
  expect: 200,
  done: (body) => ({ payload: { products: search(body, 'user', 'size'), append } }),
  list: { append },
}));

export const { resetProducts } = f;
/** `from` is the route that stores the filters, see `filtersFrom`. If it is undefined, the stored route stays. */
export const saveFilters = (filters: ProductFilterState, from?: string | null) =>
  f.saveFilters({ payload: filters, from });
export const saveSort = (sort: ProductSortCode | null) => f.saveSort({ payload: sort });

/** The sections of a product's page store their data in the product, so it has to be in the store. */
const isHeld =
  (productId: Id) =>
  ({ product }: AppState) =>
    productId in product.selectedProduct;

export const { productGone } = f;
/** Loads a product, for the first time or again. Ends with `productGone` if it no longer exists. */
export const getProductById = creator(f.getProductById, (productId: Id) => ({
  call: upToDate(() => productService.getProductById(productId)),
  expect: 200,
  done: (body) => ({ payload: record(body, 'id') }),
  instead: { 404: () => productGone({ payload: { productId } }) },
}));

export const getUserPublicStats = creator(f.getUserPublicStats, (userId: Id, productId: Id) => ({
  call: () => userService.getUserPublicStats(userId),
  expect: 200,
  hasPlace: isHeld(productId),
  done: (body) => ({ payload: { data: record(body), productId } }),
}));

export const getSellerReviews = creator(
  f.getSellerReviews,
  (userId: Id, productId: Id, pageSize?: number, page?: number) => ({
    call: () => userService.getUserReceivedReviews(userId, pageSize, page),
    expect: 200,
    hasPlace: isHeld(productId),
    done: (body) => ({ payload: { data: list(body, 'author'), productId } }),
  }),
);

export const getProductsByUserId = creator(
  f.getProductsByUserId,
  (userId: Id, productId: Id, pageSize?: number) => ({
    call: () => userService.getUserProducts(userId, pageSize),
    expect: 200,
    hasPlace: isHeld(productId),
    done: (body) => ({ payload: { data: list(body, 'user', 'size'), productId } }),
  }),
);

export const getRelatedProducts = creator(
  f.getRelatedProducts,
  (productId: Id, query: string, productType: f.Kinship) => ({
    call: () => productService.getProducts(query),
    expect: 200,
    hasPlace: isHeld(productId),
    done: (body) => ({ payload: { data: search(body, 'user', 'size'), productId, productType } }),
  }),
);

export const getProductComments = creator(
  f.getProductComments,
  (productId: Id, pageSize: number = 8, offset: number = 0, firstLoad: boolean = false) => ({
    call: () => productService.getProductComments(productId, pageSize, offset),
    expect: 200,
    hasPlace: isHeld(productId),
    done: (body) => ({ payload: { data: list(body, 'author'), productId, pageSize, firstLoad } }),
    list: { append: !firstLoad, of: `comments of ${productId}` },
  }),
);

/** Loads the comments of a product again after the user has written one on another page. */
export const reloadComments =
  (productId: Id): AppThunk =>
  (dispatch, getState) => {
    const { comments } = getState().product.selectedProduct[productId] ?? {};
    if (comments) void dispatch(getProductComments(productId, Math.max(comments.items.length, 3), 0, true));
  };

/** Asks a question about a product. If the user has asked one before, the new one is a reply in the same thread. */
export const addBuyerComment = creator(f.addBuyerComment, (productId: Id, comment: { comment: string }) => ({
  call: () => productService.addBuyerComment(productId, comment),
  deed: ({ getState }) => {
    const user = getUser();
    const { comments } = getState().product.selectedProduct[productId] ?? {};
    return messageDeed({
      to: `product ${productId}`,
      text: comment.comment,
      last: lastBy(
        user,
        comments?.items.find(({ author }) => author.id === user),
      ),
      readLast: async () => {
        const { comments: threads } = lists((await commentService.getBuyerMessages(user!)).data, 'comments');
        return lastBy(
          user,
          threads.find(({ product }) => String(product.id) === String(productId)),
        );
      },
      textOf: (said) => said.comment,
    });
  },
  expect: 200,
  done: (body) => ({ payload: { data: record(body, 'author'), productId } }),
}));

export const sendOfferToProduct = creator(
  f.sendOfferToProduct,
  (productId: Id, offer: { value: number }) => ({
    call: () => productService.sendOfferToProduct(productId, offer),
    deed: ({ dispatch, getState }) => ({
      find: async () => {
        const { offers = [] } = (await dispatch(productNow(productId))) ?? {};
        return offers.find(({ user, value }) => user.id === getState().auth.user && value === offer.value);
      },
    }),
    expect: 200,
    done: (body) => ({ payload: { data: record(body, 'user'), productId } }),
    errored: problem,
    instead: {
      419: () => f.sendOfferToProduct.errored({ payload: { errMessage: blockedText } }),
    },
  }),
);

/** The server will notify the user when the product is no longer reserved. */
export const addToWaitingList = creator(
  f.addToWaitingList,
  (productId: Id, userId: number, auth: MarketingData['auth'], product: MarketingData['product'] = {}) => ({
    call: () => productService.addToWaitingList(productId),
    expect: [200, 204],
    done: () => ({ payload: { productId, data: { id: userId } } }),
    after: () => sendMarketingEvent(EVENT_ADD_TO_WISHLIST, { product, auth }),
  }),
);

/** The cost is stored in the product. So a request for several products ends as a failure. */
export const estimateShippingCost = creator(f.estimateShippingCost, (productIds: Id[], postCode: string) => {
  const [productId = ''] = productIds;
  return {
    call: () => productService.estimateShippingCost(productIds, postCode),
    expect: 200,
    hasPlace: (state) => productIds.length === 1 && isHeld(productId)(state),
    done: (body) => {
      const found = optional(body);
      return { payload: { productId, shippingCost: found?.carrier ? found : null, postCode } };
    },
  };
});

/** For the server's statistics: nobody waits for it, and a failure is told to nobody. */
export const sendProductEventAnalytics = (productId: Id, event: 'BUY_NOW'): Promise<Asked<true>> =>
  ask(async () => productService.sendProductEvent(productId, event, await getAttribution()));
