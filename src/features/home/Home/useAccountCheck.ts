import { useContext, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { isOpen, navigate } from '../../../navigation/navigation';
import { isSignedIn } from '../../../state/auth/selectors';
import type { AuthState } from '../../../state/auth/state';
import { useAppSelector } from '../../../state/hooks';
import type { AppState } from '../../../state/store';
import { LoggingInContext } from '../../../ui/guard/contexts';

/** What an account still lacks, as the page that asks for it; nothing when all is there. */
export function missingStep(auth: AuthState): Parameters<typeof navigate<'Auth'>>[1] {
  const { user, username, email, tempEmail, phone, tempPhone, statsPrivate } = auth;
  if (!isSignedIn({ auth })) {
    // A token that waits for a new password, or for a closed account, is no registration.
    if (user === null || auth.signInPending) return undefined;
    const params = { email: email || tempEmail, phone: phone || tempPhone, userName: username };
    // The server names the address before it is confirmed: only a PIN takes it off the waiting one.
    if (email && !tempEmail && !tempPhone) return { screen: 'PhoneRegister', params };
    return { screen: 'Validate', params: { ...params, validatingMail: !params.phone } };
  }
  if (!auth.emailVerified && !statsPrivate?.emailVerified) {
    return { screen: 'ValidateEmail', params: { userName: user, isLoggedIn: true } };
  }
  if (!auth.phoneVerified && !statsPrivate?.phoneVerified) {
    return { screen: 'ValidatePhone', params: { userName: user, email, isLoggedIn: true } };
  }
  return undefined;
}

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
