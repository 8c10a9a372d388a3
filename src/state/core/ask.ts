import type { Action } from '@reduxjs/toolkit';
import { devToolClient } from '~/platform/devTool';
import type { Raw } from './body';
import type { Answer, Failure } from './client';
import { catchUp, doOnce, joinRunning, type Deed, type Reply } from './deed';
import { errorMessage, report } from './failure';
import { getToken } from './session';

/**
 * The last action of a request. `meta` tells the status of a failure; none when no answer came. `unsure`: what was asked
 * for may be done all the same.
 */
export type Outcome = Action & { meta?: { status?: number; unsure?: true } };

/** The answer belongs to a user who has left, or to an older question: it changed nothing. */
export const DROPPED: Action = { type: 'DROPPED' };

/**
 * What `ask` gives: the body, or what `isFailure`, `isServersFault` and `DROPPED` tell apart. A failure has the server's
 * message, for `modalErrors`.
 */
export type Asked<Value> =
  | { body: Value; meta?: undefined }
  | { body?: undefined; meta?: Outcome['meta'] & { message?: string | null } };

export const isFailure = ({ meta }: Outcome | Asked<unknown>): boolean => meta !== undefined;

/** No answer came, an odd one, or one that says that the server is at fault: nothing that the user typed is wrong. */
export const isServersFault = ({ meta }: Outcome | Asked<unknown>): boolean => {
  const status = meta?.status ?? 500;
  return meta !== undefined && (status < 400 || status >= 500);
};

/** Nobody knows whether it is done. The next try looks first. */
export const isUnsure = ({ meta }: Outcome | Asked<unknown>): boolean => !!meta?.unsure;

/** The statuses that count as success; any other is a failure. */
export type ExpectedStatus = number | number[] | 'any';

/** Only the call and the reading of its answer are guarded: a fault in a slice must not come out as a second failure. */
async function attempt<Body, Value>(
  call: () => Promise<Answer<Body>>,
  expect: ExpectedStatus,
  read: (body: Raw<Body>) => Value | undefined,
): Promise<Reply<Value>> {
  let failure: Failure = {};
  let body: Raw<Body> | undefined;
  try {
    const { status, token, data } = await call();
    failure = { status, token };
    body = data;
    const isGood = expect === 'any' || [expect].flat().includes(status);
    return { value: isGood ? read(data) : undefined, failure, body };
  } catch (error) {
    if (error instanceof Error) devToolClient.error('request not sent or not understood:', error);
    else failure = { ...failure, ...(error as Failure) };
    return { failure, body };
  }
}

/** With a deed a failure is one only if that isn't done. */
export async function sendRequest<Body, Value>(
  call: () => Promise<Answer<Body>>,
  expect: ExpectedStatus,
  read: (body: Raw<Body>) => Value | undefined,
  deed?: Deed<Body>,
): Promise<Reply<Value>> {
  const send = () => attempt(call, expect, read);
  const reply = await (deed ? doOnce(deed, send, read) : send());
  if (reply.value === undefined) report(reply.failure, !!deed);
  else catchUp();
  return reply;
}

export const isOfSomebodyElse = (token?: string) => token !== undefined && token !== getToken();

/**
 * A call that no slice keeps: `const { body } = await ask(() => alertsService.getAlerts(user), list)`. It never
 * rejects. Where the body doesn't matter, leave `read` out and ask `isFailure`. Every status from 200 to 299 counts as
 * success, unless `expect` says which. What must not be done twice comes with its deed.
 */
export const ask = <Body, Value = true>(
  call: () => Promise<Answer<Body>>,
  read: (body: Raw<Body>) => Value = () => true as Value,
  expect: ExpectedStatus = 'any',
  deed?: Deed<Body>,
): Promise<Asked<Value>> =>
  joinRunning(deed?.of, async () => {
    const { value, failure, unsure } = await sendRequest(
      call,
      expect,
      (body) => ({ body: read(body) }),
      deed,
    );
    if (isOfSomebodyElse(failure.token)) return DROPPED as Asked<Value>;
    return value ?? { meta: { status: failure.status, unsure, message: errorMessage(failure) } };
  });
