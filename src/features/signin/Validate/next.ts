import { navigate, resetTo } from '~/navigation/navigation';
import type { PinValidationField, PinValidationRequest } from '~/navigation/pinValidation';
import type { SignInRoutes } from '~/navigation/signIn';
import { setLastRoute } from '~/state/auth/accountFamilies';
import { logout } from '~/state/auth/logout';
import * as f from '~/state/auth/signInFamilies';
import {
  EVENT_REGISTRATION_COMPLETED,
  FB_EVENT_PHONE_VALIDATION_STAGE,
  sendMarketingEvent,
} from '~/state/core/marketing';
import type { AppThunk } from '~/state/store';
import { returnToLastRoute } from '~/blocks/guard/authGuard';

type Page = { [Name in keyof SignInRoutes]: { page: Name; params: SignInRoutes[Name] } }[keyof SignInRoutes];
const page = <Name extends keyof SignInRoutes>(name: Name, params: SignInRoutes[Name]) =>
  ({ page: name, params }) as Page;

/**
 * Keeps what a good PIN has confirmed, and answers what comes next: a page, a word of success, or nothing more. The
 * first case that fits counts. Whoever has left the page meanwhile is not led anywhere.
 */
export const settle =
  (request: PinValidationRequest, inView: boolean): AppThunk<Page | 'success' | undefined> =>
  (dispatch) => {
    const { email, phone, userName, isLoggedIn, firstPinAction, field, edit } = request;
    const change = { userName, edit: true, config: true, isLoggedIn: true };
    if (firstPinAction && email) return page('ValidateEmail', { email, ...change });
    if (firstPinAction && phone) return page('ValidatePhone', { phone, ...change });
    if (field === 'contraseña') {
      dispatch(logout());
      return 'success';
    }

    if (phone) dispatch(f.setPhoneVerified({ payload: { value: true } }));
    else {
      dispatch(f.setEmailVerified({ payload: { value: true } }));
      sendMarketingEvent(FB_EVENT_PHONE_VALIDATION_STAGE, { noAdjust: true });
    }
    if (edit !== undefined) return 'success';
    if (!phone) return page('PhoneRegister', { userName, isLoggedIn });

    dispatch(f.setAppleData({ payload: {} }));
    dispatch(f.setLogin({ isLoggedIn: true }));
    dispatch(f.setRegistrationSuccess());
    dispatch(f.setRegistrationShowroom({ value: false }));
    if (inView) dispatch(returnToLastRoute());
    sendMarketingEvent(EVENT_REGISTRATION_COMPLETED);
    dispatch(setLastRoute({ payload: { route: null, params: null } }));
  };

/** Where she goes on after the word of success. */
export function leave(field: PinValidationField | undefined, goBack: () => void) {
  // Alone on its stack: nothing behind it is for somebody who is signed out.
  if (field === 'contraseña') return resetTo({ name: 'Login', params: { passwordEdition: true } });
  if (field === 'retiro') return goBack();
  if (field === 'medio de cobro') return navigate('PaymentMethods', { reload: true });
  navigate('editInfo');
}
