import { createReducer } from '@reduxjs/toolkit';
import { action } from '../core/family';
import { addToFavourites } from '../profile/families';

/** A short message that slides over the page. */
export interface ToastMessage {
  message: string;
  type: 'zof' | 'warning' | 'error';
  /** How long the message stays, in milliseconds. 4000 by default. */
  duration?: number;
  /** "top" by default. */
  position?: 'top' | 'bottom';
  /** A link to a page, or an icon that closes the message at once. */
  extra?:
    | { type: 'action'; label: string; action: 'goToFavorites' | 'goToCart'; color?: string }
    | { type: 'close' };
}

interface SettingsState {
  /** The first one is shown. */
  toastQueue: ToastMessage[];
  /** The user has closed the dialog "NUEVO!" of the cart, so it isn't shown again. */
  hiddenInfoCheckingShoppingcartModal: boolean;
}
const initial: SettingsState = {
  toastQueue: [],
  hiddenInfoCheckingShoppingcartModal: false,
};

const toastShown = action<{ config: ToastMessage }>()('SHOW_TOAST');
export const showToast = (config: ToastMessage) => toastShown({ config });
/** Tells the user what became of something important while she is doing something else. */
export const showNews = (message: string, position?: ToastMessage['position']) =>
  showToast({ message, type: 'warning', duration: 8000, position, extra: { type: 'close' } });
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
    // A copy, so that the same message twice in a row is two objects, and is shown twice.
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
