/*
 * Saves shipping destinations for users, either a home address or a carrier's branch, starting
 * from the name of a town. `addHomeIn` and `addBranchIn` look the place up in the market and hand
 * the result to the data functions, while `addDestinations` uses both for the account "buyer".
 * Towns and branches must be loaded first, because a name that isn't found throws.
 */
import { addHome, addStore } from '../data/destinations';
import type { Market, User } from '../data/model';
import { account } from './people';

const townOf = ({ towns }: Market, name: string) => towns.find(({ region }) => region.name === name)!;

/** Saves a home there for her. */
export function addHomeIn(
  market: Market,
  user: User,
  town: string,
  special: { additional?: string; alias?: string; postalCode?: string } = {},
) {
  const { region, postalCode } = townOf(market, town);
  // `alias` belongs to the user part, so it is split off. What remains is spread after the
  // defaults and wins: the home in Tolhuin keeps the postal code "8999" instead of the town's own.
  const { alias = 'Casa', ...address } = special;
  return addHome(market, user, {
    address: {
      street: 'Av. Belgrano',
      number: '1250',
      postalCode: String(postalCode),
      region: region.id,
      ...address,
    },
    user: { firstName: user.firstName, lastName: user.lastName, alias },
  });
}

/** Saves the first branch there that is of this kind. */
export function addBranchIn(market: Market, user: User, town: string, name: string, isLocker = false) {
  const store = market.branches.find(
    ({ shipping_carrier: carrier, address, is_locker }) =>
      carrier.name === name && address.region.name === town && is_locker === isLocker,
  )!;
  return addStore(market, user, { store: store.id, firstName: user.firstName, lastName: user.lastName });
}

/** A buyer's saved destinations of every kind. */
export function addDestinations(market: Market) {
  const buyer = account(market, 'buyer');
  addHomeIn(market, buyer, 'Tolhuin', { alias: 'Cabaña', postalCode: '8999' });
  addBranchIn(market, buyer, 'Palermo', 'OFFICE');
  addBranchIn(market, buyer, 'Palermo', 'Correo Argentino');
  addBranchIn(market, buyer, 'Palermo', 'Oca', true);
  addHomeIn(market, buyer, 'La Plata', { alias: 'Lo de mamá' });
  addHomeIn(market, buyer, 'Palermo', { additional: '4° B' });
}
