import { createReducer } from '@reduxjs/toolkit';
import { action } from '../core/family';
import { addToFavourites } from '../profile/families';

/** A short notice that slides over the screen. */
export interface ToastMessage {
  message: string;
  type: 'zof' | 'warning' | 'error';
  /** How long it stays, in milliseconds; 4000 without it. */
  duration?: number;
  /** At the top without it. */
  position?: 'top' | 'bottom';
  extra?: { type: 'action'; label: string; action: 'goToFavorites' | 'goToCart'; color?: string };
}

interface SettingsState {
  /** The first one is shown. */
  toastQueue: ToastMessage[];
  /** The cart's notice that its products are being checked was read, and doesn't come again. */
  hiddenInfoCheckingShoppingcartModal: boolean;
}
const initial: SettingsState = { toastQueue: [], hiddenInfoCheckingShoppingcartModal: false };

const toastShown = action<{ config: ToastMessage }>()('SHOW_TOAST');
export const showToast = (config: ToastMessage) => toastShown({ config });
export const removeToast = action()('REMOVE_TOAST');
const infoHidden = action<{ hide: boolean }>()('HIDE_INFO_CHECKING_SHOPPINGCART_MODAL');
export const hideInfoCheckingShoppingcartModal = () => infoHidden({ hide: true });

const favouriteAdded: ToastMessage = {
  message: 'Agregaste el producto a tus favoritos!',
  type: 'warning',
  duration: 3000,
  extra: { type: 'action', label: 'VER', action: 'goToFavorites' },
};

export const settingsSlice = createReducer(initial, (on) => {
  const queue = (state: SettingsState, config: ToastMessage) => {
    // An object of its own, so that equal ones can be told apart.
    state.toastQueue.push({ ...config });
  };
  on.addCase(toastShown, (state, { config }) => queue(state, config));
  on.addCase(addToFavourites.done, (state) => queue(state, favouriteAdded));
  on.addCase(removeToast, (state) => {
    state.toastQueue.shift();
  });
  on.addCase(infoHidden, (state, { hide }) => {
    state.hiddenInfoCheckingShoppingcartModal = hide;
  });
});
