import { createReducer } from '@reduxjs/toolkit';
import type { ClosetRecord } from '~/base/records/catalogue';
import type { BannerRecord, HomeSectionRecord, WaterRecord } from '~/base/records/home';
import type { ProductRecord } from '~/base/records/product';
import * as f from './families';

/** With its items, once it has come into view. */
export type LoadedHomeSection = HomeSectionRecord & { products?: ProductRecord[]; closets?: ClosetRecord[] };

export interface HomeState {
  /** Nothing until the server has answered, or failed to: until then the page keeps a place for them. */
  banners: BannerRecord[] | null;
  /** Those of the banners that run along the top. */
  marquees: BannerRecord[] | null;
  water: Partial<WaterRecord> | null;
  homeStructure: LoadedHomeSection[];
  /** How its loading goes, and for whom: a member's id, or null for guests. */
  page: 'loading' | 'there' | 'failed';
  visitor?: number | null;
  /** When the page was last asked for; null when it has to be asked for again. */
  lastSync: string | null;
}
const initial: HomeState = {
  banners: null,
  marquees: null,
  water: null,
  homeStructure: [],
  page: 'loading',
  lastSync: null,
};

export const homeSlice = createReducer(initial, (on) => {
  on.addCase(f.getHomeStructure.requested, (state, { visitor }) => {
    state.page = 'loading';
    state.visitor = visitor;
  });
  on.addCase(f.getHomeStructure.done, (state, { response }) => {
    state.page = 'there';
    state.homeStructure = response;
    if (!response.length) state.lastSync = null;
  });
  on.addCase(f.getHomeStructure.errored, (state) => {
    state.page = 'failed';
    state.lastSync = null;
  });
  on.addCase(f.getHomeProducts.done, (state, { products, storeKey }) => {
    Object.assign(state.homeStructure[storeKey] ?? {}, { products });
  });
  on.addCase(f.getHomeClosets.done, (state, { closets, storeKey }) => {
    Object.assign(state.homeStructure[storeKey] ?? {}, { closets });
  });
  on.addCase(f.getBanners.done, (state, { banners }) => {
    state.banners = banners;
  });
  on.addCase(f.getBanners.errored, (state) => {
    state.banners ??= [];
  });
  on.addCase(f.getMarquees.done, (state, { marquees }) => {
    state.marquees = marquees;
  });
  on.addCase(f.getMarquees.errored, (state) => {
    state.marquees ??= [];
  });
  on.addCase(f.getWater.done, (state, { water }) => {
    state.water = water;
  });
  on.addCase(f.getWater.errored, (state) => {
    state.water ??= {};
  });
  on.addCase(f.cleanHomeProducts, (state) => {
    state.homeStructure = [];
  });
  on.addCase(f.setLastSync, (state, { payload }) => {
    state.lastSync = payload;
  });
});
