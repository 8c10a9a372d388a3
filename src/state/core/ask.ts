import type { Action } from '@reduxjs/toolkit';
import { modalErrors, unsureText } from '~/base/errorTexts';
import { devToolClient } from '~/platform/devTool';
import type { Raw } from './body';
import type { Answer, Failure } from './client';
import { catchUp, doOnce, joinRunning, type Deed, type Reply } from './deed';
import { metaOf, report } from './failure';
import { getUser, isOfSomebodyElse } from './session';

/** The last action of a request. Check it with `isFailure`, `isRefused` and `isUnsure`. */
export type Outcome = Action & {
  /** Only a failure has it. */
  meta?: {
    /** The status of the response. Undefined if none came. */
    status?: number;
    /** The server may have carried out the request all the same, but the app couldn't find out. */
    unsure?: true;
    /** The server has refused the request. */
    refused?: true;
    /** The app itself tells the user of this failure, so the page doesn't. `useErrorDialog` takes care of it. */
    told?: true;
    /** The server's error message. `modalErrors` translates it for the user. */
    message?: string | null;
  };
};

/**
 * The outcome of a request whose response was ignored, because another user has signed in or because a newer
 * request for the same list was sent. Also that of a request that wasn't sent, because its step `unless`
 * returned true.
 */
export const DROPPED: Action = { type: 'DROPPED' };

/** What `ask` resolves to: the body that was read, or `meta` after a failure, or `DROPPED`. */
export type Asked<Value> = { body: Value; meta?: undefined } | { body?: undefined; meta?: Outcome['meta'] };

export const isFailure = ({ meta }: Outcome | Asked<unknown>): boolean => meta !== undefined;

/**
 * The server has refused the request, so it hasn't carried it out. After all other failures nobody can blame what the user
 * did: no response came, it wasn't from our server, or its status is 500 or more.
 */
export const isRefused = ({ meta }: Outcome | Asked<unknown>): boolean => !!meta?.refused;

/** Nobody knows whether the server has carried out the request. A retry finds that out before it sends anything. */
export const isUnsure = ({ meta }: Outcome | Asked<unknown>): boolean => !!meta?.unsure;

/**
 * The text for a page that shows a failure in its own way. If nobody knows whether the request has worked, it says so.
 * Otherwise it is `own`, or what the server's message means.
 */
export const failureText = (last: Outcome | Asked<unknown>, own?: string): string =>
  isUnsure(last) ? unsureText : (own ?? modalErrors(last.meta?.message));

/** The statuses that count as success. "any" means 200 to 299; all others are failures in any case. */
export type ExpectedStatus = number | number[] | 'any';

/**
 * Sends a request and reads its response. Never rejects. Errors are caught only here, where no action is
 * dispatched: an error in a slice must not look like a failed request.
 */
async function attempt<Body, Value>(
  call: () => Promise<Answer<Body>>,
  expect: ExpectedStatus,
  read: (body: Raw<Body>) => Value | undefined,
): Promise<Reply<Value>> {
  let failure: Failure = {};
  let body: Raw<Body> | undefined;
  try {
    const { status, user, data } = await call();
    failure = { status, user };
    body = data;
    const isGood = expect === 'any' || [expect].flat().includes(status);
    return { value: isGood ? read(data) : undefined, failure, body };
  } catch (error) {
    if (error instanceof Error) devToolClient.error('request not sent or not understood:', error);
    else failure = { ...failure, ...(error as Failure) };
    return { failure, body };
  }
}

/**
 * Sends a request for `creator` and `ask`. Never rejects. With a deed, a request that has failed counts as a
 * success if the server has carried it out all the same.
 */
export async function sendRequest<Body, Value>(
  call: () => Promise<Answer<Body>>,
  expect: ExpectedStatus,
  read: (body: Raw<Body>) => Value | undefined,
  deed?: Deed<Body>,
): Promise<Reply<Value>> {
  const send = () => attempt(call, expect, read);
  const reply = await (deed ? doOnce(deed, send, read) : send());
  if (reply.value === undefined) return { ...reply, told: report(reply.failure, !!deed) };
  catchUp();
  return reply;
}

/**
 * Sends a request whose response isn't kept in the store. Never rejects.
 *
 *     const { body } = await ask(() => alertsService.getAlerts(user), list);
 *     if (!body) ... // it has failed
 *
 * If the body doesn't matter, leave out `read` and check the result with `isFailure`. A request that must not
 * be carried out twice needs a `deed`.
 */
export const ask = <Body, Value = true>(
  call: () => Promise<Answer<Body>>,
  read: (body: Raw<Body>) => Value = () => true as Value,
  expect: ExpectedStatus = 'any',
  deed?: Deed<Body>,
): Promise<Asked<Value>> =>
  joinRunning(deed?.of, async () => {
    const userBefore = getUser();
    const { value, failure, unsure, told } = await sendRequest(
      call,
      expect,
      (body) => ({ body: read(body) }),
      deed,
    );
    if (isOfSomebodyElse(deed ? userBefore : failure.user)) return DROPPED as Asked<Value>;
    return value ?? { meta: { ...metaOf(failure), unsure, told } };
  });
