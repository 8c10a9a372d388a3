import { addressLines } from '~/base/purchase/destinations';
import type { AddressRecord } from '~/base/records/shipping';

/** The address of a destination, and the person who receives the parcels. */
export function linesOf({ address, store, first_name, last_name }: AddressRecord): string[] {
  const place = address ?? store?.address;
  const person = first_name && last_name ? [`${first_name} ${last_name}`] : [];
  return [...(place ? addressLines(place) : []), ...person];
}
