import type { ShippingKey } from '../filters';
import type { CarrierRecord } from '../records/shipping';
import { listed } from '../texts';

/** In the order in which the filters offer them. */
export const shippingFilterTypes: readonly { id: number; key: ShippingKey; name: string }[] = [
  { id: 1, key: 'ADDRESS', name: 'A Domicilio' },
  { id: 2, key: 'CORREO ARGENTINO', name: 'Sucursales Correo Argentino' },
  { id: 3, key: 'OCA', name: 'Sucursales OCA' },
  { id: 4, key: 'OFFICE', name: 'Retiro sin cargo (CABA)' },
];

/** The way of shipping of one order. */
export const shippedBy = (carrier: CarrierRecord['name']): string =>
  carrier === 'OFFICE' ? 'Retiro en punto de entrega' : `Envío por ${carrier}`;

/** All carriers that a seller uses. */
export const shipsWith = (carriers: readonly Pick<CarrierRecord, 'name'>[]): string =>
  `Envíos por ${listed(carriers.map(({ name }) => (name === 'OFFICE' ? 'punto de entrega' : name)))}`;

/** The name of an office has several lines, separated by tags. Writes it in one line. */
export const inOneLine = (branch: string): string => branch.replace(/<[^>]*>/g, ' ');
