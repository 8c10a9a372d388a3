import { useState } from 'react';
import type { Id } from '~/base/address';
import type { TicketRecord } from '~/base/records/support';
import { useMessage } from '~/blocks/conversation/useMessage';
import type { PickedFile } from '~/platform/file.types';
import { isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { addTicketComment } from '~/state/tickets/creators';

interface Reply {
  id: Id;
  ticket: TicketRecord | undefined;
  onSent: (text: string) => void;
  onFailure: (last: Outcome) => void;
}

/** The user's reply to the help desk, with its files. They return to the form if sending them fails. */
export function useReply({ id, ticket, onSent, onFailure }: Reply) {
  const dispatch = useAppDispatch();
  const [files, setFiles] = useState<PickedFile[]>([]);
  const message = useMessage(async (text) => {
    setFiles([]);
    const last = await dispatch(addTicketComment(text, id, files, ticket!.requester_id));
    if (isFailure(last)) onFailure(last);
    if (addTicketComment.done.match(last)) {
      onSent(text);
      return true;
    }
    setFiles(files);
    return false;
  }, files.length > 0);
  return { message, files, setFiles };
}
