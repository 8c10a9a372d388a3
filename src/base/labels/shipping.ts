import type { ShippingKey } from '../filters';

/** In the order in which the filters offer them. */
export const shippingFilterTypes: readonly { id: number; key: ShippingKey; name: string }[] = [
  { id: 1, key: 'ADDRESS', name: 'A Domicilio' },
  { id: 2, key: 'CORREO ARGENTINO', name: 'Sucursales Correo Argentino' },
  { id: 3, key: 'OCA', name: 'Sucursales OCA' },
  { id: 4, key: 'OFFICE', name: 'Retiro sin cargo (CABA)' },
];
