import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import type { ProductSearch } from '~/base/records/product';
import { pageAfter, withAnswer } from '../core/paging';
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
    cases: (on) => {
      on.addCase(f.getFavorites.done, (state, { payload: { products, append } }) => {
        state.products = withAnswer(state.products, products, append);
        state.page = pageAfter(state.page, append);
      });
      on.addCase(f.resetFavorites, (state) => {
        state.products = {};
        state.page = 1;
      });
      on.addCase(f.saveFilters, (state, { payload }) => {
        state.buyFilters = payload;
      });
      on.addCase(f.saveSort, (state, { payload }) => {
        state.buySort = payload;
        state.page = 1;
      });
    },
    flags: { loading: [f.getFavorites] },
  },
]);
