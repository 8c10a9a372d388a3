import type { Id } from '~/base/address';
import type { ProductRecord } from '~/base/records/product';
import { refusal } from '../core/failure';
import { searchAnswer } from '../core/paging';
import { request, type Request } from '../core/request';
import * as f from './families';
import type { Form } from './forms';
import { productService, type ProductChange } from './service';

export const setEditableProduct = (fields: Partial<ProductRecord>) =>
  f.setEditableProduct({ payload: fields });
export const replaceEditableProduct = (product: ProductRecord) =>
  f.replaceEditableProduct({ payload: product });

export const editProduct = (productId: Id, fields: ProductChange): Request =>
  request(f.editProduct, {
    call: () => productService.editProduct(productId, fields),
    expect: 200,
    done: ({ ...payload }) => ({ payload }),
  });

export const editProductImages = (productId: Id, form: Form): Request =>
  request(f.editProductImages, {
    call: () => productService.editProductImages(productId, form),
    expect: 200,
    done: ({ ...payload }) => ({ payload }),
  });

export const changeMassiveProductSku = (productIds: number[], partnerRelationId: number | null): Request =>
  request(f.changeMassiveProductSku, {
    call: () => productService.changeMassiveProductSku(productIds, partnerRelationId),
    expect: 'any',
    // It is changed, whatever the answer holds.
    done: (products) => ({ products: Array.isArray(products) ? products : [] }),
    errored: refusal,
  });

/** What is on sale that is like the product being published. */
export const getProductsToPriceSuggestion = (query: string): Request =>
  request(f.getProductsToPriceSuggestion, {
    call: () => productService.getProducts(query),
    expect: 200,
    done: (body) => ({ payload: { productsToPriceSuggestion: searchAnswer(body) } }),
  });
