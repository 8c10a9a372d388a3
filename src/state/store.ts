import { configureStore as createStore, type Action, type ThunkAction } from '@reduxjs/toolkit';
import { logoutDone } from './auth/signInFamilies';
import { session } from './core/session';
import { erasing, restored } from './persistence';
import { slices, type AppState } from './slices';

export type { AppState };

/** After a sign-out every slice starts anew, the kept ones too. */
export const rootSlices = (state: AppState | undefined, action: Action): AppState => {
  if (logoutDone.match(action)) return slices(undefined, action);
  if (restored.match(action) && state) return slices({ ...state, ...action.payload }, action);
  return slices(state, action);
};

export function configureStore(preloadedState?: AppState) {
  const store = createStore({
    reducer: rootSlices,
    preloadedState,
    // A browser's tool for developers would be shown every token.
    devTools: __DEV__,
    middleware: (standard) => standard({ serializableCheck: false, immutableCheck: false }).concat(erasing),
    // Subscribers see every single state, at once.
    enhancers: (standard) => standard({ autoBatch: false }),
  });
  session.read = () => store.getState().auth;
  return store;
}
export type AppStore = ReturnType<typeof configureStore>;
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, Action>;
