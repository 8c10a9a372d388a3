import { modalErrors } from '~/base/errorTexts';
import type { Failure } from './client';
import { action } from './family';

const watchers = new Set<(failure: Failure) => void>();

/** Hears of every failed call that isn't quiet, beside its caller. Answers how to stop that. */
export function watchFailures(watcher: (failure: Failure) => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

const BLOCKED = 419;
/** Whoever asked for a deed says herself what became of it; that a seller keeps the user out is told by the app alone. */
export function report(failure: Failure, ofDeed: boolean): void {
  if (failure.quiet || (ofDeed && failure.status !== BLOCKED)) return;
  watchers.forEach((watcher) => watcher(failure));
}

type Body = { message?: unknown; error?: { exception?: unknown; code?: unknown } } | null | undefined;

/** What the server says of a failure: the first exception, else the exception's data, else the whole answer. */
export function errorBody({ data }: Failure): unknown {
  const exception = (data as Body)?.error?.exception;
  if (Array.isArray(exception) && exception.length) return exception[0];
  return (exception as { data?: unknown } | undefined)?.data ?? data;
}

export const errorMessage = ({ data }: Failure): string | null => {
  const message = (data as Body)?.message;
  return typeof message === 'string' ? message : null;
};

export interface Problem {
  errCode: number;
  errMessage: string;
}
/** What a failure carries for a page that tells of it itself; the code may stand in an answer that seemed good. */
export function problem(failure: Failure, body: unknown = failure.data): { payload: Problem } {
  const code = (body as Body)?.error?.code;
  const errCode = typeof code === 'number' ? code : 400;
  return {
    payload: { errCode, errMessage: errorMessage(failure) ?? 'Algo salió mal. Vuelve a intentarlo' },
  };
}

/** Opens the generic error dialog with this text. */
export const showError = action<{ payload: { withError: true; error: string } }>()('USERS::SET_ERROR');

/** The same with a message of the server, in the words of the app. */
export const setError = ({ error }: { error: string | null }) =>
  showError({ payload: { withError: true, error: modalErrors(error) } });
