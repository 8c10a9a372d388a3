import { useEffect, useState } from 'react';
import type { Id } from '~/base/address';
import type { TicketCommentRecord, TicketRecord } from '~/base/records/support';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { clearComments, getTicketComments, getTicketInfo } from '~/state/tickets/creators';

/**
 * Loads a ticket and its comments. They are kept in this hook and not read from the store, because the page of another
 * ticket may be open below this one.
 */
export function useTicket(id: Id) {
  const dispatch = useAppDispatch();
  const [ticket, setTicket] = useState<TicketRecord>();
  const [comments, setComments] = useState<TicketCommentRecord[]>();
  const [failed, setFailed] = useState(false);

  const load = async () => {
    const [said, info] = await Promise.all([
      dispatch(getTicketComments(id)).then((last) => {
        if (getTicketComments.done.match(last)) setComments(last.payload.comments);
        return last;
      }),
      dispatch(getTicketInfo(id)).then((last) => {
        if (getTicketInfo.done.match(last)) setTicket(last.payload.request);
        return last;
      }),
    ]);
    setFailed(isFailure(said) || isFailure(info));
  };
  const [begin] = useState(() => load);
  useEffect(() => {
    void begin();
    return () => void dispatch(clearComments());
  }, [begin, dispatch]);

  const retry = () => {
    setFailed(false);
    return load();
  };
  /** Shows the user's comment at once, and then loads all comments again. If that fails, the comment stays. */
  const add = (text: string) => {
    const html_body = text
      .replace(/[&<]/g, (sign) => (sign === '&' ? '&amp;' : '&lt;'))
      .replace(/\n/g, '<br>');
    const comment = { id: Date.now(), author_id: ticket!.requester_id, html_body, attachments: [] };
    setComments((held = []) => [...held, comment]);
    return load();
  };
  return { ticket, setTicket, comments, failed, add, retry };
}
