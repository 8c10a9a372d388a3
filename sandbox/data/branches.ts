import type { CarrierBranchRecord, CarrierRecord } from '~/base/records/shipping';
import type { Town } from './model';
import type { NewId } from './reference';

const streets = ['San Martín', 'Belgrano', 'Rivadavia', 'Mitre', 'Sarmiento', '9 de Julio', 'Moreno', 'Alem'];

/** The positions of a town's branches, in degrees from its centre. */
const spots = [
  { north: 0.002, east: 0.001 },
  { north: -0.006, east: 0.011 },
  { north: 0.009, east: 0.008 },
  { north: -0.011, east: -0.002 },
  { north: 0.004, east: 0.017 },
  { north: 0.014, east: -0.004 },
  { north: -0.001, east: -0.009 },
  { north: -0.013, east: 0.014 },
];

const carrierNames = { C: 'Correo Argentino', O: 'Oca', L: 'Oca' } as const;

type Office = [town: string, street: string, number: string, lines: string];
const offices: Office[] = [
  ['Palermo', 'Honduras', '4762', 'Oficina Palermo<br>Honduras 4762<br>Lunes a viernes de 10 a 18 hs.'],
  ['Belgrano', 'Av. Cabildo', '2040', 'Oficina Belgrano<br>Av. Cabildo 2040, piso 3'],
  ['Retiro', 'Florida', '835', 'Oficina Centro'],
  ['Barracas', 'Av. Montes de Oca', '1120', 'Depósito Barracas<br>Av. Montes de Oca 1120'],
];

/** The branches and lockers of every town, then the pickup offices. */
export function branches(newId: NewId, towns: Town[], carriers: CarrierRecord[]): CarrierBranchRecord[] {
  const byName = new Map(carriers.map(({ id, name }) => [name, { id, name }]));

  /** `mark` is a branch in placesTable.ts, such as "C", "o", "L" or "C?". */
  function branch({ region, postalCode, south, west }: Town, mark: string, place: number) {
    const kind = mark.charAt(0).toUpperCase() as keyof typeof carrierNames;
    const mapped = !mark.endsWith('?');
    const { north, east } = spots[place]!;
    const street = streets[(postalCode + 3 * place) % streets.length]!;
    const number = `${100 + ((postalCode * 7 + place * 613) % 2900)}`;
    return {
      id: newId(),
      display_name: `${kind === 'L' ? 'Locker ' : ''}${region.name} - ${street} ${number}`,
      can_deliver: kind !== 'L' && mark.startsWith(kind),
      can_receive: true,
      is_locker: kind === 'L',
      shipping_carrier: byName.get(carrierNames[kind])!,
      address: {
        street,
        number,
        region,
        latitude: mapped ? (north - south).toFixed(3) : null,
        longitude: mapped ? (east - west).toFixed(3) : null,
      },
    };
  }

  function office([town, street, number, lines]: Office) {
    const { region, south, west } = towns.find((one) => one.region.name === town)!;
    return {
      id: newId(),
      display_name: lines,
      can_deliver: true,
      can_receive: !lines.startsWith('Depósito'),
      is_locker: false,
      shipping_carrier: byName.get('OFFICE')!,
      address: { street, number, region, latitude: `-${south}`, longitude: `-${west}` },
    };
  }

  return [
    ...towns.flatMap((town) => (town.branches.match(/\w\??/g) ?? []).map((mark, i) => branch(town, mark, i))),
    ...offices.map(office),
  ];
}
