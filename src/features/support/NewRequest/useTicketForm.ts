import { useEffect, useEffectEvent, useState } from 'react';
import { useSending } from '~/blocks/sending/useSending';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import type { PickedFile } from '~/platform/file.types';
import type { Outcome } from '~/state/core/ask';
import { useAppSelector } from '~/state/hooks';
import { addTicket } from '~/state/tickets/creators';
import { emptyTicket, errorsIn, type TicketErrors } from './fields';

const failure = {
  title: 'Error al crear consulta',
  message: 'Encontramos un error al crear tu consulta, intenta de nuevo más tarde! Disculpa las molestias',
};

function openConversation(last: Outcome) {
  const id = addTicket.done.match(last) && last.payload.data.request.id;
  if (id) openNew('RequestConversation', { ticketId: [id] });
  else navigate('MyRequests', { shouldRefresh: true });
}

export function useTicketForm() {
  const { params } = useParams<'NewRequest'>();
  /** The reason and the order, if a link has opened the page with them. */
  const preset = params && { option: params.subject ?? '', order: params.order ?? '' };
  const link = JSON.stringify(preset);
  const ticket = useSending('ticket', { ...emptyTicket, files: [] as PickedFile[], ...preset, link });
  const { typed, change, send } = ticket;
  // The link may have found a ticket that the user had begun before.
  const fillIn = useEffectEvent(() => preset && typed.link !== link && change({ ...preset, link }));
  useEffect(() => void fillIn(), [link]);

  const [errors, setErrors] = useState<TicketErrors>({});
  // True during any request to the help desk, for example while the reasons are being loaded.
  const isLoading = useAppSelector(({ tickets }) => tickets.loading);
  const submit = () => {
    const found = errorsIn(typed);
    setErrors(found ?? {});
    if (found) return;
    const { subject, comment, order, option, files } = typed;
    void send('enviar tu consulta', addTicket(subject, comment, order, option, files), {
      onDone: openConversation,
      news: 'Recibimos tu consulta',
      failure,
    });
  };
  const { isSending } = ticket;
  return { fields: typed, change, errors, isBusy: isLoading || isSending, submit };
}
