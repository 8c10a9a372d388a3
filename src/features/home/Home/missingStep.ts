import type { navigate } from '~/navigation/navigation';
import { isSignedIn } from '~/state/auth/selectors';
import type { AuthState } from '~/state/auth/state';

/** Returns the page on which the user has to complete her account, or undefined if the account is complete. */
export function missingStep(auth: AuthState): Parameters<typeof navigate<'Auth'>>[1] {
  const { user, username, email, tempEmail, tempPhone, statsPrivate } = auth;
  const emailVerified = auth.emailVerified || statsPrivate?.emailVerified;
  const phoneVerified = auth.phoneVerified || statsPrivate?.phoneVerified;
  if (!isSignedIn({ auth })) {
    // With `signInPending` the user isn't registering: she is choosing a new password or opening a closed account.
    if (user === null || auth.signInPending) return undefined;
    const params = { email: tempEmail || email, userName: username };
    if (!emailVerified) return { screen: 'Validate', params: { ...params, validatingMail: true } };
    if (!tempPhone) return { screen: 'PhoneRegister', params: { userName: username } };
    return { screen: 'Validate', params: { ...params, phone: tempPhone } };
  }
  if (!emailVerified) {
    return { screen: 'ValidateEmail', params: { userName: user, isLoggedIn: true } };
  }
  if (!phoneVerified) {
    return { screen: 'ValidatePhone', params: { userName: user, isLoggedIn: true } };
  }
  return undefined;
}
