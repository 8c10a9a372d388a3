import type { SignInAnswer } from '~/base/records/account';
import { requestPushPermissions } from '../push/creators';
import { singGoogleOut } from '../push/googleSignIn';
import { refusal } from '../core/failure';
import { request, type Outcome, type Request } from '../core/request';
import type { AppThunk } from '../store';
import { userService } from '../users/service';
import { setUtmData } from './accountFamilies';
import { callStatsPrivate, userDetails } from './accountCreators';
import { authService } from './service';
import * as f from './signInFamilies';
import type { AuthState, UtmData } from './state';

type SignIn = AppThunk<Promise<Outcome>>;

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
const signedIn = (answer: SignInAnswer) => ({
  ...person(answer),
  ...verified(answer),
  showroomValid: answer.data.showroom_valid,
});

/** Where she came from, while that still counts. */
function campaignOf({ utmData }: AuthState): UtmData | undefined {
  if (!utmData || Date.parse(utmData.expireDate) <= Date.now()) return undefined;
  const { source, medium, campaign } = utmData;
  return { source, medium, campaign };
}

export const login =
  (username: string, password: string): SignIn =>
  async (dispatch, getState) => {
    const last = await dispatch(
      request(f.login, {
        call: () => authService.login(username, password),
        expect: 200,
        done: signedIn,
        instead: { 403: f.loginBlocked },
      }),
    );
    if (!f.login.done.match(last)) return last;
    void dispatch(userDetails());
    if (!last.roles?.includes('ROLE_DISABLED')) {
      void dispatch(callStatsPrivate());
      void dispatch(requestPushPermissions());
    }
    const { auth } = getState();
    const campaign = campaignOf(auth);
    if (campaign) userService.sendUtmData(campaign).catch(() => undefined);
    if (auth.utmData) dispatch(setUtmData({ payload: null }));
    return last;
  };

export const googleLogin = (idToken: string): Request =>
  request(f.googleLogin, {
    call: () => authService.loginGoogle(idToken),
    expect: 200,
    done: signedIn,
    // Another account can be chosen next time.
    failing: () => void singGoogleOut().catch(() => undefined),
    instead: { 403: f.googleLoginBlocked },
    after: (dispatch) => void dispatch(userDetails()),
  });

export const appleLogin = (identityToken: string, clientUser: string): Request =>
  request(f.appleLogin, {
    call: () => authService.loginApple(identityToken, clientUser),
    expect: 200,
    done: (answer) => ({ ...person(answer), ...verified(answer) }),
    instead: { 403: f.appleLoginBlocked },
    after: (dispatch) => void dispatch(userDetails()),
  });

export const fbLogin = (accessToken: string): Request =>
  request(f.fbLogin, { call: () => authService.loginFb(accessToken), expect: 200, done: signedIn });

// Signing in by PIN, for who has lost the password.
export const pinLoginOptions = (identifier: string): Request =>
  request(f.pinLoginOptions, {
    call: () => authService.pinLoginOptions(identifier),
    expect: [200, 204],
    done: (options) => ({ pinOptions: options || {} }),
  });
export const requestPin = (...asked: Parameters<typeof authService.requestPin>): Request =>
  request(f.requestPin, { call: () => authService.requestPin(...asked), expect: 204 });
export const loginPin = (identifier: string, pin: string): Request =>
  request(f.loginPin, {
    call: () => authService.loginPin(identifier, pin),
    expect: 200,
    done: ({ token, data }) => ({ token, user: data.id, username: data.username, roles: data.roles }),
    errored: refusal,
  });
/** With `validate` the new password waits for a PIN. */
export const resetPassword = (password: string, validate?: boolean): Request =>
  request(f.resetPassword, { call: () => authService.resetPassword(password, validate), expect: 200 });

/** Succeeds when nobody has this nickname or e-mail. */
export const userExist = (identifier: string): Request =>
  request(f.userExist, { call: () => authService.userExist(identifier), expect: 204 });

export interface RegistrationForm {
  username: string;
  password: string;
  email: string;
  firstName: string;
  lastName: string;
  /** ISO 8601; a brand has none. */
  birthDate?: string;
  gender: string;
  facebookToken?: string;
  showroomRequest: boolean;
  network: string;
  showroomWeb: string;
}

export const register =
  (form: RegistrationForm): SignIn =>
  async (dispatch, getState) => {
    const last = await dispatch(
      request(f.register, {
        call: () => authService.register({ ...form, utmCode: campaignOf(getState().auth) }),
        expect: 200,
        done: (answer) => ({ ...person(answer), email: form.email, code: answer.data.status }),
        errored: ({ status }) => ({ code: status }),
      }),
    );
    if (f.register.done.match(last)) {
      void dispatch(callStatsPrivate());
      dispatch(setUtmData({ payload: null }));
    }
    return last;
  };

/** By her nickname. */
export const cancelRegistration = (identifier: string): Request =>
  request(f.cancelRegistration, {
    call: () => authService.cancelRegistration({ identifier }),
    expect: [200, 204],
    log: true,
  });

const phoneGiven = (phone: string, call: (phone: string) => ReturnType<typeof authService.phoneRegister>) =>
  request(f.phoneRegister, {
    call: () => call(phone),
    expect: 204,
    done: () => ({ phone }),
    instead: { 409: f.existPhone },
  });
/** The PIN comes by SMS. */
export const phoneRegister = (phone: string): Request => phoneGiven(phone, authService.phoneRegister);
export const phoneRegisterWhatsapp = (phone: string): Request =>
  phoneGiven(phone, authService.phoneRegisterWhatsapp);
export const validateEmail = (email: string): Request =>
  request(f.validateEmail, {
    call: () => authService.validateEmail(email),
    expect: 204,
    instead: { 409: f.existEmail },
  });

// The PIN that is pending, once more.
export const resendPin = (identifier: string, forceSms = false): Request =>
  request(f.resendPin, { call: () => authService.resendPin(identifier, forceSms), expect: 204 });
export const resendPinWhatsapp = (identifier: string): Request =>
  request(f.resendPin, { call: () => authService.resendPinWhatsapp(identifier), expect: 204 });
export const callUserWithPin = (identifier: string): Request =>
  request(f.callWithPin, { call: () => authService.sendPinViaCall(identifier), expect: 204 });

/** What the PIN confirms is kept under its key. */
export const verifyPin = (pin: string, payload: string, paramKey: 'email' | 'phone'): Request =>
  request(f.verifyPin, {
    call: () => authService.verifyPin(pin),
    expect: 204,
    done: () => ({ payload, paramKey }),
  });
