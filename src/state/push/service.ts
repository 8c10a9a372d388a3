import { address } from '~/base/address';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

export const pushTokenService = {
  registerPushToken: (token: string) =>
    ApiClient.post<unknown>(address`/communication/pushes/${token}/tokens`, {}, getHeaders()),
  /** Signing out sends it with the headers of the user who leaves. */
  dropPushToken: (token: string, headers = getHeaders()) =>
    ApiClient.delete<unknown>(address`/communication/pushes/${token}/token`, headers),
};
