import { address } from '~/base/address';
import { callsWith } from './client';
import { getToken, getUser } from './session';

/** Sends requests with the token of the signed-in user. */
export const member = callsWith(getToken);

/** Like `address`, for paths below "/users/" and the signed-in user's id: member.post(own`/pins`, { pin }). */
export const own = (...path: Parameters<typeof address>): string =>
  address`/users/${getUser()}` + address(...path);
