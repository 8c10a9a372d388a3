/*
 * Turns the destination of a shipment into a heading and a line of text. A store takes precedence
 * over a home address.
 */
import { officeLines } from '~/base/purchase/destinations';
import type { OrderShippingRecord } from '~/base/records/shipping';

/** Where a parcel is sent, as two lines of text. */
export function destinationOf({ carrier, destination_shipping_address: to }: OrderShippingRecord): {
  kind: string;
  place: string;
} {
  if (to.store) {
    const place = officeLines(to.store).join(' ');
    return { kind: carrier?.name === 'OFFICE' ? 'Retiro:' : 'A Sucursal:', place };
  }
  const { street, number, additional, region } = to.address ?? {};
  // Missing parts are dropped before joining: "Mitre", 120 and the region "Salta" give "Mitre 120,
  // Salta", without stray spaces or commas.
  const house = [street, number, additional].filter(Boolean).join(' ');
  return { kind: 'A Domicilio:', place: [house, region?.name].filter(Boolean).join(', ') };
}
