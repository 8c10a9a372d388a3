import type { Action, ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';
import { devToolClient } from '~/platform/devTool';
import type { Answer, Failure } from './client';
import { errorMessage, setError } from './failure';
import { session } from './session';
import type { AppState } from '../store';

type Dispatch = ThunkDispatch<AppState, undefined, Action>;

/** The last action of a request. `meta` tells the status of a failure; none when no answer came. */
export type Outcome = Action & { meta?: { status?: number } };
export type Request = ThunkAction<Promise<Outcome>, AppState, undefined, Action>;

interface Types<Done, Errored, Requested> {
  /** Some requests run without a word. */
  requested?: (fields: Requested) => Action;
  done: (fields: Done) => Action;
  errored: { (fields: Errored): Action; type: string };
}

/** A step may be left out when its action carries nothing that has to be there. */
type Fields<Name extends string, Step, Needed> = object extends Needed
  ? { [N in Name]?: Step }
  : { [N in Name]: Step };

/**
 * `done` says what a success carries. Where it takes the body apart, as in `({ ...user })` or `([...products])`, a
 * body of another kind is a failure and never reaches the store. A body of mere text counts as none.
 */
type Steps<Body, Done, Errored, Requested> = {
  call: () => Promise<Answer<Body>>;
  /** The statuses that count as success; any other is a failure. */
  expect: number | number[] | 'any';
  /** A status with an action of its own, as 409 for "taken". */
  instead?: Record<number, () => Action>;
  /** What follows a success; nobody waits for it. */
  after?: (dispatch: Dispatch, body: Body) => void;
  /** The generic error dialog tells the user what the server refused, or that it didn't answer. */
  dialog?: boolean;
  /** A 401 signs the user out and leads to the home page, before the failure is reported. */
  signOut?: boolean;
  /** Comes before a failure is reported. */
  failing?: () => void;
  /** A failure is written to the console too. */
  log?: boolean;
  /** The answer is the signed-in user's, though the call goes without her token. */
  hers?: boolean;
  /** The list that the answer is a page of. Once its first page is asked for again, this answer is dropped. */
  list?: { name: string; append: boolean };
  /** Whether the store still has a place for the answer; it is a failure without one. */
  fits?: (state: AppState) => boolean;
} & Fields<'asked', Requested, Requested> &
  Fields<'done', (body: Body) => Done, Done> &
  Fields<'errored', (failure: Failure, body?: Body) => Errored, Errored>;

/** The answer belongs to a user who has left, or to an older question: it changed nothing. */
export const DROPPED: Action = { type: 'DROPPED' };

const begun = new Map<string, number>();
/** How often a list was begun: whoever keeps the number can tell later whether the list is still the same. */
export const timesBegun = (list: string): number => begun.get(list) ?? 0;

/** Answers how to know that a list was begun anew since. */
function pageOf({ name, append }: { name: string; append: boolean }): () => boolean {
  const now = timesBegun(name) + (append ? 0 : 1);
  begun.set(name, now);
  return () => timesBegun(name) !== now;
}

const isOfSomebodyElse = (token?: string) => token !== undefined && token !== String(session.read().token);

/**
 * Carries every request of the store: start, call, success or failure. It never rejects and resolves to the last
 * action, so that a screen acts on the outcome of its own request.
 */
export const request =
  <Body, Done extends object, Errored extends object, Requested extends object>(
    types: Types<Done, Errored, Requested>,
    steps: Steps<Body, Done, Errored, Requested>,
  ): Request =>
  async (dispatch, getState) => {
    const { call, expect, instead = {}, after, dialog, signOut, failing, log, hers, list, fits } = steps;
    const isOld = list && pageOf(list);
    if (types.requested) dispatch(types.requested(steps.asked ?? ({} as Requested)));
    const asker = hers ? String(session.read().token) : undefined;

    // Only the call and the reading of its answer are guarded: a fault in a slice must not come out as a second failure.
    let answer: Answer<Body> | undefined;
    let outcome: Failure = {};
    let done: Done | undefined;
    try {
      answer = await call();
      // Of a good answer that wasn't expected only the status counts: it tells of no error.
      outcome = { status: answer.status, token: answer.token };
      const isGood = expect === 'any' || [expect].flat().includes(answer.status);
      // A text taken apart would pass for a list of letters.
      const body = typeof answer.data === 'string' ? (null as Body) : answer.data;
      if (isGood && (fits?.(getState()) ?? true)) done = steps.done?.(body) ?? ({} as Done);
    } catch (failure) {
      if (failure instanceof Error) devToolClient.error('request not sent or not understood:', failure);
      else outcome = failure as Failure;
      if (log) console.warn(`${types.errored.type}:`, outcome.status, outcome.data);
    }

    if (isOfSomebodyElse(asker ?? outcome.token) || isOld?.()) return DROPPED;
    if (answer && done) {
      const last = dispatch(types.done(done));
      after?.(dispatch, answer.data);
      return last;
    }
    if (signOut && outcome.status === 401) dispatch(session.end());
    failing?.();
    const { status } = outcome;
    const other = status === undefined ? undefined : instead[status];
    const failed = other?.() ?? types.errored(steps.errored?.(outcome, answer?.data) ?? ({} as Errored));
    const last = dispatch({ ...failed, meta: { status } });
    if (dialog && !answer) dispatch(setError({ error: errorMessage(outcome) }));
    return last;
  };

export const isFailure = ({ meta }: Outcome): boolean => meta !== undefined;

/** No answer came, or one that says that the server is at fault: nothing that the user typed is wrong. */
export const isServersFault = ({ meta }: Outcome): boolean =>
  meta !== undefined && (meta.status ?? 500) >= 500;
