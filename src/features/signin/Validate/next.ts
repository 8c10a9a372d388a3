import { formatCurrency } from '~/base/money';
import { navigate } from '~/navigation/navigation';
import type { PinValidationField, PinValidationRequest } from '~/navigation/pinValidation';
import type { NextPage } from '~/navigation/routes';
import type { SignInRoutes } from '~/navigation/signIn';
import * as f from '~/state/auth/signInFamilies';
import {
  EVENT_REGISTRATION_COMPLETED,
  FB_EVENT_PHONE_VALIDATION_STAGE,
  sendMarketingEvent,
} from '~/state/core/marketing';
import { getToken, session } from '~/state/core/session';
import type { AppThunk } from '~/state/store';
import { forgetLastRoute, returnToLastRoute } from '~/blocks/guard/authGuard';
import { endRegistration } from '~/blocks/guard/registration';

/**
 * Called when the PIN was right. Stores what it has confirmed, and returns what comes next: a page, or 'success' for a
 * dialog. After a registration or a new password it returns undefined, because it has already led the user on if she is
 * still on the page (`isInView`): back to where she came from, or to the sign-in. `signIn` is the token with which the PIN
 * was sent.
 */
export const settle =
  (
    request: PinValidationRequest,
    isInView: boolean,
    signIn: string,
  ): AppThunk<NextPage<keyof SignInRoutes> | 'success' | undefined> =>
  (dispatch, getState) => {
    const { email, phone, userName, firstPinAction, field, edit } = request;
    const change: SignInRoutes['ValidateEmail' | 'ValidatePhone'] = {
      userName,
      edit: true,
      config: true,
      isLoggedIn: true,
    };
    if (firstPinAction && email) return { page: 'ValidateEmail', params: { email, ...change } };
    if (firstPinAction && phone) return { page: 'ValidatePhone', params: { phone, ...change } };
    if (field === 'contraseña') {
      if (isInView) navigate('App');
      // All sessions have ended with the old password. She may have signed in with the new one already.
      if (getToken() === signIn) session.end('newPassword');
      return;
    }

    if (phone) dispatch(f.setPhoneVerified({ payload: { value: true } }));
    else {
      dispatch(f.setEmailVerified({ payload: { value: true } }));
      sendMarketingEvent(FB_EVENT_PHONE_VALIDATION_STAGE, { noAdjust: true });
    }
    if (edit !== undefined) return 'success';
    const { phoneVerified, statsPrivate } = getState().auth;
    const isComplete = phoneVerified || statsPrivate?.phoneVerified;
    if (!isComplete) return { page: 'PhoneRegister', params: { userName } };

    dispatch(endRegistration());
    dispatch(isInView ? returnToLastRoute() : forgetLastRoute());
    sendMarketingEvent(EVENT_REGISTRATION_COMPLETED);
  };

/** What the user has changed with the PIN. */
export function doneText({ field, withdrawalAmount }: PinValidationRequest) {
  if (field === 'retiro') {
    return `Retiraste $${formatCurrency(withdrawalAmount)}\nEstamos gestionando tu pago.\nTe vamos a avisar cuando esté listo!`;
  }
  return `Cambiaste tu ${field}`;
}

/** Opens the next page when the user has closed the dialog about the success. */
export function leave(field: PinValidationField | undefined, goBack: () => void) {
  if (field === 'retiro') return goBack();
  if (field === 'medio de cobro') return navigate('PaymentMethods');
  navigate('editInfo');
}
