import type { AddressRecord, NewAddress, NewStore } from '~/base/records/shipping';
import { refuse } from '../core/refuse';
import { found } from './find';
import type { Market, User } from './model';

const known = <T extends { id: number }>(list: T[], wanted: number): T => {
  const one = list.find(({ id }) => id === wanted);
  if (!one) throw refuse(400, `There is no place ${wanted} to choose`);
  return one;
};

/** Both find a place that this user has saved, and refuse an id that isn't hers. */
export const destinationOf = ({ destinations }: User, wanted: number) => known(destinations, wanted);
export const handInOf = ({ handIns }: User, wanted: number) => known(handIns, wanted);

function keep(market: Market, user: User, destination: AddressRecord) {
  market.destinations.set(destination.id, destination);
  user.destinations.unshift(destination);
  return destination;
}

export function addHome(market: Market, user: User, given: NewAddress): AddressRecord {
  const { street, number, additional, postalCode, region } = given.address;
  return keep(market, user, {
    id: market.newId(),
    alias: given.user.alias,
    first_name: given.user.firstName,
    last_name: given.user.lastName,
    address: {
      street,
      number,
      additional: additional ?? null,
      postal_code: postalCode,
      region: known(market.localities, region),
    },
  });
}

/** Saves a branch where the buyer, or a person whom she names, collects her purchases. */
export function addStore(market: Market, user: User, given: NewStore): AddressRecord {
  const store = known(market.branches, given.store);
  if (!store.can_receive) throw refuse(400, 'Buyers cannot collect parcels at this branch');
  return keep(market, user, {
    id: market.newId(),
    first_name: given.firstName ?? null,
    last_name: given.lastName ?? null,
    store,
  });
}

/** Saves a branch where the seller hands in her parcels. It doesn't count as a destination for purchases. */
export function addHandIn(market: Market, user: User, branch: number): AddressRecord {
  const store = known(market.branches, branch);
  if (!store.can_deliver) throw refuse(400, 'This branch accepts no parcels from sellers');
  const handIn = { id: market.newId(), store };
  user.handIns.unshift(handIn);
  return handIn;
}

/** Orders that are sent to this destination keep its address. */
export function removeDestination(market: Market, user: User, wanted: number) {
  const gone = found(user.destinations.find(({ id }) => id === wanted));
  user.destinations = user.destinations.filter((one) => one !== gone);
  market.destinations.delete(wanted);
}
