import type { SignInAnswer } from '~/base/records/account';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { ask, type Asked } from '../core/ask';
import { record } from '../core/body';
import type { Failure } from '../core/client';
import type { AppThunk } from '../store';
import { accountWith, statsNow } from './now';
import { authService } from './service';

/** Signs in beside the store; nothing where the server knows no such account with this password. */
export async function tryPassword(username: string, password: string): Promise<SignInAnswer | undefined> {
  try {
    return record((await authService.login(username, password)).data, 'token');
  } catch (failure) {
    if ((failure as Failure).status === 401) return undefined;
    throw failure;
  }
}

/** The new password that waits for its PIN. No record shows it. */
let awaited = '';
export const awaitPassword = (password: string) => {
  awaited = password;
};

/**
 * Whether what this PIN was asked for is done. The server takes a PIN once: when its answer was lost, or she has gone
 * on on another device, it refuses the right one too. A withdrawal that was on its way before says nothing of this PIN.
 */
export const isConfirmed =
  (request: PinValidationRequest, wasWithdrawing = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { email, phone, edit, field, account } = request;
    // It leaves no trace.
    if (request.firstPinAction) return false;
    if (field === 'contraseña') return !!(await tryPassword(getState().auth.username ?? '', awaited));
    if (account) return !!(await dispatch(accountWith(account)));
    const stats = await dispatch(statsNow());
    if (field === 'retiro') return stats.withraw_pending && !wasWithdrawing;
    if (edit === undefined) return phone ? stats.phoneVerified : stats.emailVerified;
    return phone ? stats.phone === phone : stats.email === email;
  };

/** Sends a PIN to her present phone or e-mail. The e-mail says who she is, for the phone too. */
export const proveContact =
  (kind: 'phone' | 'email'): AppThunk<Promise<Asked<true>>> =>
  (_, getState) =>
    ask(() => authService.validateAccount(getState().auth.email ?? '', kind === 'phone'), undefined, 204);
