import { address } from '~/base/address';
import { callsWith } from '../core/client';
import { member } from '../core/member';

export const pushTokenService = {
  registerPushToken: (token: string) =>
    member.post<unknown>(address`/communication/pushes/${token}/tokens`, {}),
  /** Goes out after its user has left: `signIn` is the token that she was signed in with. */
  dropPushToken: (token: string, signIn: string) =>
    callsWith(() => signIn).delete<unknown>(address`/communication/pushes/${token}/token`),
};
