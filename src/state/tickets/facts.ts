import type { TicketRecord } from '~/base/records/support';

/** The help desk takes no more comments. */
export const isOver = ({ status }: TicketRecord) => status === 'solved' || status === 'closed';

export const fieldOf = ({ fields }: TicketRecord, name: 'order' | 'option') =>
  fields.find((field) => field.name === name)?.value;
