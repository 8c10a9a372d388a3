/*
 * Starts a search from a typed text: a thunk saves the text under its kind and then opens the page
 * with the results. The product search also reads the state to build its query.
 */
import { textSearch } from '~/base/listings';
import { promoTypeLabels, type PromotionType } from '~/base/labels/promotions';
import { openClosets, openProducts } from '~/navigation/openPage';
import { productSearchFor } from '~/state/brand/selectors';
import { saveSearch } from '~/state/searches/creators';
import type { AppThunk } from '~/state/store';

/**
 * `Object.keys` returns plain strings, so the cast restores the type of the keys.
 */
export const everyPromotion = Object.keys(promoTypeLabels) as PromotionType[];

export const searchProducts =
  (text: string): AppThunk =>
  (dispatch, getState) => {
    // Without a text nothing is saved and no page opens.
    if (!text) return;
    dispatch(saveSearch(text, 'products'));
    openProducts(productSearchFor(text, getState()));
  };

/** An empty text shows all closets. */
export const searchClosets =
  (text: string): AppThunk =>
  (dispatch) => {
    if (text) dispatch(saveSearch(text, 'closets'));
    openClosets(textSearch(text));
  };
