import { query, type Id } from '~/base/address';
import type { TicketCommentRecord, TicketOption, TicketRecord } from '~/base/records/support';
import type { PickedFile } from '~/platform/file.types';
import { ApiClient } from '../core/client';
import { formData } from '../core/form';
import { member } from '../core/member';

type About = { request: TicketRecord };

/** The server expects the texts in the query. Only files go into the body. */
const withFiles = (files: readonly PickedFile[]) =>
  files.length ? formData(files.map((file) => ['attachments[]', file])) : undefined;

export const ticketsService = {
  getComments: (ticketId: Id) =>
    member.get<{ comments: TicketCommentRecord[] }>(`/ticket/comments${query({ ticket_id: ticketId })}`),
  getTicketInfo: (ticketId: Id) => member.get<About>(`/ticket/info${query({ ticket_id: ticketId })}`),
  postComment: (comment: string, ticketId: Id, files: readonly PickedFile[]) =>
    member.post<unknown>(`/tickets/comments${query({ ticket_id: ticketId, comment })}`, withFiles(files)),
  postTicket: (
    subject: string,
    comment: string,
    order: string,
    option: string,
    files: readonly PickedFile[],
  ) => member.post<About>(`/tickets${query({ subject, comment, order, option })}`, withFiles(files)),
  closeTicket: (ticketId: Id) => member.post<About>(`/tickets/closes${query({ ticket_id: ticketId })}`),
  /** The reasons for a ticket, from which the user chooses one. */
  getTicketFields: () => ApiClient.get<TicketOption[]>('/option/fields'),
  /** Whether the live chat is open at the moment. */
  getChatStatus: () => ApiClient.get<{ live_chat?: boolean }>('/live/chat/status'),
};
