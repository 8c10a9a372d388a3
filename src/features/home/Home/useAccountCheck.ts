import { useContext, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { currentRoute, isPageOpen, navigate, resetTo } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import type { AppStore, AppThunk } from '~/state/store';
import { LoggingInContext } from '~/blocks/guard/LoggingInContext';
import { endRegistrationIfComplete } from '~/blocks/guard/registration';
import { missingStep } from './missingStep';

/**
 * Asks the server which step of the registration is next, because the user may have continued on another device. If it
 * is another step than the app knows, its page replaces the one that is open.
 */
const catchUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = missingStep(getState().auth)?.screen;
  if (await dispatch(endRegistrationIfComplete())) return;
  const step = missingStep(getState().auth);
  if (step && step.screen !== before && currentRoute()?.name === before) {
    resetTo({ name: step.screen, params: step.params });
  }
};

/**
 * Checks the account when the app starts, and whenever the user signs in or out. If she hasn't completed her
 * registration, or has to confirm her e-mail or phone, it opens the page for that. Otherwise it calls `complete`.
 */
export function useAccountCheck(complete: () => void) {
  const store = useStore() as AppStore;
  const { isLoggingIn } = useContext(LoggingInContext);
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const registerSuccess = useAppSelector(({ auth }) => auth.registerSuccess);
  const check = useEffectEvent(() => {
    const step = missingStep(store.getState().auth);
    if (!step) return complete();
    // The pages of the sign-in open the next page themselves.
    if (isLoggingIn) return;
    if (!isPageOpen('Auth')) navigate('Auth', step);
    void store.dispatch(catchUp());
  });
  useEffect(() => {
    // Waits until a link, or the end of a sign-in, has opened its page.
    const later = setTimeout(() => check(), 0);
    return () => clearTimeout(later);
  }, [isLoggedIn, registerSuccess]);
}
