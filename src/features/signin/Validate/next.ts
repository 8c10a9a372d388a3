import { navigate, resetTo } from '~/navigation/navigation';
import type { PinValidationField, PinValidationRequest } from '~/navigation/pinValidation';
import type { NextPage } from '~/navigation/routes';
import type { SignInRoutes } from '~/navigation/signIn';
import { logout } from '~/state/auth/logout';
import * as f from '~/state/auth/signInFamilies';
import {
  EVENT_REGISTRATION_COMPLETED,
  FB_EVENT_PHONE_VALIDATION_STAGE,
  sendMarketingEvent,
} from '~/state/core/marketing';
import type { AppThunk } from '~/state/store';
import { forgetLastRoute, returnToLastRoute } from '~/blocks/guard/authGuard';
import { openApp } from '~/blocks/guard/registration';

/**
 * Keeps what a good PIN has confirmed, and answers what comes next: a page, a word of success, or nothing more. The
 * first case that fits counts. Whoever has left the page meanwhile is not led anywhere.
 */
export const settle =
  (
    request: PinValidationRequest,
    inView: boolean,
  ): AppThunk<NextPage<keyof SignInRoutes> | 'success' | undefined> =>
  (dispatch, getState) => {
    const { email, phone, userName, isLoggedIn, firstPinAction, field, edit } = request;
    const change: SignInRoutes['ValidateEmail' | 'ValidatePhone'] = {
      userName,
      edit: true,
      config: true,
      isLoggedIn: true,
    };
    if (firstPinAction && email) return { page: 'ValidateEmail', params: { email, ...change } };
    if (firstPinAction && phone) return { page: 'ValidatePhone', params: { phone, ...change } };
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
    const { phoneVerified, statsPrivate } = getState().auth;
    const isComplete = phoneVerified || statsPrivate?.phoneVerified;
    if (!isComplete) return { page: 'PhoneRegister', params: { userName, isLoggedIn } };

    dispatch(openApp());
    dispatch(inView ? returnToLastRoute() : forgetLastRoute());
    sendMarketingEvent(EVENT_REGISTRATION_COMPLETED);
  };

/** Where she goes on after the word of success. */
export function leave(field: PinValidationField | undefined, goBack: () => void) {
  // Alone on its stack: nothing behind it is for somebody who is signed out.
  if (field === 'contraseña') return resetTo({ name: 'Login', params: { passwordEdition: true } });
  if (field === 'retiro') return goBack();
  if (field === 'medio de cobro') return navigate('PaymentMethods', { reload: true });
  navigate('editInfo');
}
