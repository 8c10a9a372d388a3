import type { Action, ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';
import type { AppState } from '../store';
import { DROPPED, failureText, sendRequest, type Asked, type ExpectedStatus, type Outcome } from './ask';
import { joinRunning, type Deed } from './deed';
import type { Raw } from './body';
import type { Answer, Failure } from './client';
import { metaOf, showError } from './failure';
import { getUser, isOfSomebodyElse } from './session';

type Dispatch = ThunkDispatch<AppState, undefined, Action>;
interface Store {
  dispatch: Dispatch;
  getState: () => AppState;
}

export type Request = ThunkAction<Promise<Outcome>, AppState, undefined, Action>;
/** A request that is sent with `ask` and needs the store, for example for its deed. A page dispatches it too. */
export type Asking<Value = true> = ThunkAction<Promise<Asked<Value>>, AppState, undefined, Action>;
/** For code that sends requests of both kinds. */
export type AnyRequest = ThunkAction<Promise<Outcome | Asked<unknown>>, AppState, undefined, Action>;

interface Types<Done, Errored, Requested> {
  /** Left out if nobody needs to know that the request has started. */
  requested?: (fields: Requested) => Action;
  done: (fields: Done) => Action;
  errored: { (fields: Errored): Action; type: string };
}

/** A step is optional if its action has no required fields. */
type Fields<Name extends string, Step, Needed> = object extends Needed
  ? { [N in Name]?: Step }
  : { [N in Name]: Step };

/** Describes a request. `requested`, `done` and `errored` give the fields of its three actions. */
export type Steps<Body, Done, Errored, Requested> = {
  call: (state: AppState) => Promise<Answer<Body>>;
  expect: ExpectedStatus;
  /**
   * For a request that must not be carried out twice. `of` can be left out: then calls with the same
   * arguments count as retries of the same request.
   */
  deed?: (store: Store) => Omit<Deed<Body>, 'of'> & { of?: string };
  /** Actions for single statuses, dispatched instead of `errored`, without a dialog: `{ 409: existPhone }`. */
  instead?: Record<number, () => Action>;
  /**
   * For a response that can mean a refusal although its status is good. Returns the action that is then
   * dispatched instead of `done`; the request counts as failed.
   */
  refused?: (done: Done) => Action | undefined;
  /** Called after a success, before `done` is dispatched. */
  before?: (dispatch: Dispatch, done: Done, state: AppState) => void;
  /** Called after a success. The request doesn't wait for what it starts. */
  after?: (dispatch: Dispatch, done: Done, state: AppState) => void;
  /**
   * Opens the generic error dialog after a failure, unless the app already tells the user of it. Use "refusals" for
   * data: then the dialog opens only if the server has refused to send it. If no response came, or none that can be
   * read, the page says so itself, with a button to retry.
   */
  dialog?: boolean | 'refusals';
  /** Called after a failure, before `errored` is dispatched. */
  failing?: () => void;
  /** Also writes failures to the console. */
  log?: boolean;
  /**
   * Ignores the response if another user has signed in meanwhile. Only needed for requests that are sent
   * without a token: for all others this is always so.
   */
  personal?: boolean;
  /**
   * For a request that loads a page of a list. `append` is false for the first page. When the first page is
   * requested again, the responses to earlier requests are ignored. By default each creator has one list.
   * `of` names the list if several creators load it, or if one creator loads many, for example the comments
   * of each product.
   */
  list?: { append: boolean; of?: string };
  /** If it returns true, the request isn't sent. */
  unless?: (state: AppState) => boolean;
  /**
   * Whether the store still has a place for the response, for example the product that it belongs to. If not,
   * `errored` is dispatched, but the outcome doesn't count as a failure and no dialog opens.
   */
  hasPlace?: (state: AppState) => boolean;
} & Fields<'requested', Requested, Requested> &
  Fields<'done', (body: Raw<Body>, state: AppState) => Done, Done> &
  Fields<'errored', (failure: Failure) => Errored, Errored>;

/** The creator that loads a list, or the name in its step `list.of`. */
export type ListKey = { done: { type: string } } | string;
const keyOf = (list: ListKey) => (typeof list === 'string' ? list : list.done.type);

/** How often the first page of each list was requested. */
const begun = new Map<string, number>();
/** The newest request for a page of each list, while it runs. */
const running = new Map<string, symbol>();
/**
 * How often the first page of a list was requested. If the number has changed, the store no longer has the
 * list that you have loaded.
 */
export const timesBegun = (list: ListKey): number => begun.get(keyOf(list)) ?? 0;
/** Whether a page of a list is being loaded. Components use `useIsLoading`. */
export const isLoading = (list: ListKey): boolean => running.has(keyOf(list));

/**
 * Notes the request for a page. The function that it returns notes its end, and tells whether the first page was
 * requested since.
 */
function pageOf(key: string, append: boolean): () => boolean {
  const page = Symbol(key);
  const now = timesBegun(key) + (append ? 0 : 1);
  begun.set(key, now);
  running.set(key, page);
  return () => {
    if (running.get(key) === page) running.delete(key);
    return timesBegun(key) !== now;
  };
}

/** Whether a response has reported an error. If not, no response came, or none that can be read. */
const isError = (status = 0) => status >= 300;

/** The action that opens the general error dialog for a failure. */
export const showFailure = (last: Outcome | Asked<unknown>) =>
  showError({ payload: { error: failureText(last) } });

/**
 * Does for `ask` what the step `dialog: 'refusals'` does for a creator:
 *
 *     export const getStates = () => withDialog(() => ask(shippingGeoService.getStates, list));
 */
export const withDialog =
  <Value>(send: () => Promise<Asked<Value>>): Asking<Value> =>
  async (dispatch) => {
    const last = await send();
    if (last.meta?.told || !isError(last.meta?.status)) return last;
    dispatch(showFailure(last));
    return { meta: { ...last.meta, told: true } };
  };

/**
 * Dispatches `requested`, sends the request, and then dispatches `done` or `errored`. Never rejects. Resolves
 * to the last action, so that a screen knows how its own request has ended.
 */
const request =
  <Body, Done extends object, Errored extends object, Requested extends object>(
    types: Types<Done, Errored, Requested> & { done: { type: string } },
    steps: Steps<Body, Done, Errored, Requested>,
    deed: Deed<Body> | undefined,
  ): Request =>
  async (dispatch, getState) => {
    const { call, expect, instead = {}, after, dialog, failing, log, personal, list } = steps;
    if (steps.unless?.(getState())) return DROPPED;
    const endPage = list && pageOf(list.of ?? types.done.type, list.append);
    if (types.requested) dispatch(types.requested(steps.requested ?? ({} as Requested)));
    let isTooLate = false;
    const isPersonal = personal || !!deed;
    const userBefore = getUser();

    const {
      value: done,
      failure,
      unsure,
      told,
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
    const isOld = endPage?.();
    if (isOld || isOfSomebodyElse(isPersonal ? userBefore : failure.user)) return DROPPED;
    const { status } = failure;
    const refused = done && steps.refused?.(done);
    if (refused) return dispatch({ ...refused, meta: { status } });
    if (done) {
      steps.before?.(dispatch, done, getState());
      const last = dispatch(types.done(done));
      after?.(dispatch, done, getState());
      return last;
    }

    if (log) console.warn(`${types.errored.type}:`, status, failure.data);
    failing?.();
    const ownAction = status === undefined ? undefined : instead[status];
    const failed = ownAction?.() ?? types.errored(steps.errored?.(failure) ?? ({} as Errored));
    if (isTooLate) return dispatch(failed);
    const opensDialog = !told && !ownAction && (dialog === 'refusals' ? isError(status) : dialog);
    const isTold = told || opensDialog || undefined;
    const last = dispatch({ ...failed, meta: { ...metaOf(failure), unsure, told: isTold } });
    if (opensDialog) dispatch(showFailure(last));
    return last;
  };

/**
 * Makes the function that sends a request, from the family of its actions and a function that describes it:
 *
 *     export const getWater = creator(f.getWater, () => ({
 *       call: homeService.getWater,
 *       expect: 200,
 *       done: (body) => ({ water: record(body, 'moment') }),
 *     }));
 *
 * A screen dispatches it and checks how its own request has ended. The function has the three actions too:
 *
 *     const last = await dispatch(getWater());
 *     if (getWater.done.match(last)) ... // last.water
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
