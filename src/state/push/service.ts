import { address } from '~/base/address';
import { callsWith } from '../core/client';
import { member } from '../core/member';

export const pushTokenService = {
  registerPushToken: (token: string) =>
    member.post<unknown>(address`/communication/pushes/${token}/tokens`, {}),
  /** Sent during a sign-out, when the store may no longer have the user's token: `signIn` is that token. */
  dropPushToken: (token: string, signIn: string) =>
    callsWith(() => signIn).delete<unknown>(address`/communication/pushes/${token}/token`),
};
