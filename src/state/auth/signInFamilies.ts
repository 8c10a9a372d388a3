/*
 * Defines the actions for signing in, registering, PINs and signing out. A family makes three
 * actions, `requested`, `done` and `errored`, from its three type strings, and its type parameter
 * gives the fields of `done`. Those fields lie on the action itself, so the cases read
 * `action.token` without a `payload` between. The creators start the families, and `signInCases`
 * turns the results into state.
 */
import { action, family } from '../core/family';
import type { AuthState } from './state';

/**
 * The token, user and username may be null in the state, but not in a successful answer.
 */
type SignedIn = Pick<AuthState, 'roles' | 'phoneVerified' | 'emailVerified'> & {
  token: string;
  user: number;
  username: string;
  firstname: string;
  surname: string;
};
/**
 * The answer's verified flags are left out, and the register case sets both to false. `email` is
 * the address typed in the form, which goes to `tempEmail`.
 */
type Registered = Omit<SignedIn, 'phoneVerified' | 'emailVerified'> & {
  email: string;
};

export const login = family<SignedIn>()('LOGIN_REQUESTED', 'LOGIN_SUCCESSFULL', 'LOGIN_ERRORED');
export const loginBlocked = action()('LOGIN_ERRORED_BLOCKED');
export const googleLogin = family<SignedIn>()(
  'GOOGLE_LOGIN_REQUESTED',
  'GOOGLE_LOGIN_SUCCESSFULL',
  'GOOGLE_LOGIN_ERRORED',
);
export const appleLogin = family<SignedIn>()(
  'APPLE_LOGIN_REQUESTED',
  'APPLE_LOGIN_SUCCESSFULL',
  'APPLE_LOGIN_ERRORED',
);
// The account is blocked, so the user can't sign in with Google or Apple either.
export const googleLoginBlocked = action()('GOOGLE_LOGIN_ERRORED_BLOCKED');
export const appleLoginBlocked = action()('APPLE_LOGIN_ERRORED_BLOCKED');

/**
 * `pinOptions` is an empty object if the answer has no body.
 */
export const pinLoginOptions = family<Pick<AuthState, 'pinOptions'>>()(
  'PIN_LOGIN_OPTIONS_REQUESTED',
  'PIN_LOGIN_OPTIONS_SUCCESSFULL',
  'PIN_LOGIN_OPTIONS_ERRORED',
);
export const requestPin = family()('REQUEST_PIN_REQUESTED', 'REQUEST_PIN_SUCCESSFULL', 'REQUEST_PIN_ERRORED');
/**
 * Carries no names and no verified flags, so a case can't count on them after a PIN.
 */
export const loginPin = family<Pick<SignedIn, 'token' | 'user' | 'username' | 'roles'>>()(
  'LOGIN_PIN_REQUESTED',
  'LOGIN_PIN_SUCCESSFULL',
  'LOGIN_PIN_ERRORED',
);
export const resetPassword = family()(
  'RESET_PASSWORD_REQUESTED',
  'RESET_PASSWORD_SUCCESSFULL',
  'RESET_PASSWORD_ERRORED',
);

/**
 * `done` means that the identifier is free, and not that the user exists.
 */
export const userExist = family()('USER_EXIST_REQUESTED', 'USER_EXIST_SUCCESSFULL', 'USER_EXIST_ERRORED');
export const register = family<Registered>()(
  'REGISTER_REQUESTED',
  'REGISTER_SUCCESSFULL',
  'REGISTER_ERRORED',
);
export const cancelRegistration = family()(
  'USERS::CANCEL_REGISTRATION_REQUESTED',
  'USERS::CANCEL_REGISTRATION_SUCCESSFULL',
  'USERS::CANCEL_REGISTRATION_ERRORED',
);
/**
 * The SMS and the WhatsApp creator share this family, so the state can't tell which way the PIN
 * went.
 */
export const phoneRegister = family<{ phone: string }>()(
  'PHONE_REGISTER_REQUESTED',
  'PHONE_REGISTER_SUCCESSFULL',
  'PHONE_REGISTER_ERRORED',
);
export const validateEmail = family<{ email: string }>()(
  'VALIDATE_EMAIL_REQUESTED',
  'VALIDATE_EMAIL_SUCCESSFULL',
  'VALIDATE_EMAIL_ERRORED',
);
// The phone or the e-mail belongs to another user.
export const existPhone = action()('EXIST_PHONE');
export const existEmail = action()('EXIST_EMAIL');

export const resendPin = family()('RESEND_PIN_REQUESTED', 'RESEND_PIN_SUCCESSFULL', 'RESEND_PIN_ERRORED');
/** The PIN has confirmed an e-mail or a phone: `payload`. The state keeps it in the field `paramKey`. */
export const verifyPin = family<{ payload: string; paramKey: 'email' | 'phone' }>()(
  'VERIFY_PIN_REQUESTED',
  'VERIFY_PIN_SUCCESSFULL',
  'VERIFY_PIN_ERRORED',
);

/**
 * The auth slice is reset on this action, before `logoutDone`.
 */
export const logoutRequested = action()('LOGOUT_REQUESTED');
export const logoutDone = action()('LOGOUT_DONE');
/** The server no longer accepts the token. */
export const sessionEnded = action<{ why: AuthState['signInAgain'] }>()('AUTH::SESSION_ENDED');
/** The pages on which a member has signed in again are closed. */
export const signInClosed = action()('AUTH::SIGN_IN_CLOSED');
/**
 * With true it also ends a password recovery, by clearing `signInPending`.
 */
export const setLogin = action<{ isLoggedIn: boolean }>()('SET_LOGIN');
export const setRegistrationSuccess = action()('SET_REGISTER_SUCCESS');
export const setRegistrationShowroom = action<{ value: boolean }>()('SET_REGISTRATION_SHOWROOM');
export const setAppleData = action<{ payload: AuthState['appleData'] }>()('SET_APPLE_DATA');
/**
 * Here the boolean is in `payload.value`, whereas `setRegistrationShowroom` has `value` on the
 * action itself.
 */
export const setEmailVerified = action<{ payload: { value: boolean } }>()('AUTH::SET_EMAIL_VERIFIED');
export const setPhoneVerified = action<{ payload: { value: boolean } }>()('AUTH::SET_PHONE_VERIFIED');
