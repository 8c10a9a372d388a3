import { copies } from './copies';
import { disk } from './disk';
import type { Disk } from './disk.types';
import { secret } from './secret';

/** The only key in `safe`. `storage.clear` deletes it too. */
export const SIGN_IN = 'token';

let last: Promise<unknown> = Promise.resolve();

/** Runs the calls to the device's storage one after another, in the order in which they were made. */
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
    // Not in the queue: on a slow phone it takes seconds, and a new sign-in has to be stored without waiting
    // for it.
    copies.clear().catch((error: unknown) => console.warn('copies not cleared:', error));
    return inOrder(async () => {
      // If the encrypted storage fails, the rest must be deleted all the same.
      const dropped = await secret.drop(SIGN_IN).catch((error: unknown) => ({ error }));
      await disk.clear();
      if (dropped) throw dropped.error;
    });
  },
};

/** Never rejects: logs the error and resolves to `instead`. */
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
export const clearStorage = (): Promise<void> => quietly('clearStorage', storage.clear(), undefined);
