import type { Middleware, Store } from '@reduxjs/toolkit';
import { SIGN_IN, clearStorage, safe, storage, storeItem } from '../platform/storage';
import { browserTabs } from '../platform/tabs';
import { isSignedIn } from './auth/selectors';
import { cancelRegistration, logoutDone, logoutRequested } from './auth/signInFamilies';
import { renew, wakeAuth } from './auth/slice';
import { action } from './core/family';
import { KEPT, keptPart, readKept, understood, writeKept, type Kept } from './kept';
import { isOurs, keepSignIn, readSignIn, tokenOf } from './keptSignIn';
import type { AppState } from './slices';

const KEY = 'root';

/** Puts the saved slices into the store. */
export const restored = action<{ payload: Kept }>()('APP::RESTORED');

const warn = (error: unknown) => console.warn('sign-in not kept:', error);

/** Settles when the data of the last user is deleted. */
let erased: Promise<unknown> = Promise.resolve();
/** One after another, because somebody may sign in while the last user's sign-in is still being deleted. */
const keepAfter = (earlier: Promise<void>, ...states: Parameters<typeof keepSignIn>) =>
  Promise.all([earlier, erased])
    .then(() => keepSignIn(...states))
    .catch(warn);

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
   * session has ended or begun here, or goes on with the token of the other tab.
   */
  follow(): Promise<'ended' | 'begun' | 'renewed' | undefined>;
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
      const now = store.getState();
      // A member who signs in again with a PIN has to choose a password first. Until then the saved sign-in stays.
      if (now.auth.signInPending && isSignedIn(now)) return;
      last = now;
      if (following) return;
      const otherToken = tokenOf(now) !== tokenOf(before);
      if (otherToken) signInKept = keepAfter(signInKept, now, before);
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
    const renewed = isMember && signIn?.user === last.auth.user;
    const ended = own !== null && !renewed && signIn?.token !== own;
    const begun = auth && !renewed && isSignedIn({ auth });
    const put = (payload: Partial<Kept>) =>
      store.dispatch(restored({ payload: { ...keptPart(store.getState()), ...payload } }));
    // The other tab has saved these changes already, so this one must not save them again.
    following = true;
    if (ended) store.dispatch(logoutDone());
    if (begun) put({ device: slices.device, auth });
    if (renewed) put({ auth: renew(store.getState().auth, signIn.token) });
    following = false;
    if (renewed) return 'renewed';
    if (ended) return 'ended';
    return begun ? 'begun' : undefined;
  };
  return { ready, flush, follow };
}

/** In another browser tab somebody else may have signed in. Her data stays. */
async function erase({ auth }: AppState) {
  const kept = browserTabs.areShared ? await readSignIn() : null;
  if (!kept || kept.user === auth.user) await storage.clear();
}

/** Deletes everything that is saved on the device when the user signs out or has cancelled her registration. */
export const erasing: Middleware<object, AppState> =
  ({ getState }) =>
  (next) =>
  (act) => {
    if (logoutRequested.match(act as never) || cancelRegistration.done.match(act as never)) {
      erased = erase(getState()).catch((error: unknown) => console.warn('storage not cleared:', error));
    }
    return next(act);
  };
