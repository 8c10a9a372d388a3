import type { Action } from '@reduxjs/toolkit';
import { devToolClient } from '~/platform/devTool';
import type { Raw } from './body';
import type { Answer, Failure } from './client';
import { errorMessage } from './failure';
import { session } from './session';

/** The last action of a request. `meta` tells the status of a failure; none when no answer came. */
export type Outcome = Action & { meta?: { status?: number } };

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

/** The statuses that count as success; any other is a failure. */
export type Expected = number | number[] | 'any';

interface Reply<Value> {
  /** What was read from a good answer; nothing after a failure. */
  value?: Value;
  /** Of a good answer that wasn't expected only the status counts: it tells of no error. */
  failure: Failure;
  /** As it came. */
  body?: unknown;
}

/** Only the call and the reading of its answer are guarded: a fault in a slice must not come out as a second failure. */
export async function replyTo<Body, Value>(
  call: () => Promise<Answer<Body>>,
  expect: Expected,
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

export const isOfSomebodyElse = (token?: string) =>
  token !== undefined && token !== String(session.read().token);

/**
 * A call that no slice keeps: `const { body } = await ask(() => alertsService.getAlerts(user), list)`. It never
 * rejects. Where the body doesn't matter, leave `read` out and ask `isFailure`. Every status from 200 to 299 counts as
 * success, unless `expect` says which.
 */
export async function ask<Body, Value = true>(
  call: () => Promise<Answer<Body>>,
  read: (body: Raw<Body>) => Value = () => true as Value,
  expect: Expected = 'any',
): Promise<Asked<Value>> {
  const { value, failure } = await replyTo(call, expect, (body) => ({ body: read(body) }));
  if (isOfSomebodyElse(failure.token)) return DROPPED as Asked<Value>;
  return value ?? { meta: { status: failure.status, message: errorMessage(failure) } };
}
