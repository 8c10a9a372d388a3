import { useEffect } from 'react';
import type { Id } from '~/base/address';
import type { TicketRecord } from '~/base/records/support';
import { useConversation } from '~/blocks/conversation/useConversation';
import { useAppDispatch } from '~/state/hooks';
import { clearComments, getTicketComments, getTicketInfo } from '~/state/tickets/creators';

/**
 * Loads a ticket and its comments. They are kept in this hook and not read from the store, because the page of another
 * ticket may be open below this one.
 */
export function useTicket(id: Id) {
  const dispatch = useAppDispatch();
  const { change, refresh, ...asked } = useConversation(id, async () => {
    const [said, info] = await Promise.all([dispatch(getTicketComments(id)), dispatch(getTicketInfo(id))]);
    if (!getTicketComments.done.match(said) || !getTicketInfo.done.match(info)) return undefined;
    return { ticket: info.payload.request, comments: said.payload.comments };
  });
  useEffect(() => () => void dispatch(clearComments()), [dispatch]);

  const setTicket = (ticket: TicketRecord) => change((held) => ({ ...held, ticket }));
  /** Shows the user's comment at once, and then loads all comments again. If that fails, the comment stays. */
  const add = (text: string) => {
    const html_body = text
      .replace(/[&<]/g, (sign) => (sign === '&' ? '&amp;' : '&lt;'))
      .replace(/\n/g, '<br>');
    change(({ ticket, comments }) => {
      const comment = { id: Date.now(), author_id: ticket.requester_id, html_body, attachments: [] };
      return { ticket, comments: [...comments, comment] };
    });
    refresh();
  };
  return { asked, setTicket, add, refresh };
}
