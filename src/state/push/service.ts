import { address } from '../../base/address';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

export const pushTokenService = {
  registerPushToken: (token: string) =>
    ApiClient.post<unknown>(address`/communication/pushes/${token}/tokens`, {}, getHeaders()),
  dropPushToken: (token: string | null) =>
    ApiClient.delete<unknown>(address`/communication/pushes/${token}/token`, getHeaders()),
};
