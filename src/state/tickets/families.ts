/*
 * Names the actions of the help desk and the data they carry. `family` takes the type of the data
 * first and then the strings for requested, done and errored, in this order; `action` declares a
 * single one.
 */
import type { TicketCommentRecord, TicketOption, TicketRecord } from '~/base/records/support';
import { action, family } from '../core/family';

type About = { request: TicketRecord };

export const getTicketComments = family<{ payload: { comments: TicketCommentRecord[] } }>()(
  'GET_TICKET_COMMENTS_REQUESTED',
  'GET_TICKET_COMMENTS_SUCCESSFUL',
  'GET_TICKET_COMMENTS_ERRORED',
);
/**
 * The response itself is the payload here, whereas `addTicket` and `closeTicket` put it under
 * `data`.
 */
export const getTicketInfo = family<{ payload: About }>()(
  'GET_TICKET_INFO_REQUESTED',
  'GET_TICKET_INFO_SUCCESSFUL',
  'GET_TICKET_INFO_ERRORED',
);
export const addTicketComment = family()(
  'ADD_TICKET_COMMENT_REQUESTED',
  'ADD_TICKET_COMMENT_SUCCESSFUL',
  'ADD_TICKET_COMMENT_ERRORED',
);
/** `lacksFiles`: an earlier try has created the ticket, without some of the files that the user sends now. */
export const addTicket = family<{ payload: { data: About; lacksFiles: boolean } }>()(
  'ADD_NEW_TICKET_REQUESTED',
  'ADD_NEW_TICKET_SUCCESSFUL',
  'ADD_NEW_TICKET_ERRORED',
);
export const closeTicket = family<{ payload: { data: About } }>()(
  'CLOSE_TICKET_REQUESTED',
  'CLOSE_TICKET_SUCCESSFUL',
  'CLOSE_TICKET_ERRORED',
);
export const getTicketFields = family<{ payload: { data: TicketOption[] } }>()(
  'GET_TICKET_FIELDS_REQUESTED',
  'GET_TICKET_FIELDS_SUCCESSFUL',
  'GET_TICKET_FIELDS_ERRORED',
);

/**
 * Clears just the id; `lacksFiles` keeps its value until the next ticket is created or closed.
 */
export const removeLastTicketCreated = action()('REMOVE_LAST_TICKET_CREATED');
export const postedComment = action<{ payload: { didCommentStatus: boolean } }>()('POSTED_COMMENT');
export const clearComments = action()('CLEAR_COMMENTS');
