import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import { searchAnswer } from '../core/paging';
import { request, type Request } from '../core/request';
import { productService } from '../product/service';
import * as f from './families';

/** Pages of "Mis Favoritos", which has a search of its own. */
export const getFavorites = (query: string, append: boolean): Request =>
  request(f.getFavorites, {
    call: () => productService.getProducts(query),
    expect: 200,
    done: (body) => ({ payload: { products: searchAnswer(body), append } }),
    list: { name: 'favorites', append },
  });

export const { resetFavorites } = f;
export const saveFilters = (filters: ProductFilterState) => f.saveFilters({ payload: filters });
export const saveSort = (sort: ProductSortCode | null) => f.saveSort({ payload: sort });
