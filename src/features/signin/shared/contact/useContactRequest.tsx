import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { useReplace } from '~/navigation/useReplace';
import { showAlert } from '~/platform/alert';
import * as f from '~/state/auth/signInFamilies';
import type { Request } from '~/state/core/request';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import type { AppState } from '~/state/store';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';

const kinds = {
  email: {
    done: f.validateEmail.done,
    taken: f.existEmail,
    takenText: 'Ya existe un usuario con ese email.',
    failure: 'Ups!',
  },
  phone: {
    done: f.phoneRegister.done,
    taken: f.existPhone,
    takenText: 'Ya existe un usuario con ese telefono.',
    failure: 'Ups',
  },
};

/** Gives the server a new contact. It sends a PIN there, and this page makes way for the one that asks for it. */
export function useContactRequest(kind: keyof typeof kinds) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const navigation = useNavigation();
  const replaceWith = useReplace();
  // Such as the cancelling of the registration.
  const othersRun = useAppSelector(({ auth }) => auth.loading);
  const [sending, setSending] = useState(false);
  const [notice, setNotice] = useState<{ title?: string; message: string }>();

  const send = async (request: Request, pin: PinValidationRequest) => {
    const { done, taken, takenText, failure } = kinds[kind];
    setSending(true);
    const last = await dispatch(request);
    // Whoever has left meanwhile is neither led on nor told.
    if (!navigation.isFocused()) return setSending(false);
    // It stays busy while it slides away.
    if (done.match(last)) return replaceWith('Validate', pin);
    setSending(false);
    if (taken.match(last)) setNotice({ title: 'Ups!', message: takenText });
    // Unless the app itself says at this moment that the server is at fault.
    else if (!store.getState().modal.modals.includes('ServerError')) showAlert(failure);
  };
  return {
    send,
    loading: sending || othersRun,
    refuseSame: () => setNotice({ message: 'No puede ser el mismo' }),
    dialog: <NoticeDialog visible={!!notice} {...notice} ok onClose={() => setNotice(undefined)} />,
  };
}
