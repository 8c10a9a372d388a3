import type { TicketRecord } from '~/base/records/support';

/** Whether the help desk accepts no more comments on this ticket. */
export const isOver = ({ status }: TicketRecord) => status === 'solved' || status === 'closed';

export const fieldOf = ({ fields }: TicketRecord, name: 'order' | 'option') =>
  fields.find((field) => field.name === name)?.value;
