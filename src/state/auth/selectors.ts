import type { Id } from '~/base/address';
import type { AppState } from '../slices';

/** Signed in, or through with her registration: what is for members is open to her. */
export const isSignedIn = ({ auth }: Pick<AppState, 'auth'>): boolean =>
  auth.isLoggedIn || auth.registerSuccess;

/** Whether this is the signed-in user herself. Links may hold the id as text. */
export const isOneself = (state: Pick<AppState, 'auth'>, userId?: Id): boolean =>
  isSignedIn(state) && userId !== undefined && String(state.auth.user) === String(userId);
