import type { RequestOptions } from '../core/client';

let running = new AbortController();

/** Aborts the running request of a sign-in, so that a late response doesn't sign the user in. */
export const endSignIn = (): void => running.abort();

/** The options for the request of a new sign-in. Aborts the earlier one, because only one may run at a time. */
export function newSignIn(): RequestOptions {
  endSignIn();
  running = new AbortController();
  return { signal: running.signal };
}
