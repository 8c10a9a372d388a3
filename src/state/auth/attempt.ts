import type { RequestOptions } from '../core/client';

let running = new AbortController();

/** Ends the sign-in that still waits for its answer: it changes nothing any more. */
export const endSignIn = (): void => running.abort();

/** For the request of a sign-in. Only one runs at a time: a new one ends the earlier one. */
export function newSignIn(): RequestOptions {
  endSignIn();
  running = new AbortController();
  return { signal: running.signal };
}
