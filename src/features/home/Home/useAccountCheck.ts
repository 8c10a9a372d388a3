import { useContext, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { isOpen, navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import type { AppState } from '~/state/store';
import { LoggingInContext } from '~/blocks/guard/contexts';
import { missingStep } from './missingStep';

/**
 * At the start, and whenever somebody signs in or out: leads on who has not finished her registration, or has a contact
 * to confirm. For all others it is `complete`.
 */
export function useAccountCheck(complete: () => void) {
  const store = useStore<AppState>();
  const { isLoggingIn } = useContext(LoggingInContext);
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const registerSuccess = useAppSelector(({ auth }) => auth.registerSuccess);
  const check = useEffectEvent(() => {
    const step = missingStep(store.getState().auth);
    if (!step) complete();
    // The pages of the sign-in know themselves what comes next.
    else if (!isLoggingIn && !isOpen('Auth')) navigate('Auth', step);
  });
  useEffect(() => {
    // First the pages that are on their way, by a link or at the end of a sign-in, get there.
    const later = setTimeout(() => check(), 0);
    return () => clearTimeout(later);
  }, [isLoggedIn, registerSuccess]);
}
