import { action, family } from '../core/family';
import * as t from '../core/types';
import type { AuthState } from './state';

type SignedIn = Pick<AuthState, 'roles' | 'phoneVerified' | 'emailVerified' | 'showroomValid'> & {
  token: string;
  user: number;
  username: string;
  firstname: string;
  surname: string;
};
type Registered = Omit<SignedIn, 'phoneVerified' | 'emailVerified' | 'showroomValid'> & {
  email: string;
  code: number;
};

export const login = family<SignedIn>()(t.LOGIN_REQUESTED, t.LOGIN_SUCCESSFULL, t.LOGIN_ERRORED);
export const loginBlocked = action()(t.LOGIN_ERRORED_BLOCKED);
export const googleLogin = family<SignedIn>()(
  t.GOOGLE_LOGIN_REQUESTED,
  t.GOOGLE_LOGIN_SUCCESSFULL,
  t.GOOGLE_LOGIN_ERRORED,
);
export const appleLogin = family<SignedIn>()(
  t.APPLE_LOGIN_REQUESTED,
  t.APPLE_LOGIN_SUCCESSFULL,
  t.APPLE_LOGIN_ERRORED,
);
export const fbLogin = family<SignedIn>()(t.FB_LOGIN_REQUESTED, t.FB_LOGIN_SUCCESSFULL, t.FB_LOGIN_ERRORED);

export const pinLoginOptions = family<Pick<AuthState, 'pinOptions'>>()(
  t.PIN_LOGIN_OPTIONS_REQUESTED,
  t.PIN_LOGIN_OPTIONS_SUCCESSFULL,
  t.PIN_LOGIN_OPTIONS_ERRORED,
);
export const requestPin = family()(t.REQUEST_PIN_REQUESTED, t.REQUEST_PIN_SUCCESSFULL, t.REQUEST_PIN_ERRORED);
export const loginPin = family<
  Pick<SignedIn, 'token' | 'user' | 'username' | 'roles'>,
  { error?: unknown }
>()(t.LOGIN_PIN_REQUESTED, t.LOGIN_PIN_SUCCESSFULL, t.LOGIN_PIN_ERRORED);
export const resetPassword = family()(
  t.RESET_PASSWORD_REQUESTED,
  t.RESET_PASSWORD_SUCCESSFULL,
  t.RESET_PASSWORD_ERRORED,
);

export const userExist = family()(t.USER_EXIST_REQUESTED, t.USER_EXIST_SUCCESSFULL, t.USER_EXIST_ERRORED);
export const register = family<Registered, { code?: number }>()(
  t.REGISTER_REQUESTED,
  t.REGISTER_SUCCESSFULL,
  t.REGISTER_ERRORED,
);
export const cancelRegistration = family()(
  'USERS::CANCEL_REGISTRATION_REQUESTED',
  'USERS::CANCEL_REGISTRATION_SUCCESSFULL',
  'USERS::CANCEL_REGISTRATION_ERRORED',
);
export const phoneRegister = family<{ phone: string }>()(
  t.PHONE_REGISTER_REQUESTED,
  t.PHONE_REGISTER_SUCCESSFULL,
  t.PHONE_REGISTER_ERRORED,
);
export const validateEmail = family()(
  t.VALIDATE_EMAIL_REQUESTED,
  t.VALIDATE_EMAIL_SUCCESSFULL,
  t.VALIDATE_EMAIL_ERRORED,
);
/** The number or the address belongs to another user. */
export const existPhone = action()(t.EXIST_PHONE);
export const existEmail = action()(t.EXIST_EMAIL);

export const resendPin = family()(t.RESEND_PIN_REQUESTED, t.RESEND_PIN_SUCCESSFULL, t.RESEND_PIN_ERRORED);
export const callWithPin = family()(
  t.CALL_WITH_PIN_REQUESTED,
  t.CALL_WITH_PIN_SUCCESSFUL,
  t.CALL_WITH_PIN_ERRORED,
);
/** A right PIN confirms a value, which is kept under its key. */
export const verifyPin = family<{ payload: string; paramKey: 'email' | 'phone' }>()(
  t.VERIFY_PIN_REQUESTED,
  t.VERIFY_PIN_SUCCESSFULL,
  t.VERIFY_PIN_ERRORED,
);

export const logoutRequested = action()(t.LOGOUT_REQUESTED);
export const logoutDone = action()(t.LOGOUT_DONE);
export const setLogin = action<{ isLoggedIn: boolean }>()(t.SET_LOGIN);
export const setRegistrationSuccess = action()(t.SET_REGISTER_SUCCESS);
export const setRegistrationShowroom = action<{ value: boolean }>()(t.SET_REGISTRATION_SHOWROOM);
export const setAppleData = action<{ payload: AuthState['appleData'] }>()(t.SET_APPLE_DATA);
export const setEmailVerified = action<{ payload: { value: boolean } }>()('AUTH::SET_EMAIL_VERIFIED');
export const setPhoneVerified = action<{ payload: { value: boolean } }>()('AUTH::SET_PHONE_VERIFIED');
