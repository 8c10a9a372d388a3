import type { Market, User } from '../data/model';
import { addHome, addStore } from '../data/destinations';
import { addCard, saveCard } from '../trade/cards';
import { account } from './people';

type Home = [alias: string, street: string, number: string, additional: string, postalCode: string];
// Oldest first; no carrier goes to the first one.
const homes: Home[] = [
  ['La cabaña', 'Ruta 40', '8', '', '8999'],
  ['Lo de mamá', 'Av. Rivadavia', '5210', '', '1424'],
  ['Casa', 'Gorriti', '4780', '3º B, timbre de la derecha', '1414'],
];

function addDestinations(market: Market, user: User) {
  const names = { firstName: user.firstName, lastName: user.lastName };
  const region = market.localities.find(({ name }) => name === 'Palermo')!.id;
  for (const [alias, street, number, additional, postalCode] of homes) {
    const address = { street, number, additional, postalCode, region };
    addHome(market, user, { address, user: { ...names, alias } });
  }
  const near = market.branches.filter((one) => one.can_receive);
  const chosen = [
    near.find(({ is_locker }) => is_locker),
    near.find((one) => one.shipping_carrier.name === 'Correo Argentino'),
    near.find((one) => one.shipping_carrier.name === 'OFFICE'),
  ];
  for (const store of chosen) addStore(market, user, { store: store!.id, ...names, personId: '30111000' });
}

/** First and last digits: credit, debit, prepaid, and a brand that is not taken. */
const cards = ['450012 1010', '402034 2020', '460056 3030', '599978 4040'];

/** What a buyer has saved for her next purchases. */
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
