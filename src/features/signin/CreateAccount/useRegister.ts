import { useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { useReplace } from '~/navigation/useReplace';
import { useStillInView } from '~/platform/inView';
import { storeItem } from '~/platform/storage';
import { register } from '~/state/auth/signInCreators';
import { FB_EVENT_EMAIL_VALIDATION_STAGE, sendMarketingEvent } from '~/state/core/marketing';
import { useAppDispatch } from '~/state/hooks';
import { checkAll, firstWrong, type Identifier } from './form';
import { registrationOf } from './registrationOf';
import type { useForm } from './useForm';

const addresses = ['network', 'showroomWeb'] as const;
const identifiers = ['email', 'userName'] as const;

/** Checks the whole form and sends it. If a field is wrong, the user is told, and nothing is sent. */
export function useRegister(
  { getForm, change, isValid, focus, info, dialog }: ReturnType<typeof useForm>,
  userExists: (field: Identifier) => Promise<void>,
  facebookToken?: string,
) {
  const dispatch = useAppDispatch();
  const isStillInView = useStillInView();
  const replaceWith = useReplace();
  const [creating, setCreating] = useState(false);
  const [isCreated, setCreated] = useState(false);
  const send = async () => {
    const form = getForm();
    const { values, showroom } = form;
    const isGiven = (field: (typeof addresses)[number]) => values[field] !== '';
    if (showroom && !addresses.some(isGiven)) return info('network');
    const wrong = firstWrong(change(checkAll));
    if (wrong) {
      focus(wrong);
      return void isValid(wrong);
    }
    if (showroom && !addresses.some((field) => isGiven(field) && isValid(field))) return;
    for (const field of identifiers) {
      if (getForm().free[field] !== values[field]) await userExists(field);
      if (getForm().free[field] !== values[field]) return;
    }

    setCreating(true);
    const last = await dispatch(register(registrationOf(form, facebookToken)));
    setCreating(false);
    if (register.done.match(last)) {
      setCreated(true);
      void storeItem('firstName', values.firstName);
      void storeItem('surName', values.surName);
      sendMarketingEvent(FB_EVENT_EMAIL_VALIDATION_STAGE, { noAdjust: true });
      // If a link has taken her away, she finds the next page in place of this one.
      const open = isStillInView() ? navigate : replaceWith;
      open('Validate', pinRequest.registrationEmail(values.email, values.userName));
    } else if (last.meta?.status === 409) {
      // The e-mail or the nickname was taken since it was checked. The next try asks the server about both again.
      change((known) => ({ ...known, free: {} }));
      info('invalid_username');
    } else dialog.tell(last);
  };
  return { send, creating, isCreated };
}
