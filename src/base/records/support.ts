type TicketStatus = 'new' | 'open' | 'pending' | 'solved' | 'closed';

/** A question to the help desk. */
export interface TicketRecord {
  id: number;
  status: TicketStatus;
  subject: string;
  updated_at: string;
  /** Comments of this author are the user's own. */
  requester_id: number;
  fields: { name: 'order' | 'option'; value?: string | null }[];
}

/** A file that came with a comment. */
export interface TicketAttachment {
  id: number;
  content_type: string;
  /** The whole file; anybody who has the address may read it. */
  content_url: string;
  /** Only pictures have any. */
  thumbnails: { mapped_content_url: string }[];
}

export interface TicketCommentRecord {
  id: number;
  author_id: number;
  html_body: string;
  created_at?: string | null;
  attachments: TicketAttachment[];
}

/** A reason to write to the help desk. */
export interface TicketOption {
  name: string;
  value: string;
  group?: string | null;
  /** False for outdated reasons, which users can't choose any more. */
  selectable: boolean;
}
