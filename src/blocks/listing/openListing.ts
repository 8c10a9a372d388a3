/*
 * Opens the two listings, with the caller's params spread over the defaults. A key passed as
 * undefined replaces its default too; one that is left out keeps it. The search functions are
 * thunks that save the text before they navigate.
 */
import {
  BUY_CLOSETS_PARAMS,
  BUY_PRODUCTS_PARAMS,
  typed,
  type ClosetListingParams,
  type ProductListingParams,
} from '~/base/listings';
import { promoTypeLabels, type PromotionType } from '~/base/labels/promotions';
import { navigate } from '~/navigation/navigation';
import { searchOf } from '~/state/brand/selectors';
import { saveSearch } from '~/state/searches/creators';
import type { AppThunk } from '~/state/store';

export const everyPromotion = Object.keys(promoTypeLabels) as PromotionType[];

export const openProducts = (params?: ProductListingParams) =>
  navigate('BuyProducts', { ...BUY_PRODUCTS_PARAMS, ...params });

export const openClosets = (params?: ClosetListingParams) =>
  navigate('BuyClosets', { ...BUY_CLOSETS_PARAMS, ...params });

export const searchProducts =
  (text: string): AppThunk =>
  (dispatch, getState) => {
    if (!text) return;
    dispatch(saveSearch(text, 'products'));
    // The state is read after the dispatch above, not before it.
    openProducts(searchOf(text, getState()));
  };

/** Without a text it shows them all. */
export const searchClosets =
  (text: string): AppThunk =>
  (dispatch) => {
    if (text) dispatch(saveSearch(text, 'closets'));
    openClosets(typed(text));
  };
