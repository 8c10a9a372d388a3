import type { Action, ThunkAction } from '@reduxjs/toolkit';

/** Who is signed in, as the `auth` slice knows it. */
interface SignIn {
  token: string | null;
  user: number | null;
  isLoggedIn: boolean;
}

/** What requests need of the store. The store gives it when it is made, so that nothing here has to know it. */
export const session = {
  read: (): SignIn => ({ token: null, user: null, isLoggedIn: false }),
  /** Signs out and leads to the home page: the server no longer accepts the sign-in. */
  end: (): ThunkAction<void, unknown, undefined, Action> => () => undefined,
};

/** The text "null" while nobody is signed in. */
export const getToken = (): string => String(session.read().token);
export const getUser = (): number | null => session.read().user;
export const isLoggedIn = (): boolean => session.read().isLoggedIn;
