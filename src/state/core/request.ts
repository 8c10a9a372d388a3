import type { Action, ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';
import { devToolClient } from '../../platform/devTool';
import type { Answer, Failure } from './client';
import { errorMessage, setError } from './failure';
import { session } from './session';

type Dispatch = ThunkDispatch<unknown, undefined, Action>;
export type Request = ThunkAction<Promise<Action>, unknown, undefined, Action>;

interface Types<Done, Errored, Requested> {
  /** Some requests run without a word. */
  requested?: (fields: Requested) => Action;
  done: (fields: Done) => Action;
  errored: (fields: Errored) => Action;
}

/** A step may be left out when its action carries nothing that has to be there. */
type Fields<Name extends string, Step, Needed> = object extends Needed
  ? { [N in Name]?: Step }
  : { [N in Name]: Step };

type Steps<Body, Done, Errored, Requested> = {
  call: () => Promise<Answer<Body>>;
  /** The statuses that count as success; any other is a failure. */
  expect: number | number[] | 'any';
  /** A status with an action of its own, as 409 for "taken". */
  instead?: Record<number, () => Action>;
  /** What follows a success; nobody waits for it. */
  after?: (dispatch: Dispatch, body: Body) => void;
  /** The generic error dialog tells the user of a failure. */
  dialog?: boolean;
  /** A 401 signs the user out and leads to the home page, before the failure is reported. */
  signOut?: boolean;
} & Fields<'asked', Requested, Requested> &
  Fields<'done', (body: Body) => Done, Done> &
  Fields<'errored', (failure: Failure) => Errored, Errored>;

/** The answer belongs to a user who has left since: it changed nothing. */
export const DROPPED: Action = { type: 'DROPPED' };

const isOfSomebodyElse = ({ token }: { token?: string }) =>
  token !== undefined && token !== String(session.read().token);

/**
 * Carries every request of the store: start, call, success or failure. It never rejects and resolves to the last
 * action, so that a screen acts on the outcome of its own request.
 */
export const request =
  <Body, Done extends object, Errored extends object, Requested extends object>(
    types: Types<Done, Errored, Requested>,
    steps: Steps<Body, Done, Errored, Requested>,
  ): Request =>
  async (dispatch) => {
    const { call, expect, instead = {}, after, dialog, signOut } = steps;
    if (types.requested) dispatch(types.requested(steps.asked ?? ({} as Requested)));

    // Only the call and the reading of its answer are guarded: a fault in a slice must not come out as a second failure.
    let outcome: Answer<Body> | Failure = {};
    let done: Done | undefined;
    try {
      const answer = await call();
      outcome = answer;
      if (expect === 'any' || [expect].flat().includes(answer.status)) {
        done = steps.done?.(answer.data) ?? ({} as Done);
      }
    } catch (failure) {
      if (failure instanceof Error) devToolClient.error('request not sent or not understood:', failure);
      else outcome = failure as Failure;
    }

    if (isOfSomebodyElse(outcome)) return DROPPED;
    if (done) {
      const last = dispatch(types.done(done));
      after?.(dispatch, (outcome as Answer<Body>).data);
      return last;
    }
    if (signOut && outcome.status === 401) dispatch(session.end());
    const other = outcome.status === undefined ? undefined : instead[outcome.status];
    const last = dispatch(other?.() ?? types.errored(steps.errored?.(outcome) ?? ({} as Errored)));
    if (dialog) dispatch(setError({ error: errorMessage(outcome) }));
    return last;
  };
