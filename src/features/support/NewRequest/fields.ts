/** The fields of a new ticket. */
interface TicketFields {
  subject: string;
  comment: string;
  /** The `value` of the reason. */
  option: string;
  order: string;
}
export const emptyTicket: TicketFields = { subject: '', comment: '', option: '', order: '' };

/** Sent instead of the number if the ticket isn't about an order. */
export const NO_ORDER = 'No Aplica';

export type TicketErrors = Partial<Record<'subject' | 'comment' | 'order', string>>;

function orderError(order: string): string | undefined {
  if (order === NO_ORDER) return undefined;
  if (!order.trim()) return 'El número de pedido es obligatorio';
  return /^[0-9]{8}$/.test(order) ? undefined : 'El número de pedido debe tener 8 dígitos';
}

/** Returns what is wrong with a ticket, or undefined if it can be sent. */
export function errorsIn({ subject, comment, order }: TicketFields): TicketErrors | undefined {
  const errors: TicketErrors = {
    subject: subject.trim() ? undefined : 'El asunto es obligatorio',
    comment: comment.trim() ? undefined : 'La descripción es obligatoria',
    order: orderError(order),
  };
  return Object.values(errors).some(Boolean) ? errors : undefined;
}
