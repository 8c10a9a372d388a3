import { copies } from './copies';
import { disk } from './disk';
import type { Disk } from './disk.types';
import { secret } from './secret';

/** The one name in the safe. It goes with everything else when the storage is cleared. */
export const SIGN_IN = 'token';

let last: Promise<unknown> = Promise.resolve();

/** What touches the device's storage runs one after another, in the order in which it was asked. */
function inOrder<T>(step: () => Promise<T>): Promise<T> {
  const next = last.then(step);
  last = next.catch(() => undefined);
  return next;
}
const queued = (store: Disk): Disk => ({
  read: (key) => inOrder(() => store.read(key)),
  write: (key, value) => inOrder(() => store.write(key, value)),
  drop: (key) => inOrder(() => store.drop(key)),
});

export const safe = queued(secret);
export const storage = {
  ...queued(disk),
  clear: () => {
    // On a slow phone that takes seconds: a new sign-in must not wait for it to be kept.
    copies.clear().catch((error: unknown) => console.warn('copies not cleared:', error));
    return inOrder(async () => {
      // A safe that refuses must not keep the rest from going.
      const dropped = await secret.drop(SIGN_IN).catch((error: unknown) => ({ error }));
      await disk.clear();
      if (dropped) throw dropped.error;
    });
  },
};

/** A failure is told to the developer and becomes `instead`. */
const quietly = async <T>(name: string, work: Promise<T>, instead: T): Promise<T> => {
  try {
    return await work;
  } catch (error) {
    console.warn(`${name} error:`, error);
    return instead;
  }
};

export const storeItem = (key: string, value: unknown): Promise<void> =>
  quietly(
    'storeItem',
    storage.write(key, typeof value === 'string' ? value : JSON.stringify(value)),
    undefined,
  );
export const retriveItem = async (key: string): Promise<string | null> =>
  (await quietly('retriveItem', storage.read(key), null)) || null;
export const deleteItem = (key: string): Promise<void> => quietly('deleteItem', storage.drop(key), undefined);
export const clearStorage = (): Promise<void> => quietly('clearStorage', storage.clear(), undefined);
