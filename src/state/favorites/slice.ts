import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import type { ProductSearch } from '~/base/records/product';
import { filteredList } from '../core/filteredList';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

interface FavoritesState {
  loading: boolean;
  products: Partial<ProductSearch>;
  /** The number of the last loaded page. */
  page: number;
  buyFilters: ProductFilterState;
  buySort: ProductSortCode | null;
}
const initial: FavoritesState = { loading: false, products: {}, page: 1, buyFilters: {}, buySort: null };

/** The list "Mis Favoritos". It isn't in the slice `product`, because the shop's list has its own filters and pages. */
export const favoritesSlice = sliceOf(initial, [
  {
    cases: filteredList('products', { ...f, get: f.getFavorites, reset: f.resetFavorites }),
    flags: { loading: [f.getFavorites] },
  },
]);
