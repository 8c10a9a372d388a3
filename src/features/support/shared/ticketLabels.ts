import type { TicketOption, TicketRecord } from '~/base/records/support';
import { fieldOf } from '~/state/tickets/facts';

const statuses: Record<string, [label: string, color: string]> = {
  new: ['Nuevo', '#55b97c'],
  open: ['Abierto', '#016ae3'],
  pending: ['Pendiente', '#ff9d00'],
  solved: ['Resuelto', '#414042'],
  closed: ['Cerrado', '#000'],
};

/** A status that the app doesn't know has an empty label and no colour. */
export const translateTicketStatus = (status: string): [label: string, color?: string] =>
  (Object.hasOwn(statuses, status) && statuses[status]) || [''];

/** The name of the ticket's reason, or an empty text until the reasons are loaded. */
export function reasonOf(ticket: TicketRecord, options: readonly TicketOption[]): string {
  if (!options.length) return '';
  return options.find(({ value }) => value === fieldOf(ticket, 'option'))?.name ?? 'Sin tipo';
}

/** Old tickets without an order have the text "null". */
export function orderOf(ticket: TicketRecord): string | undefined {
  const order = fieldOf(ticket, 'order');
  return order && order !== 'null' ? order : undefined;
}
