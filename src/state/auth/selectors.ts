import type { Id } from '~/base/address';
import type { AuthState } from './state';

interface WithAuth {
  auth: AuthState;
}

/** Whether the pages for members are open to the user: she has signed in, or has completed her registration. */
export const isSignedIn = ({ auth }: WithAuth): boolean => auth.isLoggedIn || auth.registerSuccess;

/** Whether the server has ended the session of a member, and she hasn't signed in again yet. */
export const hasSessionEnded = ({ auth }: { auth: Pick<AuthState, 'signInAgain'> }): boolean =>
  auth.signInAgain !== null && auth.signInAgain !== 'renewed';

/** Whether this is the id of the signed-in user. An id from a link is a text. */
export const isOneself = (state: WithAuth, userId?: Id): boolean =>
  isSignedIn(state) && userId !== undefined && String(state.auth.user) === String(userId);
