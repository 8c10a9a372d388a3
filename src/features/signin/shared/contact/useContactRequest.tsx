import { useState } from 'react';
import { pinPage } from '~/blocks/sending/pinPage';
import { useSending } from '~/blocks/sending/useSending';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { useReplace } from '~/navigation/useReplace';
import * as f from '~/state/auth/signInFamilies';
import type { Request } from '~/state/core/request';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';

const kinds = {
  email: {
    name: 'mail',
    taken: f.existEmail,
    takenText: 'Ya existe un usuario con ese email.',
  },
  phone: {
    name: 'celular',
    taken: f.existPhone,
    takenText: 'Ya existe un usuario con ese telefono.',
  },
};

/**
 * Sends a new e-mail or phone to the server, which then sends a PIN to it. The page that asks for the PIN replaces this
 * one.
 */
export function useContactRequest(kind: keyof typeof kinds) {
  const replaceWith = useReplace();
  const { isSending, send } = useSending();
  const [isDone, setDone] = useState(false);
  const [notice, setNotice] = useState<{ title?: string; message?: string }>();

  const ask = (request: Request, pin: PinValidationRequest) => {
    const { name, taken, takenText } = kinds[kind];
    return send(`validar tu ${name}`, request, {
      onDone: () => {
        setDone(true);
        replaceWith('Validate', pin);
      },
      news: pinPage(`Falta confirmar tu ${name}`, pin).news,
      failure: (last) =>
        taken.match(last) ? { title: 'Ups!', message: takenText, show: setNotice } : undefined,
    });
  };
  return {
    send: ask,
    /** Stays true after a success, so that the form doesn't appear again while the next page slides in. */
    loading: isSending || isDone,
    refuseSame: () => setNotice({ message: 'No puede ser el mismo' }),
    dialog: <NoticeDialog visible={!!notice} {...notice} ok onClose={() => setNotice(undefined)} />,
  };
}
