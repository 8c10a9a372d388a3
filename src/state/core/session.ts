import { inTime } from '~/base/inTime';
import { hasSessionEnded } from '../auth/selectors';
import type { AuthState } from '../auth/state';

type SignIn = Pick<AuthState, 'token' | 'user' | 'isLoggedIn' | 'signInPending' | 'signInAgain'>;

/**
 * How requests reach the store. Importing the store here would be a circular import. So `configureStore` sets
 * these functions.
 */
export const session = {
  read: (): SignIn => ({
    token: null,
    user: null,
    isLoggedIn: false,
    signInPending: false,
    signInAgain: null,
  }),
  /** Calls back after each change of the store. Returns the function that unsubscribes. */
  watch: (_changed: () => void) => () => {},
  /** For when the server no longer accepts the user's token. The app then opens the sign-in over her pages. */
  end: (_why?: AuthState['signInAgain']) => {},
};

/** The text "null" if nobody is signed in. */
export const getToken = (): string => String(session.read().token);
export const getUser = (): number | null => session.read().user;
export const isLoggedIn = (): boolean => session.read().isLoggedIn;

/** Whether this user has signed out since. Undefined stands for requests without a token, which are nobody's. */
export const isOfSomebodyElse = (user?: number | null): boolean => user !== undefined && user !== getUser();

export const hasEnded = (): boolean => hasSessionEnded({ auth: session.read() });

/** Resolves at once, or if a member has to sign in again, when she has done so or has left the sign-in. */
export const onceSignedIn = (): Promise<void> =>
  new Promise((go) => {
    const look = () => {
      if (session.read().signInAgain) return;
      stop();
      go();
    };
    const stop = session.watch(look);
    look();
  });

/** `inTime` for requests with the user's token: no time passes while she signs in again. */
export const inSessionTime = <Value>(answer: Promise<Value>, patience: number): Promise<Value> =>
  inTime(answer, patience).catch(async (error: unknown) => {
    if (!session.read().signInAgain) throw error;
    await onceSignedIn();
    return inSessionTime(answer, patience);
  });
