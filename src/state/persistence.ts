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

/** Puts the saved slices into the store. */
export const restored = action<{ payload: Kept }>()('APP::RESTORED');

const warn = (error: unknown) => console.warn('sign-in not kept:', error);

/** Reads the saved slices and the token. `auth` is null if the token is missing or belongs to another user. */
async function readSlices(store: Store<AppState>) {
  const kept = readKept(await storage.read(KEY));
  const signIn = await readSignIn();
  if (!kept) return { signIn };
  const now = keptPart(store.getState());
  const slices = KEPT.map((name) => [name, { ...now[name], ...understood(name, kept[name]) }]);
  const auth = wakeAuth(understood('auth', kept.auth), signIn);
  return { signIn, slices: Object.fromEntries(slices) as Kept, auth };
}

/** Restores the saved slices when the app starts. Resolves to false if the storage couldn't be read. */
async function readBack(store: Store<AppState>): Promise<boolean> {
  try {
    const { signIn, slices, auth } = await readSlices(store);
    if (auth) store.dispatch(restored({ payload: { ...slices, auth } }));
    else if (slices) await clearStorage();
    // An iPhone keeps the token when the app is removed. A token can also be left by a sign-in that wasn't
    // finished.
    if (signIn && !auth?.token) await safe.drop(SIGN_IN).catch(warn);
    return true;
  } catch (error) {
    console.warn('stored state not read:', error);
    return false;
  }
}

interface Persistor {
  /** Resolves when the saved slices are in the store, or when there are none that can be read. */
  ready: Promise<void>;
  /** Saves the latest changes now. Otherwise they are saved a moment later. */
  flush(): Promise<void>;
  /**
   * If the user has signed in or out in another browser tab, does the same in this one. Resolves to whether a
   * session has ended or begun here.
   */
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
    // If the storage couldn't be read, the user's data may still be there. Only a new sign-in may overwrite
    // it.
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
      // The token is saved at once, so the slices are too: a browser tab that is opened now needs both.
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
    // The other tab has saved these changes already, so this one must not save them again.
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

/** Deletes everything that is saved on the device when the user signs out or has cancelled her registration. */
export const erasing: Middleware<object, AppState> =
  ({ getState }) =>
  (next) =>
  (act) => {
    if (logoutRequested.match(act as never) || cancelRegistration.done.match(act as never)) {
      erase(tokenOf(getState())).catch((error: unknown) => console.warn('storage not cleared:', error));
    }
    return next(act);
  };
