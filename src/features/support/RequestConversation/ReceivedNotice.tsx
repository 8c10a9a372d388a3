/*
 * Shows a dialog if the ticket of the page is the one that the store holds as last created. The
 * check counts only at mount, after which an effect dispatches the removal of that mark.
 */
import { useEffect, useState } from 'react';
import type { Id } from '~/base/address';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { removeLastTicketCreated } from '~/state/tickets/creators';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';

/** Tells the user once that the help desk has received her new ticket. */
export function ReceivedNotice({ id }: { id: Id }) {
  const dispatch = useAppDispatch();
  // useState keeps only the first result, so later changes in the store don't close the dialog. As
  // strings, 12 and "12" match.
  const [isShown, setShown] = useState(
    useAppSelector(({ tickets }) => String(tickets.lastTicketCreated) === String(id)),
  );
  const lacksFiles = useAppSelector(({ tickets }) => tickets.lacksFiles);
  useEffect(() => {
    dispatch(removeLastTicketCreated());
  }, [dispatch]);
  const close = () => setShown(false);
  return (
    <ConfirmModal
      visible={isShown}
      title="Recibimos tu consulta"
      message={
        lacksFiles
          ? 'Nos falta alguno de tus adjuntos. Mandalo en una respuesta.'
          : 'Vamos a contactarte lo antes posible'
      }
      confirmText="Ok"
      onConfirm={close}
      onCancel={close}
      hideSecondary
    />
  );
}
