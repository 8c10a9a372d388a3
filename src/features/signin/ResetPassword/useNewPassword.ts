import { useState } from 'react';
import { useStore } from 'react-redux';
import { navigate } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { useStillInView } from '~/platform/inView';
import { resetPassword } from '~/state/auth/signInCreators';
import * as f from '~/state/auth/signInFamilies';
import { useAppDispatch } from '~/state/hooks';
import type { AppState } from '~/state/store';
import { returnToLastRoute } from '~/blocks/guard/authGuard';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useRunning } from '../shared/useRunning';

/**
 * Saves a new password. If the user had forgotten the old one, the new one is valid at once. If she changes it in her
 * account (`edit`), she has to confirm it with a PIN.
 */
export function useNewPassword(edit?: boolean) {
  const isStillInView = useStillInView();
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  const { isRunning, run } = useRunning();
  const [outcome, setOutcome] = useState<'saved' | 'closed'>();

  const save = async (password: string) => {
    const last = await run(dispatch(resetPassword(password, edit)));
    if (!resetPassword.done.match(last)) {
      error.tell(last, {
        title: 'Error al cambiar la contraseña',
        message: 'No pudimos cambiar tu contraseña, intenta de nuevo más tarde! Disculpa las molestias',
      });
    } else if (!edit) setOutcome('saved');
    else if (isStillInView())
      navigate('Validate', pinRequest.action('contraseña', store.getState().auth.statsPrivate?.email));
  };
  /** Signs the user in without asking for the new password, unless she has closed her account. */
  const enter = () => {
    dispatch(f.setEmailVerified({ payload: { value: true } }));
    if (store.getState().auth.roles.includes('ROLE_DISABLED')) return setOutcome('closed');
    setOutcome(undefined);
    dispatch(f.setLogin({ isLoggedIn: true }));
    dispatch(returnToLastRoute());
  };
  return { save, isRunning, outcome, enter, errorDialog: error.dialog };
}
