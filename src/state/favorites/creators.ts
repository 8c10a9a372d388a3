/*
 * Turns the requests and choices of the favorites list into actions. Filters and sort order are
 * only stored here; the caller puts them into `query`.
 */
import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import { search } from '../core/body';
import { creator } from '../core/request';
import { productService } from '../product/service';
import * as f from './families';

/** Loads a page of "Mis Favoritos". */
export const getFavorites = creator(f.getFavorites, (query: string, append: boolean) => ({
  call: () => productService.getProducts(query),
  expect: 200,
  // `append` travels with the products, so the reducer knows whether to extend or replace the
  // list.
  done: (body) => ({ payload: { products: search(body, 'user', 'size'), append } }),
  list: { append },
}));

export const { resetFavorites } = f;
export const saveFilters = (filters: ProductFilterState) => f.saveFilters({ payload: filters });
export const saveSort = (sort: ProductSortCode | null) => f.saveSort({ payload: sort });
