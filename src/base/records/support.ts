export type TicketStatus = 'new' | 'open' | 'pending' | 'solved' | 'closed';

/** A question to the help desk. */
export interface TicketRecord {
  id: number;
  status: TicketStatus;
  subject: string;
  updated_at: string;
  requester_id: number;
  fields: { name: 'order' | 'option'; value?: string | null }[];
}
