import type { Failure } from './client';
import { action } from './family';

/** Returns whether it tells the user of this failure. */
type Watcher = (failure: Failure) => boolean;
const watchers = new Set<Watcher>();

/** Calls back for failed requests, as `report` says. Returns the function that unsubscribes. */
export function watchFailures(watcher: Watcher): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** The status of a request that is refused because the seller has blocked the user. */
const BLOCKED = 419;
/**
 * Tells the watchers that a request has failed, unless it is quiet. If the request has a deed, its page shows
 * the failure by itself. Then the watchers are told only if a seller has blocked the user: the app has one
 * dialog for that. Returns whether one of them tells the user.
 */
export function report(failure: Failure, ofDeed: boolean): true | undefined {
  if (failure.told) return true;
  if (failure.quiet || (ofDeed && failure.status !== BLOCKED)) return undefined;
  return [...watchers].filter((watcher) => watcher(failure)).length > 0 || undefined;
}

let reading = 0;
/** Called when a dialog about a failure opens. Returns the function to call when it closes. */
export function beginReading(): () => void {
  reading += 1;
  return () => void (reading -= 1);
}
/**
 * Whether the user is reading that something has failed. Then the app doesn't open another dialog about the server,
 * which has probably the same cause. If a page waits for the request, the page tells her of it.
 */
export const isReading = (): boolean => reading > 0;

type Body = { message?: unknown; error?: { exception?: unknown } } | null | undefined;

/** How the server describes a failure: the first exception, or the exception's data, or else the whole body. */
export function errorBody({ data }: Failure): unknown {
  const exception = (data as Body)?.error?.exception;
  if (Array.isArray(exception) && exception.length) return exception[0];
  return (exception as { data?: unknown } | undefined)?.data ?? data;
}

export const errorMessage = ({ data }: Failure): string | null => {
  const message = (data as Body)?.message;
  return typeof message === 'string' ? message : null;
};

/**
 * Whether our server has refused a request. Its errors have a message or a record `error`. Without them, such a status comes
 * from something on the way, for example a proxy, and says nothing of the request.
 */
export function isRefusal(failure: Failure): boolean {
  const { status = 0, data } = failure;
  const error = (data as Body)?.error;
  const isOurs = errorMessage(failure) !== null || (!!error && typeof error === 'object');
  return status >= 400 && status < 500 && isOurs;
}

/** What the outcome of a request says of its failure. */
export const metaOf = (failure: Failure) => ({
  status: failure.status,
  message: errorMessage(failure),
  refused: isRefusal(failure) || undefined,
});

export interface Problem {
  errMessage: string;
}
/** The `errored` step of a request whose page shows the failure by itself. */
export const problem = (failure: Failure): { payload: Problem } => ({
  payload: { errMessage: errorMessage(failure) ?? 'Algo salió mal. Vuelve a intentarlo' },
});

/** Opens the generic error dialog with this text. */
export const showError = action<{ payload: { error: string } }>()('USERS::SET_ERROR');
