/*
 * Changes the auth slice as a user signs in, registers, confirms a PIN or signs out. Password,
 * Google and Apple sign-ins end in one shared `done` case, while a PIN sign-in leaves
 * `signInPending` on until a later action clears it. Registering fills `tempEmail` and
 * `tempPhone`, and `verifyPin.done` clears both and stores the confirmed one. The four helpers
 * handle different actions, so their order doesn't matter.
 */
import { enter, forget, type On } from './effects';
import type { SliceCases } from '../core/sliceOf';
import { isSignedIn } from './selectors';
import * as f from './signInFamilies';
import { initialAuth, type AuthState } from './state';

const social = [f.googleLogin, f.appleLogin];
/**
 * Single actions, not families: the creators name them under `instead` for a 403 answer.
 */
const blocked = [f.loginBlocked, f.googleLoginBlocked, f.appleLoginBlocked];
const pins = [f.pinLoginOptions, f.requestPin, f.resendPin, f.loginPin, f.verifyPin, f.resetPassword];
const registration = [f.userExist, f.register, f.cancelRegistration, f.phoneRegister, f.validateEmail];
const taken = [f.existPhone, f.existEmail];

function open(on: On) {
  for (const step of [f.login.requested, f.login.errored]) on.addCase(step, forget);
  // Unlike a password login, a Google or Apple request doesn't call `forget`. It just ends a
  // pending sign-in, and leaves a member whose pages are open as she is.
  for (const { requested } of social) {
    on.addCase(requested, (state) => {
      if (!isSignedIn({ auth: state })) state.signInPending = false;
    });
  }
  for (const { done } of [f.login, ...social]) {
    on.addCase(done, (state, action) => {
      const { token, user, username, firstname, surname, phoneVerified, emailVerified } = action;
      const roles = action.roles ?? [];
      // The user of a closed account gets a token, but isn't signed in until she opens the account again.
      const closed = roles.includes('ROLE_DISABLED');
      enter(state, { token, user, username, firstname, surname, roles, phoneVerified, emailVerified });
      // From the initial state, `ROLE_DISABLED` gives `isLoggedIn` false and `signInPending` true.
      // An `isLoggedIn` that is already true stays true, even for a closed account.
      Object.assign(state, { isLoggedIn: state.isLoggedIn || !closed, signInPending: closed });
    });
  }
  // The token and the user stay in this case, because the member's pages remain open.
  on.addCase(f.sessionEnded, (state, { why }) => {
    state.signInAgain = why;
  });
  on.addCase(f.signInClosed, (state) => {
    // If she hasn't signed in, Android has closed the window, and the next window opens the sign-in.
    if (state.signInAgain === 'renewed') state.signInAgain = state.signInPending ? 'expired' : null;
  });
  // Returns a whole new state, so `utmData`, `lastRoute` and the other fields go back to their
  // initial values too.
  on.addCase(f.logoutRequested, () => initialAuth);
}

function pinSignIn(on: On) {
  on.addCase(f.pinLoginOptions.done, (state, { pinOptions }) => {
    state.pinOptions = pinOptions;
  });
  on.addCase(f.loginPin.requested, forget);
  on.addCase(f.loginPin.done, (state, { token, user, username, roles }) => {
    // The PIN brings a token, but she still has to choose a password. `setLogin` with true ends
    // that wait.
    enter(state, { token, user, username, roles: roles ?? [], signInPending: true });
  });
  on.addCase(f.loginPin.errored, forget);
}

function register(on: On) {
  on.addCase(f.register.requested, forget);
  on.addCase(f.register.done, (state, action) => {
    const { token, user, username, firstname, surname, email } = action;
    const roles = action.roles ?? [];
    Object.assign(state, { token, user, username, firstname, surname, roles, tempEmail: email });
    // These may still be true from an earlier user.
    Object.assign(state, { emailVerified: false, phoneVerified: false });
  });
  on.addCase(f.register.errored, forget);
  // Apple won't send the name again, so it must outlive the reset.
  on.addCase(f.cancelRegistration.done, ({ appleData }) => ({ ...initialAuth, appleData }));
  on.addCase(f.phoneRegister.done, (state, { phone }) => {
    state.tempPhone = phone;
  });
  on.addCase(f.validateEmail.done, (state, { email }) => {
    state.tempEmail = email;
  });
  on.addCase(f.verifyPin.done, (state, { paramKey, payload }) => {
    state.tempEmail = null;
    state.tempPhone = null;
    state[paramKey] = payload;
  });
}

function setters(on: On) {
  on.addCase(f.setLogin, (state, { isLoggedIn }) => {
    state.isLoggedIn = isLoggedIn;
    // False leaves `signInPending` alone.
    if (isLoggedIn) state.signInPending = false;
  });
  on.addCase(f.setRegistrationSuccess, (state) => {
    state.registerSuccess = true;
  });
  on.addCase(f.setRegistrationShowroom, (state, { value }) => {
    state.registerShowroom = value;
  });
  on.addCase(f.setAppleData, (state, { payload }) => {
    state.appleData = payload;
  });
  on.addCase(f.setEmailVerified, (state, { payload }) => {
    state.emailVerified = payload.value;
  });
  on.addCase(f.setPhoneVerified, (state, { payload }) => {
    state.phoneVerified = payload.value;
  });
}

/** Signing in, registering, PINs and signing out. */
export const signIn: SliceCases<AuthState> = {
  cases: (on) => {
    open(on);
    pinSignIn(on);
    register(on);
    setters(on);
  },
  flags: { loading: [f.login, ...social, ...blocked, ...pins, ...registration, ...taken] },
};
