/*
 * Parses the blocks of `provinceTable` into towns, then makes the carriers and derives the
 * branches from both, drawing ids from the one `newId` along the way.
 */
import type { CarrierRecord } from '~/base/records/shipping';
import { branches } from './branches';
import type { Market, Town } from './model';
import { logo } from './photos';
import { provinceTable } from './placesTable';
import type { NewId } from './reference';

/** This runs before every test. It avoids `Number` and destructuring, because both are slow inside Jest. */
function townsOf(newId: NewId, province: string): Town[] {
  // The first line names the province, and removing it leaves only town rows. These wrap after a
  // comma, so joining the lines with a space restores the ", " between towns.
  const lines = province.split('\n');
  const state = { id: newId(), name: lines.shift()! };
  return lines
    .join(' ')
    .split(', ')
    .map((row) => {
      // The greedy name takes all but the last four parts, so "San Justo 1754 34.68 58.56 CCO"
      // keeps both words. A row in another form gives null and throws below.
      const parts = /^(.+) (\d+) (\S+) (\S+) (\S+)$/.exec(row)!;
      return {
        region: { id: newId(), name: parts[1]!, state },
        postalCode: +parts[2]!,
        south: +parts[3]!,
        west: +parts[4]!,
        branches: parts[5]!,
      };
    });
}

const allCarriers = (newId: NewId): CarrierRecord[] => [
  {
    id: newId(),
    name: 'Correo Argentino',
    display_name: 'Correo Argentino',
    media: { default_small: logo('postbox') },
    instructions: 'Llevás tus paquetes a cualquier sucursal habilitada.',
    is_default: true,
  },
  {
    id: newId(),
    name: 'Oca',
    display_name: 'OCA',
    media: { default_small: logo('delivery-truck') },
    instructions: 'Elegís la sucursal desde donde enviás cada venta.',
    is_default: false,
  },
  { id: newId(), name: 'OFFICE', display_name: 'Retiro en oficina', is_default: false },
];

/** The towns, the carriers and their branches. */
export function places(newId: NewId): Pick<Market, 'towns' | 'localities' | 'carriers' | 'branches'> {
  // Without `trim`, the leading line break would give the first province an empty name.
  const towns = provinceTable
    .trim()
    .split('\n\n')
    .flatMap((province) => townsOf(newId, province));
  const carriers = allCarriers(newId);
  return {
    towns,
    localities: towns.map(({ region }) => region),
    carriers,
    branches: branches(newId, towns, carriers),
  };
}
