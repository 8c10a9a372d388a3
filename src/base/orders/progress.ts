/*
 * Turns the status of a parcel into a text and a position from 0 to 100. On the way, the position
 * grows with the days since the parcel was handed in.
 */
import dayjs from '../dayjs';
import type { OrderShippingRecord, ShippingStatus } from '../records/shipping';

const steps: Record<ShippingStatus, { position: number; text: string }> = {
  STATUS_IDLE: { position: 0, text: 'Preparando' },
  STATUS_PROCESSING: { position: 20, text: 'Recibido por Correo' },
  STATUS_TRAVELING: { position: 50, text: 'En camino' },
  STATUS_FAILED_DELIVERY: { position: 80, text: 'Visita fallida' },
  STATUS_WAITING_PICKUP: { position: 80, text: 'Listo para retirar' },
  STATUS_RECEIVED: { position: 100, text: 'Entregado' },
  STATUS_UNDELIVERED: { position: 100, text: 'Devuelto' },
};
/** The positions after 0 to 4 whole days with the carrier. */
const travelled = [20, 34, 48, 62, 76];

/** How far a parcel has come, as a percentage of its way. */
export function progressOf({
  status,
  delivered_date: handedIn,
}: Pick<OrderShippingRecord, 'status' | 'delivered_date'>): { position: number; text: string } {
  // A status that isn't in the table gives 0 and no text instead of undefined.
  const step = Object.hasOwn(steps, status) ? steps[status] : { position: 0, text: '' };
  if (status !== 'STATUS_TRAVELING' || !handedIn) return step;
  // After two and a half days the difference is 2, which gives 48. From the fifth day on it stays
  // at 90, short of the 100 for a delivered parcel.
  return { ...step, position: travelled[dayjs().diff(handedIn, 'day')] ?? 90 };
}
