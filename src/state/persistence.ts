import type { Middleware, Store } from '@reduxjs/toolkit';
import { SIGN_IN, clearStorage, safe, storage, storeItem } from '../platform/storage';
import { cancelRegistration, logoutRequested } from './auth/signInFamilies';
import { wakeAuth } from './auth/slice';
import { action } from './core/family';
import type { AppState } from './store';

const KEY = 'root';
const KEPT = ['auth', 'category', 'searches', 'device', 'settings'] as const;
type Kept = Pick<AppState, (typeof KEPT)[number]>;
type Stored = { [Slice in keyof Kept]?: Partial<Kept[Slice]> };

/** From each version of what is kept to the next: what an older app left is changed, never dropped. */
const upgrades: ((older: Stored) => Stored)[] = [];

/** The kept slices are back. */
export const restored = action<{ payload: Kept }>()('APP::RESTORED');

/** What was kept, in today's form; null when there is nothing or it is damaged. */
export function readKept(text: string | null, steps = upgrades): Stored | null {
  try {
    const { version, state } = JSON.parse(text ?? '{}') as { version: number; state?: Stored };
    return state ? steps.slice(version).reduce((older, step) => step(older), state) : null;
  } catch {
    return null;
  }
}
function readSignIn(text: string | null): { token: string; user: number } | null {
  try {
    return JSON.parse(text ?? 'null') as { token: string; user: number } | null;
  } catch {
    return null;
  }
}

const warn = (error: unknown) => console.warn('sign-in not kept:', error);

/** Most slices are as they were at the last writing: the text of each is made once. */
const texts = new WeakMap<object, string>();
function textOf(slice: object): string {
  const text = texts.get(slice) ?? JSON.stringify(slice);
  texts.set(slice, text);
  return text;
}

const pick = (state: AppState) => Object.fromEntries(KEPT.map((slice) => [slice, state[slice]])) as Kept;

/** The token is kept in the safe, with the id of the user it belongs to, and nowhere else. */
const keepSignIn = ({ token, user }: AppState['auth']) =>
  token ? safe.write(SIGN_IN, JSON.stringify({ token, user })) : safe.drop(SIGN_IN);

/** Brings the stored slices into the store; false when the device could not be read. */
async function readBack(store: Store<AppState>): Promise<boolean> {
  let kept: Stored | null;
  let secret: string | null;
  try {
    kept = readKept(await storage.read(KEY));
    secret = await safe.read(SIGN_IN);
  } catch (error) {
    console.warn('stored state not read:', error);
    return false;
  }
  const auth = kept && wakeAuth(kept.auth ?? {}, readSignIn(secret));
  if (kept && auth) {
    const now = pick(store.getState());
    const slices = KEPT.map((slice) => [slice, { ...now[slice], ...kept[slice] }]);
    store.dispatch(restored({ payload: { ...(Object.fromEntries(slices) as Kept), auth } }));
  } else if (kept) {
    await clearStorage();
  }
  // Left by an app that was removed, or by a sign-in that was not finished.
  if (secret && !auth?.token) await safe.drop(SIGN_IN).catch(warn);
  return true;
}

export interface Persistor {
  /** The stored slices are in the store, or there are none that can be read. */
  ready: Promise<void>;
  /** Writes now what waits to be written. */
  flush(): Promise<void>;
}

export function persistStore(store: Store<AppState>): Persistor {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let last = store.getState();

  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    const { auth, ...others } = pick(store.getState());
    const slices = Object.entries({ ...others, auth: { ...auth, token: undefined } });
    const state = slices.map(([name, slice]) => `"${name}":${textOf(slice)}`).join();
    return storeItem(KEY, `{"version":${upgrades.length},"state":{${state}}}`);
  };
  const watch = (readable: boolean) => {
    // What could not be read may still be there: only a new sign-in may take its place.
    let mayWrite = readable;
    store.subscribe(() => {
      const before = last;
      const now = (last = store.getState());
      const otherUser = now.auth.user !== before.auth.user;
      if (otherUser || now.auth.token !== before.auth.token) keepSignIn(now.auth).catch(warn);
      mayWrite ||= now.auth.user !== null;
      if (!mayWrite || KEPT.every((slice) => now[slice] === before[slice])) return;
      if (otherUser) clearTimeout(timer);
      if (otherUser || !timer) timer = setTimeout(flush, otherUser ? 0 : 300);
    });
  };
  const ready = readBack(store).then((readable) => {
    last = store.getState();
    watch(readable);
  });
  return { ready, flush };
}

/** After a sign-out or a cancelled registration nothing of the user is left on the device. */
export const erasing: Middleware = () => (next) => (act) => {
  if (logoutRequested.match(act as never) || cancelRegistration.done.match(act as never)) {
    storage.clear().catch((error: unknown) => console.warn('storage not cleared:', error));
  }
  return next(act);
};
