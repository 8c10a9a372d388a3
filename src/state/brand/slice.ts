/*
 * Keeps the two brand lists in the store. Each successful response replaces its own list as a
 * whole, and as only the `done` actions are handled, a failed load leaves the stored brands alone.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { BrandRecord } from '~/base/records/catalogue';
import * as f from './families';

interface BrandState {
  brands: BrandRecord[];
  /** Shown first where brands are chosen. */
  featuredBrands: BrandRecord[];
}
const initial: BrandState = {
  brands: [],
  featuredBrands: [],
};

export const brandSlice = createReducer(initial, (on) => {
  on.addCase(f.getBrands.done, (state, { payload }) => {
    state.brands = payload;
  });
  on.addCase(f.getFeaturedBrands.done, (state, { payload }) => {
    state.featuredBrands = payload;
  });
});
