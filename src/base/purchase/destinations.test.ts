/*
 * These tests follow a saved address through its kind, the place chosen from it, and the lines and
 * name shown for it. The fixtures hold just the fields that these functions read, hence the casts.
 */
import type { AddressRecord, CarrierBranchRecord, HomeAddress } from '../records/shipping';
import { getName, kindByName, kindOf, placeChosen, placeLines } from './destinations';

const region = { id: 1, name: 'Palermo', state: { id: 2, name: 'CABA' } };
const street = { street: 'Honduras', number: '4762', region };
const store = (name: string, display_name: string): AddressRecord => ({
  id: 1,
  first_name: 'Ana',
  last_name: 'Paz',
  store: { display_name, shipping_carrier: { name }, address: street } as CarrierBranchRecord,
});
const home = (additional?: string): AddressRecord => ({
  id: 1,
  alias: 'Casa',
  address: { ...street, additional } as HomeAddress,
});

test.each([
  ['a branch', store('Oca', 'Sucursal 3'), 'oca', ['Honduras 4762, Palermo', 'CABA'], 'Sucursal 3'],
  ['a home', home('2 B'), 'address', ['Honduras 4762 - 2 B, Palermo', 'CABA'], 'Casa'],
  ['a home without more', home(), 'address', ['Honduras 4762 - Palermo', 'CABA'], 'Casa'],
  ['an office', store('OFFICE', 'Centro<br>Florida 8'), 'office', ['Centro Florida 8', 'Ana Paz'], 'Centro'],
] as const)('%s is told of in a few lines', (_, to, kind, lines, name) => {
  expect(kindOf(to)).toBe(kind);
  // The separator ' - ' only shows for a home without `additional`. A branch keeps the comma,
  // since `placeLines` doesn't pass the separator on for it.
  expect(placeLines(placeChosen(kind, to), ' - ')).toEqual(lines);
  expect(getName(to)).toBe(name);
  expect(placeLines(placeChosen(kind, null))).toEqual([]);
});

test('a kind is known by its own name and by that of its carrier', () => {
  // `undefined` must not match the home, whose kind has no carrier and would otherwise compare
  // equal.
  expect(['ca', 'Correo Argentino', 'Oca', 'Otro', undefined].map(kindByName)).toEqual([
    'ca',
    'ca',
    'oca',
    undefined,
    undefined,
  ]);
});
