import { useAppDispatch } from '~/state/hooks';
import { lookUp } from '../shared/lookUp';
import { answered, type Identifier } from './form';
import type { useForm } from './useForm';

/** Asks the server whether another account has this e-mail or nickname, and stores the result in the form. */
export function useUserExists({ getForm, change, isValid, info, dialog }: ReturnType<typeof useForm>) {
  const dispatch = useAppDispatch();
  return async (field: Identifier): Promise<void> => {
    if (!isValid(field)) return;
    const text = getForm().values[field];
    const { answer, last } = await dispatch(lookUp(text));
    // The user has changed the text meanwhile. It gets a request of its own.
    if (getForm().values[field] !== text) return;
    change((form) => answered(form, field, answer));
    if (answer === 'taken') info(field === 'email' ? 'emailExists' : 'usernameExists');
    if (answer === 'unanswered') dialog.tell(last);
  };
}
