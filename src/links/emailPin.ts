import { backTo, currentRoute, navigate } from '../navigation/navigation';
import { isSignedIn } from '../state/auth/selectors';
import type { AuthState } from '../state/auth/state';
import type { Found } from './params';

/**
 * Follows the link in the e-mail that confirms a registration: opens the page that asks for the PIN, with the PIN filled
 * in. Does nothing if the user has no e-mail address to confirm.
 */
export function enterEmailPin({ query }: Found, auth: AuthState): void {
  const pin = String(query.pin);
  const { user, username, tempEmail, signInPending } = auth;
  if (currentRoute()?.name === 'Validate') return backTo('Validate', { params: { pin } });
  if (user === null || !tempEmail || signInPending || isSignedIn({ auth })) return;
  const request = { email: tempEmail, userName: username, validatingMail: true, params: { pin } };
  navigate('Auth', { screen: 'Validate', params: request });
}
