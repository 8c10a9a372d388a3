/*
 * Puts the signed-in user's path and headers on requests to `ApiClient`. Both are read at each
 * call, so they follow a change of user.
 */
import { address } from '~/base/address';
import { ApiClient } from './client';
import { getHeaders, getUser } from './session';

/**
 * `path` is appended unchanged, so it must start with a slash.
 */
const own = (path: string) => address`/users/${getUser()}` + path;

/** Calls under the signed-in user's own path, with her token: mine.post('/pins', { pin }). */
export const mine = {
  get: <Body>(path: string) => ApiClient.get<Body>(own(path), getHeaders()),
  post: <Body>(path: string, body: unknown = {}) => ApiClient.post<Body>(own(path), body, getHeaders()),
  patch: <Body>(path: string, body: unknown) => ApiClient.patch<Body>(own(path), body, getHeaders()),
  delete: <Body>(path: string) => ApiClient.delete<Body>(own(path), getHeaders()),
};
