import { callStatsPrivate } from '~/state/auth/accountCreators';
import * as f from '~/state/auth/signInFamilies';
import { isPageOpen } from '~/navigation/navigation';
import type { AppThunk } from '~/state/store';
import { returnToLastRoute } from './authGuard';

/** Ends a registration: what is for members is open from here on. */
export const openApp = (): AppThunk => (dispatch) => {
  dispatch(f.setAppleData({ payload: {} }));
  dispatch(f.setLogin({ isLoggedIn: true }));
  dispatch(f.setRegistrationSuccess());
  dispatch(f.setRegistrationShowroom({ value: false }));
};

/**
 * Lets her in when the server knows that nothing is missing: she went on on another device, or an answer was lost.
 * Answers whether it did.
 */
export const enterIfComplete = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const last = await dispatch(callStatsPrivate());
  if (!callStatsPrivate.done.match(last)) return false;
  const { emailVerified, phoneVerified } = last.statsPrivate;
  if (!emailVerified || !phoneVerified) return false;
  dispatch(openApp());
  // She may have got in by herself meanwhile.
  if (isPageOpen('Auth')) dispatch(returnToLastRoute());
  return true;
};
