/*
 * Joins the slices into the one reducer of the store. Every action reaches every slice, so one
 * action can change several parts: when a favourite was added, `settingsSlice` queues a toast for
 * it. A slice sees only its own part of the state, so whatever it needs from another part must
 * come with the action. The key decides where a part is found, not the reducer's name: `uploadOf`
 * reads `sell`, so renaming that key would break it.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { appSlice } from './app/slice';
import { authSlice } from './auth/slice';
import { brandSlice } from './brand/slice';
import { categorySlice } from './category/slice';
import { checkoutSlice } from './checkout/slice';
import { unansweredSlice } from './checkout/unanswered';
import { colorsSlice } from './colors/slice';
import { deviceSlice } from './device/slice';
import { favoritesSlice } from './favorites/slice';
import { financialSlice } from './financial/slice';
import { homeSlice } from './home/slice';
import { modalSlice } from './modal/slice';
import { myAccountSlice } from './myAccount/slice';
import { orderSlice } from './order/slice';
import { partnerSlice } from './partner/slice';
import { permissionsSlice } from './permissions/slice';
import { productSlice } from './product/slice';
import { profileSlice } from './profile/slice';
import { searchesSlice } from './searches/slice';
import { sellSlice } from './sell/slice';
import { settingsSlice } from './settings/slice';
import { shippingSlice } from './shipping/slice';
import { sizeSlice } from './size/slice';
import { tagsSlice } from './tags/slice';
import { ticketsSlice } from './tickets/slice';
import { userSlice } from './users/slice';

/** The reducer of the store. `authSlice` keeps `state.auth`, and so on. */
export const slices = combineReducers({
  app: appSlice,
  auth: authSlice,
  sell: sellSlice,
  category: categorySlice,
  home: homeSlice,
  shipping: shippingSlice,
  profile: profileSlice,
  brand: brandSlice,
  size: sizeSlice,
  product: productSlice,
  user: userSlice,
  checkout: checkoutSlice,
  unanswered: unansweredSlice,
  myAccount: myAccountSlice,
  order: orderSlice,
  searches: searchesSlice,
  financial: financialSlice,
  modal: modalSlice,
  tickets: ticketsSlice,
  device: deviceSlice,
  tags: tagsSlice,
  colors: colorsSlice,
  partner: partnerSlice,
  permissions: permissionsSlice,
  settings: settingsSlice,
  favorites: favoritesSlice,
});
/**
 * Derived from the reducers, so a slice that is added above appears here by itself, and a renamed
 * key becomes a type error wherever the old one is read.
 */
export type AppState = ReturnType<typeof slices>;
