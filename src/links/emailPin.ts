import { currentRoute, navigate } from '../navigation/navigation';
import { isSignedIn } from '../state/auth/selectors';
import type { AuthState } from '../state/auth/state';
import type { Found } from './params';

/**
 * From the mail of a registration: takes the PIN to the page that waits for it. Whoever has nothing to confirm stays
 * where she is.
 */
export function enterEmailPin({ query }: Found, auth: AuthState): void {
  const pin = String(query.pin);
  const { user, username, tempEmail, signInPending } = auth;
  if (currentRoute()?.name === 'Validate') return navigate('Validate', { params: { pin } });
  if (user === null || !tempEmail || signInPending || isSignedIn({ auth })) return;
  const request = { email: tempEmail, userName: username, validatingMail: true, params: { pin } };
  navigate('Auth', { screen: 'Validate', params: request });
}
