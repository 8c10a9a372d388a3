/*
 * Turns a seller's edits into store actions and requests. Each request creator pairs its service
 * call with a `find`, which loads the products as they are now and returns them only if they show
 * the requested change. `done` turns the response into the action's fields, and for edits of a
 * single product `showInTabs` then updates the seller's lists.
 */
import type { Id } from '~/base/address';
import type { ProductRecord } from '~/base/records/product';
import { getProductsTotal } from '../auth/accountCreators';
import { ask } from '../core/ask';
import { record, search } from '../core/body';
import { creator, type Steps } from '../core/request';
import { resetOwnProducts, setStateActiveTab, updateProduct } from '../profile/ownProductCreators';
import * as f from './families';
import type { FormParts } from '../core/form';
import { hasChange, photosOf } from './changes';
import { productNow } from './now';
import { productService, type ProductChange } from './service';

export const setEditableProduct = (fields: Partial<ProductRecord>) =>
  f.setEditableProduct({ payload: fields });
export const replaceEditableProduct = (product: ProductRecord) =>
  f.replaceEditableProduct({ payload: product });

/**
 * Shows the change in the seller's lists. A product that now needs the approval of the staff belongs to another tab, so
 * the lists are emptied and that tab is chosen.
 */
const showInTabs: Steps<ProductRecord, { payload: ProductRecord }, object, object>['after'] = (
  dispatch,
  { payload: product },
) => {
  // Matches by prefix, so a status that adds something after `STATUS_PENDING_APPROVAL` also moves
  // the product to the pending tab.
  if (product.status.startsWith('STATUS_PENDING_APPROVAL')) {
    dispatch(resetOwnProducts());
    dispatch(setStateActiveTab('pendingProducts'));
  } else dispatch(updateProduct(product));
  // The totals are requested in both cases, and nothing waits for them.
  void dispatch(getProductsTotal());
};

export const editProduct = creator(f.editProduct, (productId: Id, fields: ProductChange) => ({
  call: () => productService.editProduct(productId, fields),
  deed: ({ dispatch }) => ({
    find: async () => {
      const product = await dispatch(productNow(productId));
      return product && hasChange(product, fields) && product;
    },
  }),
  expect: 200,
  // `status` is asked for here because `showInTabs` reads it right afterwards.
  done: (body) => ({ payload: record(body, 'id', 'status') }),
  after: showInTabs,
}));

export const editProductImages = creator(f.editProductImages, (productId: Id, form: FormParts) => ({
  call: () => productService.editProductImages(productId, form),
  deed: ({ dispatch, getState }) => {
    // Read before `find` loads anything, so that the comparison is with the photos from before the
    // upload. The new order can't be compared itself, since the form holds local files and not the
    // URIs the server will give them.
    const before = photosOf(getState().product.editableProduct ?? {});
    return {
      find: async () => {
        const product = await dispatch(productNow(productId));
        return product && photosOf(product) !== before && product;
      },
    };
  },
  expect: 200,
  done: (body) => ({ payload: record(body, 'id', 'status') }),
  after: showInTabs,
}));

export const changeMassiveProductSku = creator(
  f.changeMassiveProductSku,
  (productIds: number[], partnerRelationId: number | null) => ({
    call: () => productService.changeMassiveProductSku(productIds, partnerRelationId),
    deed: ({ dispatch }) => ({
      find: async () => {
        // The products are loaded in parallel, and if one load fails, `find` rejects as a whole.
        const products = await Promise.all(productIds.map((id) => dispatch(productNow(id))));
        const isDone = (product?: ProductRecord) => {
          const { id } = product?.related_partner_relation ?? {};
          // With agreement 12, a product counts as changed if its relation has id 12. With null it
          // must have neither a relation nor a SKU.
          return partnerRelationId ? id === partnerRelationId : !id && !product?.sku;
        };
        // One product without the change is enough to make the result false.
        return products.every(isDone) && (products as ProductRecord[]);
      },
    }),
    expect: 'any',
    // A response without a list is a success too.
    done: (products) => ({ products: Array.isArray(products) ? products : [] }),
  }),
);

/** Loads products on sale that are similar to the one being published. The app suggests a price from them. */
export const getProductsToPriceSuggestion = (query: string) =>
  ask(() => productService.getProducts(query), search, 200);
