import type { Id } from '~/base/address';
import type { ProductRecord } from '~/base/records/product';
import { getProductsTotal } from '../auth/accountCreators';
import { refusal } from '../core/failure';
import { record, search } from '../core/body';
import { creator, type Steps } from '../core/request';
import { resetProducts, setStateActiveTab, updateProduct } from '../profile/ownProductCreators';
import * as f from './families';
import type { Form } from '../core/form';
import { productService, type ProductChange } from './service';

export const setEditableProduct = (fields: Partial<ProductRecord>) =>
  f.setEditableProduct({ payload: fields });
export const replaceEditableProduct = (product: ProductRecord) =>
  f.replaceEditableProduct({ payload: product });

/** The seller's lists follow: what waits for the staff now has left its tab. */
const showInTabs: Steps<ProductRecord, { payload: ProductRecord }, object, object>['after'] = (
  dispatch,
  { payload: product },
  { profile },
) => {
  if (product.status.startsWith('STATUS_PENDING_APPROVAL')) {
    dispatch(resetProducts());
    dispatch(setStateActiveTab('pendingProducts'));
  } else dispatch(updateProduct(profile.activeTab, product));
  void dispatch(getProductsTotal());
};

export const editProduct = creator(f.editProduct, (productId: Id, fields: ProductChange) => ({
  call: () => productService.editProduct(productId, fields),
  expect: 200,
  done: (body) => ({ payload: record(body, 'id', 'status') }),
  after: showInTabs,
}));

export const editProductImages = creator(f.editProductImages, (productId: Id, form: Form) => ({
  call: () => productService.editProductImages(productId, form),
  expect: 200,
  done: (body) => ({ payload: record(body, 'id', 'status') }),
  after: showInTabs,
}));

export const changeMassiveProductSku = creator(
  f.changeMassiveProductSku,
  (productIds: number[], partnerRelationId: number | null) => ({
    call: () => productService.changeMassiveProductSku(productIds, partnerRelationId),
    expect: 'any',
    // It is changed, whatever the answer holds.
    done: (products) => ({ products: Array.isArray(products) ? products : [] }),
    errored: refusal,
  }),
);

/** What is on sale that is like the product being published. */
export const getProductsToPriceSuggestion = creator(f.getProductsToPriceSuggestion, (query: string) => ({
  call: () => productService.getProducts(query),
  expect: 200,
  done: (body) => ({ payload: { productsToPriceSuggestion: search(body) } }),
}));
