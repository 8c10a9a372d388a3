import { useContext, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { currentRoute, isPageOpen, navigate, resetTo } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import type { AppStore, AppThunk } from '~/state/store';
import { LoggingInContext } from '~/blocks/guard/LoggingInContext';
import { enterIfComplete } from '~/blocks/guard/registration';
import { missingStep } from './missingStep';

/** What she has confirmed on another device she isn't asked for again, and a registration that was cancelled is over. */
const catchUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = missingStep(getState().auth)?.screen;
  if (await dispatch(enterIfComplete())) return;
  const step = missingStep(getState().auth);
  if (step && step.screen !== before && currentRoute()?.name === before) {
    resetTo({ name: step.screen, params: step.params });
  }
};

/**
 * At the start, and whenever somebody signs in or out: leads on who has not finished her registration, or has a contact
 * to confirm. For all others it is `complete`.
 */
export function useAccountCheck(complete: () => void) {
  const store = useStore() as AppStore;
  const { isLoggingIn } = useContext(LoggingInContext);
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const registerSuccess = useAppSelector(({ auth }) => auth.registerSuccess);
  const check = useEffectEvent(() => {
    const step = missingStep(store.getState().auth);
    if (!step) return complete();
    // The pages of the sign-in know themselves what comes next.
    if (isLoggingIn) return;
    if (!isPageOpen('Auth')) navigate('Auth', step);
    void store.dispatch(catchUp());
  });
  useEffect(() => {
    // First the pages that are on their way, by a link or at the end of a sign-in, get there.
    const later = setTimeout(() => check(), 0);
    return () => clearTimeout(later);
  }, [isLoggedIn, registerSuccess]);
}
