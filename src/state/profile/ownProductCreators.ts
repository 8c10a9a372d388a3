/*
 * Builds the requests with which a seller loads and changes her own products. A `done` step shapes
 * the payload from the response, the arguments and, where a tab's total is needed, the state. The
 * changes also have a `deed`, whose `find` reads the product from the server's side to tell
 * whether the change has already taken place. The last functions only wrap their arguments in
 * actions.
 */
import type { ProductRecord } from '~/base/records/product';
import { problem } from '../core/failure';
import { list, record } from '../core/body';
import { creator } from '../core/request';
import { productIs, productNow } from '../product/now';
import type { AppState } from '../store';
import * as f from './ownProductFamilies';
import { profileService } from './service';
import type { MyProductsTab } from './tabs';

/** For `hasPlace`. If the tab was emptied meanwhile, only a first page is useful: the earlier pages are gone. */
const follows =
  (tab: MyProductsTab, page: number) =>
  ({ profile }: AppState) =>
    page === 1 || profile[tab].products.length > 0;

/** Loads a page of a tab. `search` selects the products of the tab: "&status[]=STATUS_LIVE&query=saco". */
export const getMyProducts = creator(
  f.getMyProducts,
  (page: number, pageSize: number, search: string, tab: MyProductsTab, append: boolean) => ({
    call: () => profileService.getMyProducts(page, pageSize, search),
    expect: 200,
    done: (body, { auth }) => {
      // The total comes from the counts kept in `auth`, not from this response, which supplies
      // only the products.
      const total = auth.totals_myproducts[tab];
      return { payload: { products: list(body, 'size', 'offers'), tab, append, search, total } };
    },
    dialog: 'refusals',
    list: { append, of: `own ${tab}` },
    hasPlace: follows(tab, page),
  }),
);
/** Loads a page of the products with an offer that the seller hasn't answered yet. */
export const getMyOfferProducts = creator(
  f.getMyOfferProducts,
  (page: number, pageSize: number, append: boolean) => ({
    call: () => profileService.getMyOfferProducts(page, pageSize),
    expect: 200,
    done: (body, { auth }) => {
      // The tab is fixed here, so the caller names neither a tab nor a search.
      const total = auth.totals_myproducts.saleProducts;
      return { payload: { products: list(body, 'size', 'offers'), append, total } };
    },
    dialog: 'refusals',
    list: { append, of: 'own saleProducts' },
    hasPlace: follows('saleProducts', page),
  }),
);

export const deleteProduct = creator(f.deleteProduct, (productId: number) => ({
  call: () => profileService.deleteProduct(productId),
  deed: ({ dispatch }) => ({
    find: async () => {
      const product = await dispatch(productNow(productId));
      // A product that can't be found counts as deleted, just like one with the deleted status.
      return !product || product.status === 'STATUS_DELETED';
    },
  }),
  expect: 200,
  // No tab is passed, because the slice removes the product from all of them.
  done: () => ({ payload: { productId } }),
}));

/** The step `done` for a product that moves to another tab. The slice needs the total of that tab. */
const moved =
  (target: 'pausedProducts' | 'sellingProducts', place: { tab: MyProductsTab; productId: number }) =>
  (_: unknown, { auth }: AppState) => ({
    payload: { ...place, total: auth.totals_myproducts[target] ?? 0 },
  });
/**
 * `tab` is the one that the product leaves. The total is that of `pausedProducts`, where it
 * arrives.
 */
export const pauseProduct = creator(
  f.pauseProduct,
  (productId: number, body: { status: 'STATUS_PAUSED' }, tab: MyProductsTab) => ({
    call: () => profileService.pauseProduct(productId, body),
    deed: ({ dispatch }) => ({
      // The status that is sent is also the proof: a product that already has it needs no second
      // request.
      find: () => dispatch(productIs(productId, ({ status }) => status === body.status)),
    }),
    expect: 200,
    done: moved('pausedProducts', { tab, productId }),
  }),
);
/**
 * The same in the other direction, with the total of `sellingProducts`.
 */
export const resumeProduct = creator(
  f.resumeProduct,
  (productId: number, body: { status: 'STATUS_LIVE' }, tab: MyProductsTab) => ({
    call: () => profileService.resumeProduct(productId, body),
    deed: ({ dispatch }) => ({
      find: () => dispatch(productIs(productId, ({ status }) => status === body.status)),
    }),
    expect: 200,
    done: moved('sellingProducts', { tab, productId }),
  }),
);

// For these two the dialog in which the seller enters the new value shows the error.
export const changePrice = creator(f.changePrice, (productId: number, data: f.NewValue) => ({
  call: () => profileService.changePrice(productId, data),
  deed: ({ dispatch }) => ({
    // Compares the selling price with the new value. If 30 is sent and the product already costs
    // 30, the change counts as done.
    find: () => dispatch(productIs(productId, ({ selling_price }) => selling_price === data.value)),
  }),
  expect: 200,
  // The slice works out the new prices from the value that was sent, not from the response.
  done: () => ({ payload: { productId, data } }),
  errored: problem,
}));
export const changeStock = creator(f.changeStock, (productId: number, data: f.NewValue) => ({
  call: () => profileService.changeStock(productId, data),
  deed: ({ dispatch }) => ({
    // As with the price, an equal stock means that the change has been made.
    find: () => dispatch(productIs(productId, ({ stock }) => stock === data.value)),
  }),
  expect: 200,
  done: () => ({ payload: { productId, data } }),
  errored: problem,
}));

export const republishProduct = creator(f.republishProduct, (productId: number) => ({
  call: () => profileService.republishProduct(productId),
  deed: ({ dispatch }) => ({
    find: async () => {
      // A product that isn't found yields an empty object, so `made` is undefined and the result
      // is falsy.
      const { republished_as: made } = (await dispatch(productNow(productId))) ?? {};
      // The result is the new product, not the old one. If product 5 was republished as 9, product
      // 9 is read.
      return made && dispatch(productNow(made.id));
    },
  }),
  expect: 200,
  // `productId` is the old product, which the slice links to the new one from the body.
  done: (body) => ({ payload: { productId, product: record(body, 'size', 'offers') } }),
}));

export const { resetOwnProducts } = f;
/**
 * Changes only the local state. The slice empties the tab instead if it shows a search.
 */
export const appendProduct = (tab: MyProductsTab, newProduct: ProductRecord) =>
  f.appendProduct({ payload: { tab, newProduct } });
/**
 * Needs no tab, since the slice finds the product by its id in all the tabs.
 */
export const updateProduct = (data: ProductRecord) => f.updateProduct({ payload: { data } });
export const setStateActiveTab = (tab: MyProductsTab) => f.setStateActiveTab({ payload: { tab } });
