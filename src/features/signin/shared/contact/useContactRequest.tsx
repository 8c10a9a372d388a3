import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { useReplace } from '~/navigation/useReplace';
import * as f from '~/state/auth/signInFamilies';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';

const kinds = {
  email: {
    done: f.validateEmail.done,
    taken: f.existEmail,
    takenText: 'Ya existe un usuario con ese email.',
  },
  phone: {
    done: f.phoneRegister.done,
    taken: f.existPhone,
    takenText: 'Ya existe un usuario con ese telefono.',
  },
};

/**
 * Sends a new e-mail or phone to the server, which then sends a PIN to it. The page that asks for the PIN replaces this
 * one.
 */
export function useContactRequest(kind: keyof typeof kinds) {
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  const replaceWith = useReplace();
  const [sending, setSending] = useState(false);
  const [notice, setNotice] = useState<{ title?: string; message: string }>();

  const send = async (request: Request, pin: PinValidationRequest) => {
    const { done, taken, takenText } = kinds[kind];
    setSending(true);
    const last = await dispatch(request);
    // `sending` stays true, so that the form doesn't appear again while the next page slides in.
    if (done.match(last)) return replaceWith('Validate', pin);
    setSending(false);
    if (taken.match(last)) setNotice({ title: 'Ups!', message: takenText });
    else error.tell(last);
  };
  return {
    send,
    loading: sending,
    refuseSame: () => setNotice({ message: 'No puede ser el mismo' }),
    dialog: (
      <>
        <NoticeDialog visible={!!notice} {...notice} ok onClose={() => setNotice(undefined)} />
        {error.dialog}
      </>
    ),
  };
}
