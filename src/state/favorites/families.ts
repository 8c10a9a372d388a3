/*
 * Defines the actions of the favorites list, which the creators dispatch and the slice handles.
 */
import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import type { ProductSearch } from '~/base/records/product';
import { action, family } from '../core/family';

/**
 * One family covers a request from start to end; its payload type describes the successful result.
 */
export const getFavorites = family<{ payload: { products: ProductSearch; append: boolean } }>()(
  'FAVORITES::GET_FAVORITES_PRODUCTS_REQUESTED',
  'FAVORITES::GET_FAVORITES_PRODUCTS_SUCCESSFULL',
  'FAVORITES::GET_FAVORITES_PRODUCTS_ERRORED',
);
export const resetFavorites = action()('FAVORITES::RESET_FAVORITES');
export const saveFilters = action<{ payload: ProductFilterState }>()('FAVORITES::SAVE_FILTERS');
export const saveSort = action<{ payload: ProductSortCode | null }>()('FAVORITES::SAVE_SORT');
