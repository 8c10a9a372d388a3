import { address } from '~/base/address';
import { callsWith } from './client';
import { getToken, getUser } from './session';

/** Calls of the signed-in user: like `ApiClient`, with her token, read at the moment of the call. */
export const member = callsWith(getToken);

/** An `address` under her own id: member.post(own`/pins`, { pin }). */
export const own = (...path: Parameters<typeof address>): string =>
  address`/users/${getUser()}` + address(...path);
