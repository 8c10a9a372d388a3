/*
 * Moves a parcel through the states of its delivery. `roadTo` only reads the shipment and lists
 * the states still to come, while `enter` puts it into one of them and records the event and
 * dates. `enter` doesn't consult the table `next`, so a caller has to enter the states in the
 * order that `roadTo` gives.
 */
import { randomInt } from 'node:crypto';
import type { ShippingStatus } from '~/base/records/shipping';
import { refuse } from '../core/refuse';
import type { Shipment } from '../data/model';

/** The states that can follow each state, the usual one first. */
const next: Record<ShippingStatus, ShippingStatus[]> = {
  STATUS_IDLE: ['STATUS_PROCESSING'],
  STATUS_PROCESSING: ['STATUS_TRAVELING'],
  STATUS_TRAVELING: [
    'STATUS_RECEIVED',
    'STATUS_WAITING_PICKUP',
    'STATUS_FAILED_DELIVERY',
    'STATUS_UNDELIVERED',
  ],
  STATUS_FAILED_DELIVERY: ['STATUS_TRAVELING', 'STATUS_WAITING_PICKUP', 'STATUS_UNDELIVERED'],
  STATUS_WAITING_PICKUP: ['STATUS_RECEIVED', 'STATUS_UNDELIVERED'],
  STATUS_RECEIVED: [],
  STATUS_UNDELIVERED: ['STATUS_TRAVELING'],
};

const told: Record<ShippingStatus, string> = {
  STATUS_IDLE: 'Preparando',
  STATUS_PROCESSING: 'Recibido en la sucursal de origen',
  STATUS_TRAVELING: 'En camino a destino',
  STATUS_FAILED_DELIVERY: 'Visita fallida: no había nadie en el domicilio',
  STATUS_WAITING_PICKUP: 'Listo para retirar en la sucursal',
  STATUS_RECEIVED: 'Entregado',
  STATUS_UNDELIVERED: 'No se pudo entregar: vuelve a la sucursal de origen',
};

/**
 * `given` is spread last, so its values replace the defaults. Each call creates its own `events`
 * array, which `enter` later appends to.
 */
export const newShipment = (given: Pick<Shipment, 'carrier' | 'to'> & Partial<Shipment>): Shipment => ({
  status: 'STATUS_IDLE',
  tracking: null,
  handedIn: null,
  received: null,
  from: null,
  events: [],
  ...given,
});

/** Makes a new label, which replaces an older one. */
export function makeLabel(shipment: Shipment, from = shipment.from) {
  // The upper bound of `randomInt` is exclusive, so the number has exactly 12 digits.
  Object.assign(shipment, { from, tracking: String(randomInt(1e11, 1e12)) });
}

/** All states through which a parcel gets to the wanted one. Without a wanted state, only the next one. */
export function roadTo({ status, to }: Shipment, wanted?: ShippingStatus): ShippingStatus[] {
  // A parcel to a store waits there for pickup instead of going straight to received. After the
  // final state this gives undefined, which ends the loop below.
  const usual = (from: ShippingStatus) =>
    from === 'STATUS_TRAVELING' && to.store ? 'STATUS_WAITING_PICKUP' : next[from][0];
  const road: ShippingStatus[] = [];
  for (let here: ShippingStatus | undefined = status; here && here !== wanted;) {
    // Takes the wanted state as soon as it can follow, otherwise the usual one. From idle to a
    // failed delivery the road is processing, traveling, failed delivery.
    here = wanted && next[here].includes(wanted) ? wanted : usual(here);
    if (here) road.push(here);
    if (!wanted) break;
  }
  // The road is empty if the parcel is already in the wanted or the final state. It ends elsewhere
  // if the wanted state lies behind, such as processing for a traveling parcel.
  if (!road.length || (wanted && road.at(-1) !== wanted)) throw refuse(400, 'The parcel cannot get there');
  return road;
}

export function enter(shipment: Shipment, status: ShippingStatus, at: Date) {
  if (!shipment.tracking) makeLabel(shipment);
  shipment.status = status;
  shipment.events.push({ text: told[status], at });
  if (status === 'STATUS_PROCESSING') shipment.handedIn = at;
  if (status === 'STATUS_RECEIVED') shipment.received = at;
}
