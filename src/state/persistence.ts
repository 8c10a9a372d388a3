import type { Middleware, Store } from '@reduxjs/toolkit';
import { SIGN_IN, clearStorage, safe, storage, storeItem } from '../platform/storage';
import { isSignedIn } from './auth/selectors';
import { cancelRegistration, logoutDone, logoutRequested } from './auth/signInFamilies';
import { wakeAuth } from './auth/slice';
import { action } from './core/family';
import { KEPT, keptPart, readKept, understood, writeKept, type Kept } from './kept';
import { isOurs, keepSignIn, readSignIn, tokenOf } from './keptSignIn';
import type { AppState } from './slices';

const KEY = 'root';

/** The kept slices are back. */
export const restored = action<{ payload: Kept }>()('APP::RESTORED');

const warn = (error: unknown) => console.warn('sign-in not kept:', error);

/** The slices as they go into the store; `auth` is null when its sign-in is missing or another user's. */
async function readSlices(store: Store<AppState>) {
  const kept = readKept(await storage.read(KEY));
  const signIn = await readSignIn();
  if (!kept) return { signIn };
  const now = keptPart(store.getState());
  const slices = KEPT.map((name) => [name, { ...now[name], ...understood(name, kept[name]) }]);
  const auth = wakeAuth(understood('auth', kept.auth), signIn);
  return { signIn, slices: Object.fromEntries(slices) as Kept, auth };
}

/** Brings the stored slices into the store; false when the device could not be read. */
async function readBack(store: Store<AppState>): Promise<boolean> {
  try {
    const { signIn, slices, auth } = await readSlices(store);
    if (auth) store.dispatch(restored({ payload: { ...slices, auth } }));
    else if (slices) await clearStorage();
    // Left by an app that was removed, or by a sign-in that was not finished.
    if (signIn && !auth?.token) await safe.drop(SIGN_IN).catch(warn);
    return true;
  } catch (error) {
    console.warn('stored state not read:', error);
    return false;
  }
}

interface Persistor {
  /** The stored slices are in the store, or there are none that can be read. */
  ready: Promise<void>;
  /** Writes now what waits to be written. */
  flush(): Promise<void>;
  /** Signs in or out here as another tab of the browser did. Answers what that was, if anything. */
  follow(): Promise<'ended' | 'begun' | undefined>;
}

export function persistStore(store: Store<AppState>): Persistor {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let last = store.getState();
  let following = false;
  let signInKept = Promise.resolve();

  const flush = async () => {
    if (!timer) return;
    clearTimeout(timer);
    timer = undefined;
    await signInKept;
    const state = store.getState();
    if (await isOurs(tokenOf(state)).catch(() => false)) await storeItem(KEY, writeKept(state));
  };
  const watch = (readable: boolean) => {
    // What could not be read may still be there: only a new sign-in may take its place.
    let mayWrite = readable;
    store.subscribe(() => {
      const before = last;
      const now = (last = store.getState());
      if (following) return;
      const otherToken = tokenOf(now) !== tokenOf(before);
      if (otherToken) signInKept = keepSignIn(now, before).catch(warn);
      mayWrite ||= now.auth.user !== null;
      if (!mayWrite || KEPT.every((slice) => now[slice] === before[slice])) return;
      timer ??= setTimeout(flush, 300);
      // Together with the token: a tab that is opened now finds both.
      if (otherToken || now.auth.user !== before.auth.user) queueMicrotask(() => void flush());
    });
  };
  const ready = readBack(store).then((readable) => {
    last = store.getState();
    watch(readable);
  });

  const follow = async () => {
    const own = tokenOf(last);
    const isMember = isSignedIn(last);
    if ((await isOurs(own)) && (isMember || own === null)) return undefined;
    const { signIn, slices, auth } = await readSlices(store);
    const ended = own !== null && signIn?.token !== own;
    const begun = auth && isSignedIn({ auth });
    // What is kept is the other tab's work.
    following = true;
    if (ended) store.dispatch(logoutDone());
    if (begun)
      store.dispatch(restored({ payload: { ...keptPart(store.getState()), device: slices.device, auth } }));
    following = false;
    if (ended) return 'ended';
    return begun ? 'begun' : undefined;
  };
  return { ready, flush, follow };
}

const erase = async (token: string | null) => {
  if (await isOurs(token)) await storage.clear();
};

/** After a sign-out or a cancelled registration nothing of the user is left on the device. */
export const erasing: Middleware<object, AppState> =
  ({ getState }) =>
  (next) =>
  (act) => {
    if (logoutRequested.match(act as never) || cancelRegistration.done.match(act as never)) {
      erase(tokenOf(getState())).catch((error: unknown) => console.warn('storage not cleared:', error));
    }
    return next(act);
  };
