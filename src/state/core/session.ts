import type { Action, ThunkAction } from '@reduxjs/toolkit';

/** Who is signed in, as the `auth` slice knows it. */
interface SignIn {
  token: string | null;
  user: number | null;
  isLoggedIn: boolean;
}

/**
 * How requests reach the store. Importing the store here would be a circular import. So `configureStore` sets
 * `read`, and the app sets `end` when it starts.
 */
export const session = {
  read: (): SignIn => ({ token: null, user: null, isLoggedIn: false }),
  /** Signs the user out and opens the home page. For when the server no longer accepts her token. */
  end: (): ThunkAction<void, unknown, undefined, Action> => () => undefined,
};

/** The text "null" if nobody is signed in. */
export const getToken = (): string => String(session.read().token);
export const getUser = (): number | null => session.read().user;
export const isLoggedIn = (): boolean => session.read().isLoggedIn;

/** Whether the user with this token has signed out since. */
export const isOfSomebodyElse = (token?: string): boolean => token !== undefined && token !== getToken();
