import type { Action, ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';
import { unsureText } from '~/base/errorTexts';
import { tellsOfFailure } from '../modal/slice';
import type { AppState } from '../store';
import { DROPPED, isOfSomebodyElse, sendRequest, type ExpectedStatus, type Outcome } from './ask';
import { joinRunning, type Deed } from './deed';
import type { Raw } from './body';
import type { Answer, Failure } from './client';
import { errorMessage, setError, showError } from './failure';
import { getToken, session } from './session';

type Dispatch = ThunkDispatch<AppState, undefined, Action>;
interface Store {
  dispatch: Dispatch;
  getState: () => AppState;
}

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

/** `requested`, `done` and `errored` say what the three actions carry. */
export type Steps<Body, Done, Errored, Requested> = {
  call: (state: AppState) => Promise<Answer<Body>>;
  expect: ExpectedStatus;
  /**
   * What must not be done twice says here how one can see that it is done. It counts as the same deed when it is asked
   * for with the same arguments, unless `of` says otherwise.
   */
  deed?: (store: Store) => Omit<Deed<Body>, 'of'> & { of?: string };
  /** A status with an action of its own, as 409 for "taken". No dialog tells of it. */
  instead?: Record<number, () => Action>;
  /** A good answer may refuse all the same: then this action ends the request, as a failure. */
  refused?: (done: Done) => Action | undefined;
  /** What follows a success; nobody waits for it. */
  after?: (dispatch: Dispatch, done: Done, state: AppState) => void;
  /**
   * The generic error dialog tells the user what the server refused, or that no answer came, or an odd one. Of what
   * she didn't ask for herself it tells of refusals only: an odd answer may mean that there is nothing.
   */
  dialog?: boolean | 'refusals';
  /** A 401 signs the user out and leads to the home page, before the failure is reported or afterwards. */
  signOut?: 'first' | 'afterwards';
  /** Comes before a failure is reported. */
  failing?: () => void;
  /** A failure is written to the console too. */
  log?: boolean;
  /** The answer is the signed-in user's, though the call goes without her token. */
  personal?: boolean;
  /**
   * The answer is a page of a list, or with `append` false its first one. Once the first page is asked for again this
   * answer is dropped. Each request has a list of its own; `of` names one that several share, or one of many.
   */
  list?: { append: boolean; of?: string };
  /** While this holds nothing is sent. */
  unless?: (state: AppState) => boolean;
  /** Whether the store still has a place for the answer. Without one the request ends as if it had failed, unheard. */
  hasPlace?: (state: AppState) => boolean;
} & Fields<'requested', Requested, Requested> &
  Fields<'done', (body: Raw<Body>, state: AppState) => Done, Done> &
  Fields<'errored', (failure: Failure, body?: unknown) => Errored, Errored>;

const begun = new Map<string, number>();
const begunOf = (key: string) => begun.get(key) ?? 0;
/**
 * How often a list was begun: that of a request, or a shared one by its name. Whoever keeps the number can tell later
 * whether it is still the same.
 */
export const timesBegun = (list: { done: { type: string } } | string): number =>
  begunOf(typeof list === 'string' ? list : list.done.type);

/** Answers how to know that a list was begun anew since. */
function pageOf(key: string, append: boolean): () => boolean {
  const now = begunOf(key) + (append ? 0 : 1);
  begun.set(key, now);
  return () => begunOf(key) !== now;
}

/**
 * Carries every request of the store: start, call, success or failure. It never rejects and resolves to the last
 * action, so that a screen acts on the outcome of its own request.
 */
const request =
  <Body, Done extends object, Errored extends object, Requested extends object>(
    types: Types<Done, Errored, Requested> & { done: { type: string } },
    steps: Steps<Body, Done, Errored, Requested>,
    deed: Deed<Body> | undefined,
  ): Request =>
  async (dispatch, getState) => {
    const { call, expect, instead = {}, after, dialog, signOut, failing, log, personal, list } = steps;
    if (steps.unless?.(getState())) return DROPPED;
    const isOld = list && pageOf(list.of ?? types.done.type, list.append);
    if (types.requested) dispatch(types.requested(steps.requested ?? ({} as Requested)));
    let isTooLate = false;
    const asker = personal || deed ? getToken() : undefined;

    const {
      value: done,
      failure,
      body,
      unsure,
    } = await sendRequest(
      () => call(getState()),
      expect,
      (raw): Done | undefined => {
        isTooLate = !(steps.hasPlace?.(getState()) ?? true);
        if (isTooLate) return undefined;
        return steps.done?.(raw, getState()) ?? ({} as Done);
      },
      deed,
    );
    if (isOfSomebodyElse(asker ?? failure.token) || isOld?.()) return DROPPED;
    const { status } = failure;
    const refused = done && steps.refused?.(done);
    if (refused) return dispatch({ ...refused, meta: { status } });
    if (done) {
      const last = dispatch(types.done(done));
      after?.(dispatch, done, getState());
      return last;
    }

    if (log) console.warn(`${types.errored.type}:`, status, failure.data);
    if (signOut === 'first' && status === 401) dispatch(session.end());
    failing?.();
    const other = status === undefined ? undefined : instead[status];
    const failed = other?.() ?? types.errored(steps.errored?.(failure, body) ?? ({} as Errored));
    if (isTooLate) return dispatch(failed);
    const last = dispatch({ ...failed, meta: { status, unsure } });
    if (signOut === 'afterwards' && status === 401) dispatch(session.end());
    const isOdd = status !== undefined && status < 300;
    if (dialog && !other && !(isOdd && dialog === 'refusals') && !tellsOfFailure(getState()))
      dispatch(
        unsure
          ? showError({ payload: { withError: true, error: unsureText } })
          : setError({ error: errorMessage(failure) }),
      );
    return last;
  };

/**
 * Makes the function that sends a request. It carries the types of its actions too: `verifyPin.done.match(last)` asks
 * how it ended.
 */
export const creator = <
  Family,
  Args extends unknown[],
  Body,
  Done extends object,
  Errored extends object,
  Requested extends object,
>(
  types: Family & Types<Done, Errored, Requested> & { done: { type: string } },
  steps: (...args: Args) => Steps<Body, Done, Errored, Requested>,
): ((...args: Args) => Request) & Family =>
  Object.assign(
    (...args: Args): Request =>
      (dispatch, getState) => {
        const own = steps(...args);
        const found = own.deed?.({ dispatch, getState });
        const deed = found && { of: `${types.done.type} ${JSON.stringify(args)}`, ...found };
        return joinRunning(deed?.of, () => request(types, own, deed)(dispatch, getState, undefined));
      },
    types as Family,
  );
