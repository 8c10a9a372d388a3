/*
 * Sends the user's text and files as a ticket comment through `useMessage`, and passes the text to
 * `onSent` only when the action ends as done.
 */
import type { Id } from '~/base/address';
import type { TicketRecord } from '~/base/records/support';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useAppDispatch } from '~/state/hooks';
import { addTicketComment } from '~/state/tickets/creators';

interface Reply {
  id: Id;
  ticket: TicketRecord | undefined;
  onSent: (text: string) => void;
  refresh: () => void;
}

/** The user's reply to the help desk, with its files. */
export function useReply({ id, ticket, onSent, refresh }: Reply) {
  const dispatch = useAppDispatch();
  return useMessage({
    to: `ticket ${id}`,
    what: 'enviar tu respuesta',
    post: async ({ text, files }) => {
      // `ticket` may still be undefined when the hook is called, but it must be there once this
      // runs, because the comment needs its `requester_id`.
      const last = await dispatch(addTicketComment(text, id, files, ticket!.requester_id));
      if (addTicketComment.done.match(last)) onSent(text);
      return last;
    },
    refresh,
  });
}
