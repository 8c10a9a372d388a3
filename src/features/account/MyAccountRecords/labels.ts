/*
 * Turns a financial record into the Spanish texts of its row: the concept, the detail and the
 * state of the money. The functions depend on nothing but the record.
 */
import { labelOf } from '~/base/labels/labelOf';
import type { FinancialRecord } from '~/base/records/money';

const concepts = {
  Sale: 'Venta',
  Purchase: 'Compra',
  Refund: 'Compra',
  Withdrawal: 'Retiro de dinero',
  Sanction: 'Venta',
  Adjustment: 'Ajuste',
};
const withdrawalStatus = {
  CREATED: 'Solicitud Pendiente',
  PROCESSING: 'Procesando Solicitud',
  REJECTED: 'Solicitud Rechazada',
  ACCREDITED: 'Solicitud Procesada',
};

export const conceptOf = ({ type, zof_pro }: FinancialRecord) =>
  labelOf(concepts, type) + (zof_pro ? ' ZAR EDU' : '');

/** What the money was for, or the status of a withdrawal. */
export function detailOf({ type, value, message, financial_record_out }: FinancialRecord): string {
  switch (type) {
    case 'Sale':
      return value > 0 ? 'Crédito en cuenta' : 'Impuestos';
    case 'Purchase':
      return value > 0 ? 'Dinero devuelto' : 'Crédito en cuenta';
    case 'Refund':
      return 'Crédito por cambio';
    case 'Withdrawal':
      // A withdrawal without financial_record_out has no status, and its detail stays empty.
      return labelOf(withdrawalStatus, financial_record_out?.status);
    case 'Sanction':
      return 'Débito por cambio';
    case 'Adjustment':
      // An empty message counts as none, so this needs || and not ??.
      return message || 'Crédito en cuenta';
    default:
      return '';
  }
}

const ORANGE = 'rgb(255, 157, 0)';
const states = {
  PENDING: { label: 'a liberar', color: 'rgb(1, 106, 227)' },
  COOLDOWN: { label: 'solo para comprar', color: ORANGE },
  READY: { label: 'disponible', color: 'rgb(85, 185, 124)' },
};

/** What the user can do with money that she received. Undefined for money that she paid. */
export function stateOf({ type, value, state }: FinancialRecord) {
  // Zero counts as not received, like a negative value.
  if (value <= 0) return undefined;
  // hasOwn keeps a state such as "toString" from finding an inherited member.
  const known = state && Object.hasOwn(states, state) ? states[state] : undefined;
  if (known) return known;
  // Reached only if the table has no entry for the state. A refund in COOLDOWN has already got its
  // label from there.
  if (type === 'Refund') return { label: 'Sólo para comprar', color: ORANGE };
  // A state that isn't in the table gives an empty label, while a missing one gives undefined.
  return state ? { label: '', color: ORANGE } : undefined;
}
