import type { ProductSearch } from '../../base/records/product';
import { ApiClient } from '../core/client';
import { getHeaders, isLoggedIn } from '../core/session';

export const productService = {
  /** The listings hand over their query whole, "?" included. */
  getProducts: (search: string) =>
    ApiClient.get<ProductSearch>(`/products${search}`, isLoggedIn() ? getHeaders() : undefined),
};
