import type { BrandRecord } from '~/base/records/catalogue';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface BrandState {
  status: string | null;
  loading: boolean;
  brands: BrandRecord[];
  /** Shown first where brands are chosen. */
  featuredBrands: BrandRecord[];
  popularBrands: BrandRecord[];
}
const initial: BrandState = {
  status: null,
  loading: false,
  brands: [],
  featuredBrands: [],
  popularBrands: [],
};

export const brandSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.getBrands.done, (state, { payload }) => {
        state.brands = payload;
      });
      on.addCase(f.getFeaturedBrands.done, (state, { payload }) => {
        state.featuredBrands = payload;
      });
      on.addCase(f.getPopularBrands.done, (state, { payload }) => {
        state.popularBrands = payload;
      });
    },
    flags: { loading: [f.getBrands, f.getFeaturedBrands, f.getPopularBrands] },
  },
]);
