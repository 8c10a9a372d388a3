import { useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { apple } from '~/platform/apple';
import { useStillInView } from '~/platform/inView';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { appleLogin, googleLogin, login } from '~/state/auth/signInCreators';
import * as f from '~/state/auth/signInFamilies';
import { isRefused, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { signinGoogle, singGoogleOut } from '~/state/push/googleSignIn';
import type { AppThunk } from '~/state/store';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { returnToLastRoute } from '~/blocks/guard/authGuard';
import { lookUp } from '../shared/lookUp';
import { useCancelSignInOnLeave } from '../shared/useCancelSignInOnLeave';

type Outcomes = 'unknown' | 'wrongPassword' | 'blocked' | 'closed';

const succeeded = [login.done, googleLogin.done, appleLogin.done];
const blocked = [f.loginBlocked, f.googleLoginBlocked, f.appleLoginBlocked];

/**
 * Opens the next page after the sign-in: the one to confirm the phone or the e-mail if that is still missing,
 * otherwise the page from which the user was sent to the sign-in.
 */
const goOn = (): AppThunk => (dispatch, getState) => {
  const { phoneVerified, emailVerified, registerSuccess, lastRoute, user, signInAgain } = getState().auth;
  // If something is still missing, the page that asks for it is open below.
  if (signInAgain) return dispatch(returnToLastRoute());
  if (!phoneVerified) {
    const screen = registerSuccess ? 'ValidatePhone' : 'PhoneRegister';
    return navigate('Auth', { screen, params: { userName: user } });
  }
  if (!emailVerified) return navigate('Auth', { screen: 'ValidateEmail', params: { userName: user } });
  if (lastRoute) void dispatch(callStatsPrivate());
  dispatch(f.setRegistrationShowroom({ value: false }));
  dispatch(returnToLastRoute());
};

/** Signs in by password, Google or Apple, and then opens the next page or a dialog. */
export function useSignIn() {
  const dispatch = useAppDispatch();
  const isStillInView = useStillInView();
  const [running, setRunning] = useState(false);
  const [outcome, setOutcome] = useState<Outcomes>();
  const error = useErrorDialog();
  useCancelSignInOnLeave();

  const failed = async (last: Outcome, identifier?: string) => {
    if (blocked.some(({ match }) => match(last))) return setOutcome('blocked');
    if (!isRefused(last)) return error.tell(last);
    // The server refuses a wrong name and a wrong password alike. With Google or Apple there is no password.
    if (identifier === undefined) return setOutcome('unknown');
    const account = await dispatch(lookUp(identifier));
    if (!isStillInView()) return;
    if (account.answer === 'unanswered')
      error.tell(account.last, { message: 'Revisá tu mail o apodo y tu contraseña.' });
    else setOutcome(account.answer === 'taken' ? 'wrongPassword' : 'unknown');
  };
  const ended = (last: Outcome, identifier?: string) => {
    if (!isStillInView()) return;
    if (!succeeded.some(({ match }) => match(last))) return failed(last, identifier);
    if (appleLogin.done.match(last)) dispatch(f.setAppleData({ payload: {} }));
    if ((last as ReturnType<typeof login.done>).roles?.includes('ROLE_DISABLED')) setOutcome('closed');
    else dispatch(goOn());
  };
  const run = async (attempt: AppThunk<Promise<Outcome>>, identifier?: string) => {
    setRunning(true);
    await ended(await dispatch(attempt), identifier);
    setRunning(false);
  };
  const byGoogle = async () => {
    singGoogleOut().catch(() => undefined);
    const identity = await signinGoogle().catch((failure: unknown) =>
      console.log('Google login fail with error: ', failure),
    );
    if (identity?.idToken && isStillInView()) await run(googleLogin(identity.idToken));
  };
  const byApple = async () => {
    const identity = await apple
      .signIn()
      .catch((failure: unknown) => console.log('Apple login fail with error: ', failure));
    if (!identity?.identityToken || !isStillInView()) return;
    const signIn = run(appleLogin(identity.identityToken, identity.user));
    const { givenName: firstName, familyName: lastName } = identity;
    // Apple sends the names only the first time. They are stored in case the user has to register.
    if (firstName && lastName) dispatch(f.setAppleData({ payload: { firstName, lastName } }));
    await signIn;
  };

  const register = () => {
    // This link registers a person. The store may still say "brand", from the button on `LoginOrRegister`.
    dispatch(f.setRegistrationShowroom({ value: false }));
    navigate('Register');
  };
  return {
    running,
    byPassword: (identifier: string, password: string) => run(login(identifier, password), identifier),
    byGoogle,
    byApple,
    outcome,
    close: () => setOutcome(undefined),
    register,
    errorDialog: error.dialog,
  };
}
