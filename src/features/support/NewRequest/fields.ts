/** What a ticket is made of, as it is typed. */
export interface TicketFields {
  subject: string;
  comment: string;
  /** The `value` of the reason. */
  option: string;
  order: string;
}
export const emptyTicket: TicketFields = { subject: '', comment: '', option: '', order: '' };

/** In place of an order. */
export const NO_ORDER = 'No Aplica';

export type TicketErrors = Partial<Record<'subject' | 'comment' | 'order', string>>;

function orderError(order: string): string | undefined {
  if (order === NO_ORDER) return undefined;
  if (!order.trim()) return 'El número de pedido es obligatorio';
  return /^[0-9]{8}$/.test(order) ? undefined : 'El número de pedido debe tener 8 dígitos';
}

/** What keeps it from being sent; nothing when it can. */
export function errorsIn({ subject, comment, order }: TicketFields): TicketErrors | undefined {
  const errors: TicketErrors = {
    subject: subject.trim() ? undefined : 'El asunto es obligatorio',
    comment: comment.trim() ? undefined : 'La descripción es obligatoria',
    order: orderError(order),
  };
  return Object.values(errors).some(Boolean) ? errors : undefined;
}
