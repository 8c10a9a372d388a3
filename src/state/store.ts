import {
  configureStore as createStore,
  type Action,
  type Middleware,
  type ThunkAction,
} from '@reduxjs/toolkit';
import { logoutDone, sessionEnded } from './auth/signInFamilies';
import { session } from './core/session';
import { erasing, restored } from './persistence';
import { slices, type AppState } from './slices';

export type { AppState };

/**
 * After a sign-out all slices are reset, also those that are saved on the device. Only payments without an answer stay,
 * for a member who signs in again.
 */
export const rootSlices = (state: AppState | undefined, action: Action): AppState => {
  if (logoutDone.match(action)) {
    const kept: Partial<AppState> = state ? { unanswered: state.unanswered } : {};
    return slices(kept as AppState, action);
  }
  return slices(restored.match(action) && state ? { ...state, ...action.payload } : state, action);
};

interface DispatchPromise {
  <Result>(promise: Promise<AppThunk<Result>>): Promise<Awaited<Result>>;
  <A extends Action>(promise: Promise<A>): Promise<A>;
}

/** When a dispatched promise resolves, its value is dispatched: an action, or a function such as a request. */
const promised: Middleware<DispatchPromise> =
  ({ dispatch }) =>
  (next) =>
  (action) =>
    action instanceof Promise ? action.then((value: Action) => dispatch(value)) : next(action);

export function configureStore(preloadedState?: AppState) {
  const store = createStore({
    reducer: rootSlices,
    preloadedState,
    // Otherwise a browser extension for developers could read the user's token.
    devTools: __DEV__,
    middleware: (standard) =>
      standard({ serializableCheck: false, immutableCheck: false }).concat(promised, erasing),
    // Subscribers must be called after every single action, at once.
    enhancers: (standard) => standard({ autoBatch: false }),
  });
  session.read = () => store.getState().auth;
  session.watch = store.subscribe;
  session.end = (why = 'expired') => void store.dispatch(sessionEnded({ why }));
  return store;
}
export type AppStore = ReturnType<typeof configureStore>;
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, Action>;
