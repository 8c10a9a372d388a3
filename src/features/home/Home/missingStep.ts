import type { navigate } from '~/navigation/navigation';
import { isSignedIn } from '~/state/auth/selectors';
import type { AuthState } from '~/state/auth/state';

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
