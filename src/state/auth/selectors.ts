import type { Id } from '~/base/address';
import type { AppState } from '../slices';

/** Whether the pages for members are open to the user: she has signed in, or has completed her registration. */
export const isSignedIn = ({ auth }: Pick<AppState, 'auth'>): boolean =>
  auth.isLoggedIn || auth.registerSuccess;

/** Whether this is the id of the signed-in user. An id from a link is a text. */
export const isOneself = (state: Pick<AppState, 'auth'>, userId?: Id): boolean =>
  isSignedIn(state) && userId !== undefined && String(state.auth.user) === String(userId);
