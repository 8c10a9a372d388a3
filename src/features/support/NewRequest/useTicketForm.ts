import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useWhileHere } from '~/blocks/useWhileHere';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import type { PickedFile } from '~/platform/file.types';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { addTicket } from '~/state/tickets/creators';
import { emptyTicket, errorsIn, type TicketErrors, type TicketFields } from './fields';

/** The reason and the order, if a link has opened the page with them. */
function usePreset() {
  const { params } = useParams<'NewRequest'>();
  return params && { option: params.subject ?? '', order: params.order ?? '' };
}

const refused = {
  title: 'Error al crear consulta',
  message: 'Encontramos un error al crear tu consulta, intenta de nuevo más tarde! Disculpa las molestias',
};

export function useTicketForm() {
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const preset = usePreset();
  const [fields, setFields] = useState<TicketFields>({ ...emptyTicket, ...preset });
  const [files, setFiles] = useState<PickedFile[]>([]);
  const [errors, setErrors] = useState<TicketErrors>({});
  // True during any request to the help desk, for example while the reasons are being loaded.
  const isBusy = useAppSelector(({ tickets }) => tickets.loading);
  const error = useErrorDialog();
  const [isSending, setSending] = useState(false);
  const isBegun = !!fields.subject.trim() || !!fields.comment.trim() || files.length > 0;
  useLeavingQuestion(isBegun && !isSending);

  const change = (changes: Partial<TicketFields>) => setFields((now) => ({ ...now, ...changes }));
  const presetText = JSON.stringify(preset);
  const [appliedPreset, setAppliedPreset] = useState(presetText);
  if (presetText !== appliedPreset) {
    setAppliedPreset(presetText);
    if (preset) change(preset);
  }

  const send = async () => {
    const found = errorsIn(fields);
    setErrors(found ?? {});
    if (found) return;
    const { subject, comment, order, option } = fields;
    setSending(true);
    const last = await whileHere(
      dispatch(addTicket(subject, comment, order, option, files)),
      'Recibimos tu consulta',
    );
    setSending(false);
    if (isFailure(last)) return error.tell(last, refused);
    setFields(emptyTicket);
    setFiles([]);
    if (!addTicket.done.match(last)) return;
    const { id } = last.payload.data.request;
    if (id) openNew('RequestConversation', { ticketId: [id] });
    else navigate('MyRequests', { shouldRefresh: true });
  };
  return { fields, change, files, setFiles, errors, isBusy, send, errorDialog: error.dialog };
}
