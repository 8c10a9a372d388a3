import { useState } from 'react';
import { useStore } from 'react-redux';
import { returnToLastRoute } from '~/blocks/guard/authGuard';
import { pinPage } from '~/blocks/sending/pinPage';
import { useSending } from '~/blocks/sending/useSending';
import { pinRequest } from '~/navigation/pinValidation';
import { resetPassword } from '~/state/auth/signInCreators';
import * as f from '~/state/auth/signInFamilies';
import type { AppStore } from '~/state/store';

const failure = {
  title: 'Error al cambiar la contraseña',
  message: 'No pudimos cambiar tu contraseña, intenta de nuevo más tarde! Disculpa las molestias',
};

/**
 * Saves a new password. If the user had forgotten the old one, the new one is valid at once. If she changes it in her
 * account (`edit`), she has to confirm it with a PIN.
 */
export function useNewPassword(edit?: boolean) {
  const { dispatch, getState } = useStore() as AppStore;
  const { isSending, send } = useSending();
  const [outcome, setOutcome] = useState<'saved' | 'closed'>();

  const save = async (password: string) => {
    const request = pinRequest.action('contraseña', getState().auth.statsPrivate?.email);
    const isDone = await send('cambiar tu contraseña', resetPassword(password, edit), {
      ...(edit && pinPage('Falta confirmar tu contraseña', request)),
      failure,
    });
    if (isDone && !edit) setOutcome('saved');
  };
  /** Signs the user in without asking for the new password, unless she has closed her account. */
  const enter = () => {
    dispatch(f.setEmailVerified({ payload: { value: true } }));
    if (getState().auth.roles.includes('ROLE_DISABLED')) return setOutcome('closed');
    setOutcome(undefined);
    dispatch(f.setLogin({ isLoggedIn: true }));
    dispatch(returnToLastRoute());
  };
  return { save, isSending, outcome, enter };
}
