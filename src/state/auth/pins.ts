import type { SignInAnswer } from '~/base/records/account';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { ask, type Asked } from '../core/ask';
import { record } from '../core/body';
import type { Failure } from '../core/client';
import type { AppThunk } from '../store';
import { accountWith, statsNow } from './now';
import { authService } from './service';

/** Signs in without changing the store. Resolves to undefined if the username or the password is wrong. */
export async function tryPassword(username: string, password: string): Promise<SignInAnswer | undefined> {
  try {
    return record((await authService.login(username, password)).data, 'token');
  } catch (failure) {
    if ((failure as Failure).status === 401) return undefined;
    throw failure;
  }
}

/**
 * The new password, until the user has entered the PIN for it. No record contains a password, so the only way
 * to find out whether it was changed is to sign in with it.
 */
let awaited = '';
export const awaitPassword = (password: string) => {
  awaited = password;
};

/**
 * Whether the server has made the change that this PIN is for. The server accepts a PIN only once: it refuses
 * the right one too, if a response was lost or the user has entered it on another device. With
 * `wasWithdrawing` an earlier withdrawal was pending already, so a pending one proves nothing.
 */
export const isConfirmed =
  (request: PinValidationRequest, wasWithdrawing = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { email, phone, edit, field, account } = request;
    // This PIN changes no record that could be checked.
    if (request.firstPinAction) return false;
    if (field === 'contraseña') return !!(await tryPassword(getState().auth.username ?? '', awaited));
    if (account) return !!(await dispatch(accountWith(account)));
    const stats = await dispatch(statsNow());
    if (field === 'retiro') return stats.withraw_pending && !wasWithdrawing;
    if (edit === undefined) return phone ? stats.phoneVerified : stats.emailVerified;
    return phone ? stats.phone === phone : stats.email === email;
  };

/** Sends a PIN to the user's present phone or e-mail. The server needs her e-mail in both cases. */
export const proveContact =
  (kind: 'phone' | 'email'): AppThunk<Promise<Asked<true>>> =>
  (_, getState) =>
    ask(() => authService.validateAccount(getState().auth.email ?? '', kind === 'phone'), undefined, 204);
