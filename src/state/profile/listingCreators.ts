/*
 * Builds the requests with which a seller lists and changes her own products and answers offers.
 * Most functions pass a family and a description of the call to `request`, where `done` turns the
 * response into the fields of the success action. Pausing and resuming go through `move`, a thunk,
 * because their payload also needs a count from the state. The last few functions send no request
 * and only wrap their arguments in an action.
 */
import type { ProductRecord } from '~/base/records/product';
import type { Answer } from '../core/client';
import { problem, refusal } from '../core/failure';
import { request, type Outcome, type Request } from '../core/request';
import type { AppState, AppThunk } from '../store';
import * as f from './listingFamilies';
import { profileService } from './service';
import type { MyProductsTab } from './tabs';

/** A later page has no place in a tab that was emptied meanwhile: the first ones would be missing. */
const follows =
  (tab: MyProductsTab, page: number) =>
  ({ profile }: AppState) =>
    page === 1 || profile[tab].products.length > 0;

/** Pages of a tab. `search` says which products belong there: "&status[]=STATUS_LIVE&query=saco". */
export const getMyProducts = (
  page: number,
  pageSize: number,
  search: string,
  tab: MyProductsTab,
  append: boolean,
): Request =>
  request(f.getMyProducts, {
    call: () => profileService.getMyProducts(page, pageSize, search),
    expect: 200,
    // The pattern copies the body into a new array. A body that can't be iterated, such as null,
    // throws here and never becomes a payload.
    done: ([...products]) => ({ payload: { products, tab, append, page } }),
    dialog: true,
    list: { name: `own ${tab}`, append },
    fits: follows(tab, page),
  });
/** The same for those with an offer that waits for the seller's answer. */
export const getMyOfferProducts = (page: number, pageSize: number, append: boolean): Request =>
  request(f.getMyOfferProducts, {
    // There is no search and no tab argument: these products belong to `saleProducts`, which is
    // also the tab that `follows` checks.
    call: () => profileService.getMyOfferProducts(page, pageSize),
    expect: 200,
    done: ([...products]) => ({ payload: { products, append, page } }),
    dialog: true,
    list: { name: 'own saleProducts', append },
    fits: follows('saleProducts', page),
  });

export const deleteProduct = (productId: number, tab: MyProductsTab): Request =>
  request(f.deleteProduct, {
    call: () => profileService.deleteProduct(productId),
    expect: 200,
    // `products` is the response body as it came. `tab` and `productId` tell where the product
    // was.
    done: (products) => ({ payload: { products, tab, productId } }),
    dialog: true,
  });

/** The product moves to another tab, whose count the slice has to know. */
const move =
  (
    family: typeof f.pauseProduct | typeof f.resumeProduct,
    call: () => Promise<Answer>,
    place: { tab: MyProductsTab; productId: number },
    target: 'pausedProducts' | 'sellingProducts',
  ): AppThunk<Promise<Outcome>> =>
  (dispatch, getState) => {
    // A function, so that the count is read when `done` runs and not when the request is sent. A
    // count that isn't known yet becomes 0.
    const total = () => getState().auth.totals_myproducts[target] ?? 0;
    const done = (products: unknown) => ({ payload: { products, ...place, total: total() } });
    return dispatch(request(family, { call, expect: 200, done, dialog: true }));
  };
/**
 * `tab` is where the product is now, and the last argument of `move` is where it goes. Pausing a
 * product on sale therefore passes `sellingProducts` here and reads the count of `pausedProducts`.
 */
export const pauseProduct = (productId: number, body: { status: 'STATUS_PAUSED' }, tab: MyProductsTab) =>
  move(
    f.pauseProduct,
    () => profileService.pauseProduct(productId, body),
    { tab, productId },
    'pausedProducts',
  );
/**
 * The reverse of pausing: the count is that of `sellingProducts`.
 */
export const resumeProduct = (productId: number, body: { status: 'STATUS_LIVE' }, tab: MyProductsTab) =>
  move(
    f.resumeProduct,
    () => profileService.resumeProduct(productId, body),
    { tab, productId },
    'sellingProducts',
  );

// The dialog for the new value tells what was wrong with it.
export const changePrice = (productId: number, tab: MyProductsTab, data: f.NewValue): Request =>
  request(f.changePrice, {
    call: () => profileService.changePrice(productId, data),
    expect: 200,
    // The new value comes from the argument, since the response isn't used.
    done: () => ({ payload: { tab, productId, data } }),
    errored: problem,
  });
export const changeStock = (productId: number, tab: MyProductsTab, data: f.NewValue): Request =>
  request(f.changeStock, {
    call: () => profileService.changeStock(productId, data),
    expect: 200,
    done: () => ({ payload: { tab, productId, data } }),
    errored: problem,
  });

export const republishProduct = (productId: number): Request =>
  request(f.republishProduct, {
    call: () => profileService.republishProduct(productId),
    expect: 200,
    // The pattern makes a shallow copy of the body, and a null body throws. `productId` is the
    // product that was republished, `product` the one in the response.
    done: ({ ...product }) => ({ payload: { productId, product } }),
    dialog: true,
  });
export const changeMassiveProductPrice = (products: number[], percentage: number): Request =>
  request(f.changeMassiveProductPrice, {
    asked: { products, percentage },
    call: () => profileService.changeMassiveProductPrice(products, percentage),
    expect: 'any',
    // Any status is accepted, so the body decides which products have changed. A missing list
    // becomes an empty one: a body with only `success: [a]` gives `successful: [a]` and `failed:
    // []`. Both lie directly on the action, without a `payload`.
    done: (body) => ({ successful: body?.success ?? [], failed: body?.failed ?? [] }),
    errored: refusal,
  });

export const acceptOffer = (productId: number): Request =>
  request(f.acceptOffer, {
    call: () => profileService.acceptOffer(productId),
    expect: 200,
    // The answers to an offer carry only the product's id. What was agreed isn't part of the
    // action.
    done: () => ({ payload: { productId } }),
  });
export const rejectOffer = (productId: number): Request =>
  request(f.rejectOffer, {
    call: () => profileService.rejectOffer(productId),
    expect: 200,
    done: () => ({ payload: { productId } }),
  });
export const counterOffer = (productId: number, data: f.NewValue): Request =>
  request(f.counterOffer, {
    call: () => profileService.counterOffer(productId, data),
    expect: 200,
    // The value of the counter offer goes to the server but not into the payload.
    done: () => ({ payload: { productId } }),
    dialog: true,
  });

export const { resetProducts } = f;
/**
 * Like the next two, it sends nothing to the server. It spares the caller from knowing the shape
 * of the payload.
 */
export const appendProduct = (tab: MyProductsTab, newProduct: ProductRecord) =>
  f.appendProduct({ payload: { tab, newProduct } });
export const updateProduct = (tab: MyProductsTab, data: ProductRecord) =>
  f.updateProduct({ payload: { tab, data } });
export const setStateActiveTab = (tab: MyProductsTab) => f.setStateActiveTab({ payload: { tab } });
