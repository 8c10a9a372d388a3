import { userExist } from '~/state/auth/signInCreators';
import { useAppDispatch } from '~/state/hooks';
import { answered, type Identifier } from './form';
import type { useForm } from './useForm';

/** Asks the server whether another account has this e-mail or nickname, and stores the result in the form. */
export function useUserExists({ getForm, change, isValid, info, dialog }: ReturnType<typeof useForm>) {
  const dispatch = useAppDispatch();
  return async (field: Identifier): Promise<void> => {
    if (!isValid(field)) return;
    const text = getForm().values[field];
    const last = await dispatch(userExist(text));
    // The user has changed the text meanwhile. It gets a request of its own.
    if (getForm().values[field] !== text) return;
    if (userExist.done.match(last)) {
      change((form) => answered(form, field, 'free'));
    } else if (last.meta?.status === 409) {
      change((form) => answered(form, field, 'taken'));
      info(field === 'email' ? 'emailExists' : 'usernameExists');
    } else {
      change((form) => answered(form, field, 'unanswered'));
      dialog.show();
    }
  };
}
