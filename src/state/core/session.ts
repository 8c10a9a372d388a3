import type { Action, ThunkAction } from '@reduxjs/toolkit';

/** Who is signed in, as the `auth` slice knows it. */
export interface SignIn {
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

export interface RequestConfig {
  headers: Record<string, string>;
  /** Ends the request early: it fails at once, and whatever the server answers is not heard. */
  signal?: AbortSignal;
  /** Asked again and again without the user's doing: only the caller hears of a failure. */
  quiet?: boolean;
  /** The answer may be text that is no JSON, as a file is. */
  text?: boolean;
}

/** For a call on behalf of the signed-in user: her token, read now. */
export const getHeaders = (): RequestConfig => ({
  headers: { Authorization: `Bearer ${session.read().token}` },
});
/** The same with her id, for paths that begin with it. */
export const getAuthData = (): { user: number | null; headers: RequestConfig } => ({
  user: session.read().user,
  headers: getHeaders(),
});
// Uploads send the same: the platform writes their content type, which holds the boundary.
export const getMultipartHeaders = getHeaders;
export const getMultipartAuthData = getAuthData;

export const getUser = (): number | null => session.read().user;
export const isLoggedIn = (): boolean => session.read().isLoggedIn;
