/*
 * Guards the change of a phone or e-mail with a PIN step. `open` makes the press handler for one
 * contact, and the page must render `dialog` for anything to appear. Confirming requests the PIN
 * and, on success, navigates to the screen where it is entered. `turns` ties each answer to its
 * request.
 */
import { useRef, useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileInView } from '~/blocks/useWhileInView';
import { navigate } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { proveContact } from '~/state/auth/pins';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';

/** Before the user can enter a new phone or e-mail, she has to enter a PIN that is sent to the present one. */
export function useContactChange() {
  const dispatch = useAppDispatch();
  const { email, phone, username } = useAppSelector(({ auth }) => auth);
  const [kind, setKind] = useState<'phone' | 'email'>('email');
  const [isOpen, setOpen] = useState(false);
  const [isSending, setSending] = useState(false);
  const whileInView = useWhileInView();
  const turns = useRef(0);
  const error = useErrorDialog();
  const open = (contact: typeof kind) => () => {
    setKind(contact);
    setOpen(true);
  };

  // Raising the counter makes a pending request stale: `send` took 1, this makes it 2, and the
  // late answer returns without navigating.
  const cancel = () => {
    turns.current++;
    setSending(false);
    setOpen(false);
  };

  const send = async () => {
    const mine = ++turns.current;
    setSending(true);
    const asked = await whileInView(dispatch(proveContact(kind)));
    if (mine !== turns.current) return;
    setSending(false);
    // An answer without a body counts as failed. `isOpen` stays true, so the user can try again
    // after reading the error.
    if (!asked.body) return error.tell(asked);
    setOpen(false);
    const contact = kind === 'phone' ? { phone: phone ?? '' } : { email: email ?? '' };
    navigate('Auth', { screen: 'Validate', params: pinRequest.presentContact(contact, username) });
  };
  const dialog = (
    <>
      <ConfirmModal
        // Comes back when the user has read the error.
        visible={isOpen && !error.visible}
        title="Verificar tu cuenta"
        message={`Primero vamos a enviar un pin a tu ${kind === 'phone' ? 'celular' : 'correo'} actual para validar tu cuenta`}
        confirmText="Enviar pin"
        cancelText="Cancelar"
        loading={isSending}
        onConfirm={send}
        onCancel={cancel}
      />
      {error.dialog}
    </>
  );
  return { open, dialog };
}
