import type { SignInAnswer } from '~/base/records/account';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { requestPushPermissions } from '../push/creators';
import { singGoogleOut } from '../push/googleSignIn';
import { ask } from '../core/ask';
import type { Failure } from '../core/client';
import { optional, record, type Raw } from '../core/body';
import { creator } from '../core/request';
import { getToken } from '../core/session';
import type { AppState, AppStore } from '../store';
import { userService } from '../users/service';
import { setUtmData } from './accountFamilies';
import { callStatsPrivate, userDetails } from './accountCreators';
import { logout } from './logout';
import { awaitPassword, isConfirmed, tryPassword } from './pins';
import { isSignedIn } from './selectors';
import { authService } from './service';
import * as f from './signInFamilies';
import type { AuthState, UtmData } from './state';

const person = ({ token, data }: SignInAnswer) => ({
  token,
  user: data.id,
  username: data.username,
  firstname: data.firstName,
  surname: data.lastName,
  roles: data.roles,
});
const verified = ({ data }: SignInAnswer) => ({
  phoneVerified: data.phoneVerified,
  emailVerified: data.emailVerified,
});
const signedIn = (body: Raw<SignInAnswer>) => {
  const answer = record(body);
  return { ...person(answer), ...verified(answer) };
};

/** The campaign that brought the user to the app, unless it has expired. */
function campaignOf({ utmData }: AuthState): UtmData | undefined {
  if (!utmData || Date.parse(utmData.expireDate) <= Date.now()) return undefined;
  const { source, medium, campaign } = utmData;
  return { source, medium, campaign };
}

/** If a member's session has ended, her pages are still open. They close before somebody else comes in. */
const makeRoom = (dispatch: AppStore['dispatch'], { user }: { user: number }, state: AppState) => {
  if (isSignedIn(state) && user !== state.auth.user) dispatch(logout());
};
const isClosed = ({ roles }: Pick<AuthState, 'roles'>) => roles?.includes('ROLE_DISABLED');
/** Loads the member's record, and registers the phone for her messages. */
const welcome = (dispatch: AppStore['dispatch'], member: Pick<AuthState, 'roles'>) => {
  void dispatch(userDetails());
  if (!isClosed(member)) void dispatch(requestPushPermissions());
};

export const login = creator(f.login, (username: string, password: string) => ({
  call: () => authService.login(username, password),
  expect: 200,
  done: signedIn,
  instead: { 403: f.loginBlocked },
  before: makeRoom,
  after: (dispatch, member, { auth }) => {
    welcome(dispatch, member);
    if (!isClosed(member)) void dispatch(callStatsPrivate());
    const campaign = campaignOf(auth);
    if (campaign) userService.sendUtmData(campaign).catch(() => undefined);
    if (auth.utmData) dispatch(setUtmData({ payload: null }));
  },
}));

export const googleLogin = creator(f.googleLogin, (idToken: string) => ({
  call: () => authService.loginGoogle(idToken),
  expect: 200,
  done: signedIn,
  // Otherwise Google would choose the same account again at the next try.
  failing: () => void singGoogleOut().catch(() => undefined),
  instead: { 403: f.googleLoginBlocked },
  before: makeRoom,
  after: welcome,
}));

export const appleLogin = creator(f.appleLogin, (identityToken: string, clientUser: string) => ({
  call: () => authService.loginApple(identityToken, clientUser),
  expect: 200,
  done: (body) => {
    const answer = record(body);
    return { ...person(answer), ...verified(answer) };
  },
  instead: { 403: f.appleLoginBlocked },
  before: makeRoom,
  after: welcome,
}));

// Signing in with a PIN, for users who have forgotten their password.
export const pinLoginOptions = creator(f.pinLoginOptions, (identifier: string) => ({
  call: () => authService.pinLoginOptions(identifier),
  expect: [200, 204],
  done: (body) => ({ pinOptions: optional(body) ?? {} }),
}));
export const requestPin = creator(f.requestPin, (...asked: Parameters<typeof authService.requestPin>) => ({
  call: () => authService.requestPin(...asked),
  expect: 204,
}));
export const loginPin = creator(f.loginPin, (identifier: string, pin: string) => ({
  call: () => authService.loginPin(identifier, pin),
  expect: 200,
  done: (body) => {
    const { token, data } = record(body);
    return { token, user: data.id, username: data.username, roles: data.roles };
  },
  before: makeRoom,
}));
/**
 * With `validate` the password is changed only after the user has entered a PIN. If the response is lost, she can send
 * it again, and gets another PIN.
 */
