import { userExist } from '~/state/auth/signInCreators';
import { isServersFault } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { answered, type Identifier } from './form';
import type { useForm } from './useForm';

/** A good answer tells of an account too: only one without a body says that there is none. */
const EXISTS = 200;

/** Asks the server whether somebody has this e-mail or nickname. The answer goes into the form. */
export function useUserExists({ now, change, isValid, info, dialog }: ReturnType<typeof useForm>) {
  const dispatch = useAppDispatch();
  return async (field: Identifier): Promise<void> => {
    if (!isValid(field)) return;
    const text = now().values[field];
    const last = await dispatch(userExist(text));
    // Another text stands there by now, and is asked about by itself.
    if (now().values[field] !== text) return;
    if (userExist.done.match(last)) {
      change((form) => answered(form, field, 'free'));
    } else if (isServersFault(last) && last.meta?.status !== EXISTS) {
      change((form) => answered(form, field, 'unanswered'));
      dialog.show();
    } else {
      change((form) => answered(form, field, 'taken'));
      info(field === 'email' ? 'emailExists' : 'usernameExists');
    }
  };
}
