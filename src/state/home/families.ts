/*
 * Defines the actions of the home page: its structure, the contents of its rows, banners, marquees
 * and water. The structure comes first, since products and closets are then filed under the
 * position of their row. Results lie directly on the action, without a `payload`.
 */
import type { ClosetRecord } from '~/base/records/catalogue';
import type { BannerRecord, HomeSectionRecord, WaterRecord } from '~/base/records/home';
import type { ProductRecord } from '~/base/records/product';
import { action, family } from '../core/family';

// `visitor` is the id of the signed-in user, or null for a guest.
export const getHomeStructure = family<
  { response: HomeSectionRecord[] },
  object,
  { visitor: number | null }
>()(
  'HOME::GET_HOME_STRUCTURE_REQUESTED',
  'HOME::GET_HOME_STRUCTURE_SUCCESSFULL',
  'HOME::GET_HOME_STRUCTURE_ERRORED',
);
// `storeKey` is the position of the section on the page.
export const getHomeProducts = family<{ products: ProductRecord[]; storeKey: number }>()(
  'HOME::GET_HOME_PRODUCTS_REQUESTED',
  'HOME::GET_HOME_PRODUCTS_SUCCESSFULL',
  'HOME::GET_HOME_PRODUCTS_ERRORED',
);
/**
 * Separate from the products because a row of closets holds another type of record.
 */
export const getHomeClosets = family<{ closets: ClosetRecord[]; storeKey: number }>()(
  'HOME::GET_HOME_CLOSETS_REQUESTED',
  'HOME::GET_HOME_CLOSETS_SUCCESSFULL',
  'HOME::GET_HOME_CLOSETS_ERRORED',
);
export const getBanners = family<{ banners: BannerRecord[] }>()(
  'BANNERS_LIST_REQUESTED',
  'BANNERS_LIST_SUCCESSFULL',
  'BANNERS_LIST_ERRORED',
);
/**
 * Same record type as the banners: the creator loads the same list and keeps only those of type
 * `MarqueeBanner`.
 */
export const getMarquees = family<{ marquees: BannerRecord[] }>()(
  'MARQUEES_LIST_REQUESTED',
  'MARQUEES_LIST_SUCCESSFULL',
  'MARQUEES_LIST_ERRORED',
);
export const getWater = family<{ water: WaterRecord }>()(
  'GET_WATER_REQUESTED',
  'GET_WATER_SUCCESSFULL',
  'GET_WATER_ERRORED',
);
export const cleanHomeProducts = action()('HOME::CLEAN_HOME_PRODUCTS');
/**
 * A failed load of the structure sets this time back to null.
 */
export const setLastSync = action<{ payload: string }>()('HOME::SET_LAST_SYNC');
