/*
 * Supplies the account actions that unfinished pages offer, looked up first by page and then by
 * the label of the entry. Each entry makes a thunk, so the user's data is read from the store when
 * the action runs.
 */
import { navigate } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { showAlert } from '~/platform/alert';
import { setDisabledUser } from '~/state/auth/accountCreators';
import { logout } from '~/state/auth/logout';
import { authService } from '~/state/auth/service';
import type { AppThunk } from '~/state/store';

/** The server sends a PIN to the present contact before it takes a new one. */
const changeContact = (kind: 'email' | 'phone') => (): AppThunk<Promise<void>> => async (_, getState) => {
  // Read before the request, so the PIN page gets the contact as it was when the user asked.
  const { statsPrivate, username } = getState().auth;
  // The defaults replace only undefined. A null email passes through here, and `??` below turns it
  // into ''.
  const { email = '', phone = '' } = statsPrivate ?? {};
  try {
    // The email is sent in both cases; the second argument is true only for a change of phone.
    await authService.validateAccount(email ?? '', kind === 'phone');
  } catch {
    // Ends here, so the PIN page doesn't open when the request has failed.
    return showAlert('Ups!');
  }
  const contact = kind === 'phone' ? { phone: phone ?? '' } : { email: email ?? '' };
  navigate('Auth', { screen: 'Validate', params: pinRequest.presentContact(contact, username) });
};

/**
 * `edit` and the user name go along as params of the nested sign-in page.
 */
const changeOwn = (screen: 'ResetPassword' | 'PersonIdRegister') => (): AppThunk => (_, getState) =>
  navigate('Auth', { screen, params: { edit: true, userName: getState().auth.username } });

const closeAccount = (): AppThunk<Promise<void>> => async (dispatch) => {
  // A dispatched thunk action resolves even on failure, so the result is matched: unless it
  // succeeded, the user stays signed in on the same page.
  if (!setDisabledUser.done.match(await dispatch(setDisabledUser()))) return;
  // Leaves first, because signing out removes the members' pages from the stack.
  navigate('Home');
  dispatch(logout());
};

/** What leads to finished pages from pages that don't exist yet. Each goes with its page. */
export const roads: Record<string, Record<string, () => AppThunk<unknown>>> = {
  profileInfo: {
    'Cambiar mail': changeContact('email'),
    'Cambiar celular': changeContact('phone'),
    'Cambiar contraseña': changeOwn('ResetPassword'),
    'Registrar CUIT / CUIL': changeOwn('PersonIdRegister'),
    'Eliminar mi cuenta': closeAccount,
  },
};
