import type { AppState } from '../slices';

/** Signed in, or through with her registration: what is for members is open to her. */
export const isSignedIn = ({ auth }: Pick<AppState, 'auth'>): boolean =>
  auth.isLoggedIn || auth.registerSuccess;
