import {
  configureStore as createStore,
  type Action,
  type Middleware,
  type ThunkAction,
} from '@reduxjs/toolkit';
import { isSignedIn } from './auth/selectors';
import { logoutDone } from './auth/signInFamilies';
import { session } from './core/session';
import { erasing, restored } from './persistence';
import { giveBack, leave } from './sell/left';
import { slices, type AppState } from './slices';

export type { AppState };

/**
 * After a sign-out all slices are reset, also those that are saved on the device. Two things stay for a member who signs
 * in again at once: her payments without an answer, and what she was publishing when her session expired.
 */
export const rootSlices = (state: AppState | undefined, action: Action): AppState => {
  if (logoutDone.match(action)) {
    const { expired } = action;
    const kept: Partial<AppState> = state
      ? {
          unanswered: state.unanswered,
          left: expired === undefined ? null : leave(expired, state.sell),
        }
      : {};
    return slices(kept as AppState, action);
  }
  const before = restored.match(action) && state ? { ...state, ...action.payload } : state;
  const next = slices(before, action);
  const { left, sell, auth } = next;
  return left && isSignedIn(next) ? { ...next, left: null, sell: giveBack(sell, left, auth.user) } : next;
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
  return store;
}
export type AppStore = ReturnType<typeof configureStore>;
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, Action>;
