import { begun, end, ended, follow, forget, note, run, take, type On } from './effects';
import * as f from './signInFamilies';
import { initialAuth } from './state';

/** Signing in, registering, PINs and signing out. */
export function signInCases(on: On) {
  signIn(on);
  pinSignIn(on);
  registration(on);
  setters(on);
}

function signIn(on: On) {
  on.addCase(
    f.login.requested,
    begun((state) => {
      forget(state);
      state.isLoggedIn = false;
      state.signInPending = false;
    }),
  );
  on.addCase(
    f.login.errored,
    ended((state) => {
      forget(state);
      state.isLoggedIn = false;
    }),
  );
  const social = [f.googleLogin, f.appleLogin, f.fbLogin];
  for (const { requested } of social) {
    on.addCase(
      requested,
      begun((state) => {
        state.isLoggedIn = false;
        state.signInPending = false;
      }),
    );
  }
  const blocked = [f.loginBlocked, f.googleLoginBlocked, f.appleLoginBlocked];
  for (const refused of [...blocked, ...social.map(({ errored }) => errored)]) {
    on.addCase(
      refused,
      ended((state) => {
        state.isLoggedIn = false;
      }),
    );
  }
  for (const { done } of [f.login, ...social]) {
    on.addCase(
      done,
      ended((state, action) => {
        const { token, user, username, firstname, surname, phoneVerified, emailVerified, showroomValid } =
          action;
        const roles = action.roles ?? [];
        // A closed account holds its token, but the app stays shut until the account is opened again.
        const closed = roles.includes('ROLE_DISABLED');
        Object.assign(state, { token, user, username, firstname, surname, roles });
        Object.assign(state, { phoneVerified, emailVerified, showroomValid });
        Object.assign(state, { isLoggedIn: !closed, signInPending: closed });
      }),
    );
  }
  on.addCase(f.logoutRequested, () => initialAuth);
}

function pinSignIn(on: On) {
  run(on, [f.pinLoginOptions]);
  on.addCase(f.pinLoginOptions.done, take('pinOptions'));
  on.addCase(
    f.loginPin.requested,
    begun((state) => {
      forget(state);
      state.error = null;
      state.signInPending = false;
    }),
  );
  on.addCase(
    f.loginPin.done,
    ended((state, { token, user, username, roles }) => {
      Object.assign(state, { token, user, username, roles: roles ?? [], signInPending: true });
    }),
  );
  on.addCase(
    f.loginPin.errored,
    ended((state, { error }) => {
      forget(state);
      state.error = error ?? null;
    }),
  );
}

function registration(on: On) {
  on.addCase(
    f.register.requested,
    begun((state) => {
      forget(state);
      state.signInPending = false;
    }),
  );
  on.addCase(
    f.register.done,
    ended((state, { token, user, username, firstname, surname, roles, code, email }) => {
      Object.assign(state, {
        token,
        user,
        username,
        firstname,
        surname,
        roles: roles ?? [],
        code,
        tempEmail: email,
      });
    }),
  );
  on.addCase(
    f.register.errored,
    ended((state, { code }) => {
      forget(state);
      state.code = code;
    }),
  );
  run(on, [f.cancelRegistration, f.phoneRegister, f.verifyPin]);
  on.addCase(f.cancelRegistration.done, ({ appleData }, { type }) => ({
    ...initialAuth,
    appleData,
    status: type,
  }));
  on.addCase(
    f.phoneRegister.done,
    ended((state, { phone }) => {
      state.tempPhone = phone;
    }),
  );
  on.addCase(
    f.verifyPin.done,
    ended((state, { paramKey, payload }) => {
      state.tempEmail = null;
      state.tempPhone = null;
      state[paramKey] = payload;
    }),
  );
  on.addCase(f.existEmail, end).addCase(f.existPhone, end);
  follow(on, [f.requestPin, f.resendPin, f.resetPassword, f.userExist, f.validateEmail]);
  Object.values(f.callWithPin).forEach((type) => on.addCase(type, note));
}

function setters(on: On) {
  on.addCase(f.setLogin, (state, { isLoggedIn }) => {
    state.isLoggedIn = isLoggedIn;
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
