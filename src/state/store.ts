import {
  combineReducers,
  configureStore as createStore,
  type Action,
  type Middleware,
  type ThunkAction,
} from '@reduxjs/toolkit';
import { appSlice } from './app/slice';
import { authSlice } from './auth/slice';
import { logoutDone } from './auth/signInFamilies';
import { brandSlice } from './brand/slice';
import { categorySlice } from './category/slice';
import { checkoutSlice } from './checkout/slice';
import { colorsSlice } from './colors/slice';
import { session } from './core/session';
import { deviceSlice } from './device/slice';
import { favoritesSlice } from './favorites/slice';
import { financialSlice } from './financial/slice';
import { homeSlice } from './home/slice';
import { modalSlice } from './modal/slice';
import { myAccountSlice } from './myAccount/slice';
import { orderSlice } from './order/slice';
import { permissionsSlice } from './permissions/slice';
import { erasing, restored } from './persistence';
import { productSlice } from './product/slice';
import { profileSlice } from './profile/slice';
import { searchesSlice } from './searches/slice';
import { settingsSlice } from './settings/slice';
import { shippingSlice } from './shipping/slice';
import { sizeSlice } from './size/slice';
import { tagsSlice } from './tags/slice';
import { userSlice } from './users/slice';

/** Stands for a slice until it gets its fields. */
const empty = (state: object = {}): object => state;

const slices = combineReducers({
  app: appSlice,
  auth: authSlice,
  sell: empty,
  category: categorySlice,
  buy: empty,
  home: homeSlice,
  shipping: shippingSlice,
  profile: profileSlice,
  brand: brandSlice,
  size: sizeSlice,
  product: productSlice,
  user: userSlice,
  checkout: checkoutSlice,
  myAccount: myAccountSlice,
  order: orderSlice,
  notification: empty,
  searches: searchesSlice,
  financial: financialSlice,
  modal: modalSlice,
  tickets: empty,
  device: deviceSlice,
  tags: tagsSlice,
  colors: colorsSlice,
  partner: empty,
  permissions: permissionsSlice,
  settings: settingsSlice,
  favorites: favoritesSlice,
});
export type AppState = ReturnType<typeof slices>;

/** After a sign-out every slice starts anew, the kept ones too. */
export const rootSlices = (state: AppState | undefined, action: Action): AppState => {
  if (logoutDone.match(action)) return slices(undefined, action);
  if (restored.match(action) && state) return slices({ ...state, ...action.payload }, action);
  return slices(state, action);
};

interface DispatchPromise {
  <Result>(promise: Promise<AppThunk<Result>>): Promise<Awaited<Result>>;
  <A extends Action>(promise: Promise<A>): Promise<A>;
}
/** A dispatched promise is waited for; what it gives is dispatched in its place. */
const promised: Middleware<DispatchPromise> =
  ({ dispatch }) =>
  (next) =>
  (act) =>
    act instanceof Promise ? act.then((value: Action) => dispatch(value)) : next(act);

export function configureStore(preloadedState?: AppState) {
  const store = createStore({
    reducer: rootSlices,
    preloadedState,
    // A browser's tool for developers would be shown every token.
    devTools: __DEV__,
    middleware: (standard) =>
      standard({ serializableCheck: false, immutableCheck: false }).concat(promised, erasing),
    // Subscribers see every single state, at once.
    enhancers: (standard) => standard({ autoBatch: false }),
  });
  session.read = () => store.getState().auth;
  return store;
}
export type AppStore = ReturnType<typeof configureStore>;
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, Action>;
