import { createReducer } from '@reduxjs/toolkit';
import type { ClosetRecord } from '~/base/records/catalogue';
import type { BannerRecord, HomeSectionRecord, WaterRecord } from '~/base/records/home';
import type { ProductRecord } from '~/base/records/product';
import * as f from './families';

/** A section, with its products or closets once they are loaded. */
export type LoadedHomeSection = HomeSectionRecord & { products?: ProductRecord[]; closets?: ClosetRecord[] };

export interface HomeState {
  /** Null until the request has ended. Until then the page leaves space for them. */
  banners: BannerRecord[] | null;
  /** The banners whose text moves along the top of the page. */
  marquees: BannerRecord[] | null;
  water: Partial<WaterRecord> | null;
  homeStructure: LoadedHomeSection[];
  /** The state of the request for `homeStructure`. */
  page: 'loading' | 'there' | 'failed';
  /** For whom the page was requested: the id of the signed-in user, or null for a guest. */
  visitor?: number | null;
  /** When the page was last requested. Null if it has to be loaded again. */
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
