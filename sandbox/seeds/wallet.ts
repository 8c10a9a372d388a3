import type { CarrierBranchRecord } from '~/base/records/shipping';
import { addHome, addStore } from '../data/destinations';
import type { Market, User } from '../data/model';
import { addCard, saveCard } from '../trade/cards';
import { account } from './people';

type Home = [alias: string, street: string, number: string, additional: string, postalCode: string];
// Oldest first. No carrier delivers to the first one.
const homes: Home[] = [
  ['La cabaña', 'Ruta 40', '8', '', '8999'],
  ['Lo de mamá', 'Av. Rivadavia', '5210', '', '1424'],
  ['Casa', 'Gorriti', '4780', '3º B, timbre de la derecha', '1414'],
];

/**
 * Saves a home to which nobody delivers, two other homes, and one branch of each kind where the user can
 * collect her purchases.
 */
export function addDestinations(market: Market, user: User) {
  const names = { firstName: user.firstName, lastName: user.lastName };
  const region = market.localities.find(({ name }) => name === 'Palermo')!.id;
  const [, , home] = homes.map(([alias, street, number, additional, postalCode]) => {
    const address = { street, number, additional, postalCode, region };
    return addHome(market, user, { address, user: { ...names, alias } });
  });
  const store = (fits: (branch: CarrierBranchRecord) => boolean) => {
    const { id } = market.branches.find((one) => one.can_receive && fits(one))!;
    return addStore(market, user, { store: id, ...names, personId: user.personId?.slice(3, 11) });
  };
  return {
    home: home!,
    locker: store(({ is_locker }) => is_locker),
    branch: store(({ shipping_carrier }) => shipping_carrier.name === 'Correo Argentino'),
    office: store(({ shipping_carrier }) => shipping_carrier.name === 'OFFICE'),
  };
}

/** The first and last digits of a credit, a debit and a prepaid card, and of one that isn't accepted. */
const cards = ['450012 1010', '402034 2020', '460056 3030', '599978 4040'];

/** Saves destinations and cards for the account "buyer". */
export function fillWallet(market: Market) {
  const buyer = account(market, 'buyer');
  addDestinations(market, buyer);
  const holder = `${buyer.firstName} ${buyer.lastName}`.toUpperCase();
  const year = new Date().getFullYear() + 3;
  for (const digits of cards) {
    const [firstDigits = '', lastDigits = ''] = digits.split(' ');
    saveCard(buyer, addCard(market, { firstDigits, lastDigits, month: 7, year, holder }));
  }
}

/** The office where the user collects her purchases. If she has saved none, one is added. */
export const officeFor = (market: Market, user: User) =>
  user.destinations.find(({ store }) => store?.shipping_carrier.name === 'OFFICE') ??
  addDestinations(market, user).office;