export const resetPassword = creator(f.resetPassword, (password: string, validate?: boolean) => ({
  call: () => authService.resetPassword(password, validate),
  deed: ({ getState }) => ({
    find: async () => !validate && tryPassword(getState().auth.username ?? '', password),
  }),
  expect: 200,
  after: () => awaitPassword(password),
}));

/** Succeeds if no user has this nickname or e-mail. */
export const userExist = creator(f.userExist, (identifier: string) => ({
  call: () => authService.userExist(identifier),
  expect: 204,
}));

export interface RegistrationForm {
  username: string;
  password: string;
  email: string;
  firstName: string;
  lastName: string;
  /** In ISO 8601. A brand has no birth date. */
  birthDate?: string;
  gender: string;
  facebookToken?: string;
  showroomRequest: boolean;
  network: string;
  showroomWeb: string;
}

export const register = creator(f.register, (form: RegistrationForm) => ({
  call: ({ auth }: AppState) => authService.register({ ...form, utmCode: campaignOf(auth) }),
  deed: () => ({ find: () => tryPassword(form.email, form.password) }),
  expect: 200,
  done: (body) => {
    const answer = record(body);
    return { ...person(answer), email: form.email };
  },
  before: makeRoom,
  after: (dispatch) => {
    void dispatch(callStatsPrivate());
    dispatch(setUtmData({ payload: null }));
  },
}));

async function isFree(identifier: string): Promise<boolean> {
  try {
    return (await authService.userExist(identifier)).status === 204;
  } catch (failure) {
    if ((failure as Failure).status === 409) return false;
    throw failure;
  }
}
/** `identifier` is the user's nickname, which is free again afterwards. */
export const cancelRegistration = creator(f.cancelRegistration, (identifier: string) => ({
  call: () => authService.cancelRegistration({ identifier }),
  deed: () => ({ find: () => isFree(identifier) }),
  expect: [200, 204],
  log: true,
}));

const phoneGiven = (call: typeof authService.phoneRegister) =>
  creator(f.phoneRegister, (phone: string) => ({
    call: () => call(phone),
    expect: 204,
    done: () => ({ phone }),
    instead: { 409: f.existPhone },
  }));
/** The server sends the PIN by SMS. */
export const phoneRegister = phoneGiven(authService.phoneRegister);
export const phoneRegisterWhatsapp = phoneGiven(authService.phoneRegisterWhatsapp);
export const validateEmail = creator(f.validateEmail, (email: string) => ({
  call: () => authService.validateEmail(email),
  expect: 204,
  done: () => ({ email }),
  instead: { 409: f.existEmail },
}));

// Sending the pending PIN once more.
export const resendPin = creator(f.resendPin, (identifier: string, forceSms: boolean = false) => ({
  call: () => authService.resendPin(identifier, forceSms),
  expect: 204,
}));
export const resendPinWhatsapp = creator(f.resendPin, (identifier: string) => ({
  call: () => authService.resendPinWhatsapp(identifier),
  expect: 204,
}));
export const callUserWithPin = (identifier: string) =>
  ask(() => authService.sendPinViaCall(identifier), undefined, 204);

/** After a success the store keeps the phone or e-mail to which the PIN was sent. */
export const verifyPin = creator(f.verifyPin, (pin: string, request: PinValidationRequest) => {
  const signIn = getToken();
  return {
    call: () => authService.verifyPin(pin, request.field === 'retiro' ? { signIn } : {}),
    deed: ({ dispatch, getState }) => {
      const wasWithdrawing = getState().auth.statsPrivate?.withraw_pending;
      return { find: () => dispatch(isConfirmed(request, wasWithdrawing)) };
    },
    expect: 204,
    done: () =>
      request.phone
        ? { payload: request.phone, paramKey: 'phone' as const }
        : { payload: request.email ?? '', paramKey: 'email' as const },
    // The app no longer needs the new password.
    after: () => awaitPassword(''),
  };
});
