import { callStatsPrivate } from '~/state/auth/accountCreators';
import * as f from '~/state/auth/signInFamilies';
import { withoutQuestions } from '~/navigation/closing';
import { isPageOpen } from '~/navigation/navigation';
import type { AppThunk } from '~/state/store';
import { returnToLastRoute } from './authGuard';

/** Ends a registration: from here on the user counts as signed in. */
export const endRegistration = (): AppThunk => (dispatch) => {
  dispatch(f.setAppleData({ payload: {} }));
  dispatch(f.setLogin({ isLoggedIn: true }));
  dispatch(f.setRegistrationSuccess());
  dispatch(f.setRegistrationShowroom({ value: false }));
};

/**
 * Ends the registration if the server says that it is complete. The app may not know that yet, because the user
 * went on on another device or a response was lost. Resolves to whether it was complete.
 */
export const endRegistrationIfComplete = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const last = await dispatch(callStatsPrivate());
  if (!callStatsPrivate.done.match(last)) return false;
  const { emailVerified, phoneVerified } = last.statsPrivate;
  if (!emailVerified || !phoneVerified) return false;
  dispatch(endRegistration());
  // The user may have left the sign-in pages meanwhile.
  if (isPageOpen('Auth')) withoutQuestions(() => dispatch(returnToLastRoute()));
  return true;
};
