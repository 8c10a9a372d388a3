/*
 * Builds the seeded accounts from short rows and adds them to the market. A row gives a key, a
 * username, a full name, a description and, where needed, a "special" that replaces some of the
 * usual data. addAccounts derives the rest, such as phone, documents, dates, picture and address,
 * from the position of the row, so an account gets varied but repeatable data. Specials are
 * objects, or functions when they need the market. The towns and carriers must be in the market
 * first.
 */
import type { PromotionRecord } from '~/base/records/promotion';
import { closetFreeShippingFrom } from '../data/campaigns';
import type { Market } from '../data/model';
import { cbuOf } from '../data/payout';
import { addUser } from '../data/users';
import type { Row, Special } from './people';
import { partners } from './programme';
import { traders } from './traders';

const DAY = 24 * 60 * 60 * 1000;
/**
 * Negative days lie in the past, and fractions are allowed. Dates count from the moment of the
 * call, so the seeds don't grow stale between runs.
 */
const fromNow = (days: number) => new Date(Date.now() + days * DAY);

const womensFaces = [
  'woman-medium-light',
  'woman-curly-hair-medium',
  'woman-medium',
  'woman-red-hair-light',
  'person-curly-hair-medium-dark',
  'woman-light',
  'woman-medium-dark',
  'woman-curly-hair-light',
  'woman-white-hair-medium-light',
];
const mensFaces = ['man-beard-medium', 'man-curly-hair-medium-light', 'man-medium-dark', 'man-light'];
/**
 * First names that make an account male in addAccounts. They must match exactly, accents included;
 * any other name, even that of a shop, gets a woman's picture and gender.
 */
const men =
  'Bruno,Diego,Federico,Joaquín,Juan,Lautaro,Lucas,Marcos,Martín,Mateo,Nicolás,Pablo,Pedro,Tomás'.split(',');
const grounds = ['d8b4a0', 'a9c5a0', 'b7b3d9', 'e6c79c', '9fc3cf', 'e3a9b3', 'c6cf9f'];

/**
 * Returns a function because the id has to come from the market to which the account is added. By
 * default the promotion began three days ago and has 27 to go. With -30 and -2 it is already over,
 * and with 3 and 10 it hasn't begun.
 */
const promotion =
  (type: PromotionRecord['type'], from = -3, to = 27): Special =>
  (market) => ({
    promotion: {
      id: market.newId(),
      type,
      starts: fromNow(from),
      ends: fromNow(to),
      order_min_cost: type === 'FREE_SHIPPING' ? closetFreeShippingFrom : null,
    },
  });

/**
 * Picks carriers by name but stores their ids. A name that the market doesn't have is dropped
 * without an error, which would leave the account with fewer carriers or none.
 */
const only =
  (...names: string[]): Special =>
  ({ carriers }) => ({ carriers: carriers.filter(({ name }) => names.includes(name)).map(({ id }) => id) });

const sanction = (type: string): Special => ({ sanctions: [{ type, active: true }] });

const premium: Special = { roles: ['ROLE_PREMIUM'] };
/**
 * Specials replace whole fields, not parts of them, so the empty payout in noSeller removes the
 * usual bank account completely.
 */
const bare = { gender: null, birthDate: null, personId: null, picture: null, description: null };
const noSeller = { sellingAddress: null, carriers: [], payout: {} };

/**
 * A row without a special keeps all the usual data. Positions feed the generated data, so a row
 * added in the middle changes the phone, document and picture of the accounts after it; at the end
 * of the last list it changes none.
 */
const buyers: Row[] = [
  ['buyer', 'juli.paz', 'Julia Paz', 'Complete buyer: the whole checkout, every way to pay'],
  [
    'newcomer',
    'nina.sosa',
    'Nina Sosa',
    'New buyer without any data: first purchase, empty lists',
    { ...bare, ...noSeller },
  ],
  ['blocked', 'bea.luna', 'Beatriz Luna', 'Blocked: is refused at sign-in', { blocked: true }],
  [
    'closed',
    'cleo.vera',
    'Cleo Vera',
    'Closed account: offered to reopen at sign-in',
    { roles: ['ROLE_DISABLED'] },
  ],
  [
    'mail-unconfirmed',
    'mia.rey',
    'Mía Rey',
    'E-mail not confirmed yet: goes on there',
    { ...noSeller, emailVerified: false },
  ],
  [
    'phone-unconfirmed',
    'pola.gil',
    'Pola Gil',
    'Phone not confirmed yet: goes on there',
    { ...noSeller, phone: null, phoneVerified: false },
  ],
  [
    'mail-only',
    'olga.mar',
    'Olga Mar',
    'No phone: recovers the password by e-mail only',
    { ...noSeller, phone: null, phoneVerified: false },
  ],
  [
    'no-channel',
    'noe.saez',
    'Noelia Sáez',
    'No confirmed contact: cannot recover the password',
    { ...noSeller, emailVerified: false, phoneVerified: false },
  ],
  ['popular', 'popi.diaz', 'Popi Díaz', 'Many followers, followed closets and favourites: paging', premium],
];

/**
 * Some descriptions become true only through other seeds: addBonds, for example, adds the blocks
 * between these sellers and the buyer, and the phone that two accounts share.
 */
const sellers: Row[] = [
  ['seller', 'carla.ruiz', 'Carla Ruiz', 'Complete seller: publishes without detours'],
  ['seller-no-carriers', 'sara.cano', 'Sara Cano', 'Seller who has not chosen how to ship', { carriers: [] }],
  ['seller-no-payout', 'pia.rojo', 'Pía Rojo', 'Seller without a way to be paid', { payout: {} }],
  [
    'seller-check-payout',
    'chela.bo',
    'Chela Bo',
    'Seller still paid by cheque, which no longer exists',
    { payout: { payment_account_check: { name: 'Chela Bo' } } },
  ],
  ['seller-299', 'dora.nin', 'Dora Nin', 'Seller with $299: too little to withdraw'],
  ['seller-300', 'tere.cien', 'Tere Cien', 'Seller with $300 or more: can withdraw'],
  ['seller-withdrawing', 'wanda.ro', 'Wanda Ro', 'Seller whose withdrawal is under way'],
  ['vacation', 'vicky.mar', 'Vicky Mar', 'Seller on vacation: closet paused', { roles: ['ROLE_VACATION'] }],
  ['sanctioned-selling', 'susi.vet', 'Susi Vet', 'May not sell for now', sanction('TYPE_SELLING')],
  [
    'sanctioned-login',
    'lola.vet',
    'Lola Vet',
    'Suspended: her products cannot be bought',
    sanction('TYPE_LOGIN'),
  ],
  ['blocks-buyer', 'brenda.no', 'Brenda No', 'Has blocked the buyer'],
  ['blocked-by-buyer', 'bruna.si', 'Bruna Si', 'Blocked by the buyer'],
  [
    'sanctioned-order',
    'oriana.st',
    'Oriana St',
    'Refused only when an order is made',
    // The app doesn't check this type, so only the server refuses the order.
    sanction('TYPE_PAYMENT'),
  ],
  ['same-device', 'dana.cel', 'Dana Cel', 'Sells from the same phone as the buyer'],
  ['carriers-all', 'tota.envia', 'Tota Envia', 'Ships by every carrier', premium],
  [
    'carriers-one',
    'una.via',
    'Una Via',
    'Ships by one carrier; has a purchase to review',
    only('Correo Argentino'),
  ],
  ['carriers-office', 'ofe.mano', 'Ofelia Mano', 'Hands over at the office only', only('OFFICE')],
  ['empty-1', 'eva.cero', 'Eva Cero', 'Closet without anything'],
  ['empty-2', 'ema.nada', 'Ema Nada', 'Another closet without anything'],
];

/**
 * The promotions here are still functions; they take their ids when addAccounts reaches the row.
 */
const closets: Row[] = [
  ['premium', 'prisca.p', 'Prisca Prado', 'Premium closet', premium],
  ['vip', 'vera.vip', 'Vera Villar', 'VIP closet', { roles: ['ROLE_VIP'] }],
  [
    'celebrity-1',
    'cielo.star',
    'Cielo Estrada',
    'Celebrity: ships together with VIP closets',
    { roles: ['ROLE_CELEBRITY'] },
  ],
  ['celebrity-2', 'celina.tv', 'Celina Torres', 'Another celebrity', { roles: ['ROLE_CELEBRITY'] }],
  [
    'showroom',
    'abrilnorte',
    'Abril Norte',
    'Showroom: stock and its own brand',
    { roles: ['ROLE_SHOWROOM'] },
  ],
  ['marketplace', 'feria.sur', 'Feria Sur', 'Marketplace closet', { roles: ['ROLE_MARKETPLACE'] }],
  ['solidary', 'ropero.ong', 'Ropero Solidario', 'Solidary closet', { roles: ['ROLE_SOLIDARY'] }],
  ['reseller', 'rita.revende', 'Rita Ríos', 'Reseller of the programme', { roles: ['ROLE_RESELLER'] }],
  [
    'showroom-pending',
    'marca.nueva',
    'Marca Nueva',
    'Brand that waits for its showroom',
    { roles: ['ROLE_SHOWROOM_PENDING'] },
  ],
  ['promo-2x1', 'dosx1', 'Delfina Dos', 'Two for one', promotion('TWO_FOR_ONE')],
  ['promo-3x2', 'tresx2', 'Trini Tres', 'Three for two', promotion('THREE_FOR_TWO')],
  ['promo-20', 'veinte.off', 'Vale Veinte', '20% off', promotion('TWENTY_PERCENT')],
  ['promo-30', 'treinta.off', 'Tati Treinta', '30% off', promotion('THIRTY_PERCENT')],
  ['promo-40', 'cuarenta.off', 'Cora Cuarenta', '40% off', promotion('FORTY_PERCENT')],
  ['promo-shipping', 'envio.gratis', 'Emi Envío', 'Free shipping from $15.000', promotion('FREE_SHIPPING')],
  ['promo-expired', 'ya.fue', 'Yamila Fue', 'Promotion that ended', promotion('TWENTY_PERCENT', -30, -2)],
  [
    'promo-scheduled',
    'ya.viene',
    'Yani Viene',
    'Promotion that starts in three days',
    promotion('THIRTY_PERCENT', 3, 10),
  ],
];

/** The accounts that don't live in the capital, where the pickup offices are. */
const homes: Record<string, string> = {
  popular: 'Rosario',
  'seller-check-payout': 'San Miguel de Tucumán',
  premium: 'Córdoba',
  showroom: 'Tandil',
  marketplace: 'La Plata',
  solidary: 'Posadas',
  'promo-20': 'Mar del Plata',
  'promo-30': 'Neuquén',
  'promo-40': 'Mendoza',
  'promo-shipping': 'Ushuaia',
};

/**
 * The order of these lists counts as well, since the position runs on from one list to the next.
 */
const usual = [...buyers, ...sellers, ...closets, ...traders, ...partners];

/**
 * Adds the accounts of the seeds. Tests should find an account by its key, because names and ids may change.
 */
export function addAccounts(market: Market, password: string, rows = usual) {
  const { towns, users } = market;
  // Read once, before the loop adds users, because "place" already counts the new rows. A later
  // call goes on from there: with 60 users present, its first row gets 60, so it doesn't repeat
  // the phones and documents of the first 60.
  const before = users.size;
  // Towns in the state of the first town whose branches include an "O". The first town must
  // therefore lie in the capital, and at least one town has to match, or accounts without an entry
  // in "homes" would have no address to take.
  const barrios = towns.filter(
    ({ region, branches }) => region.state === towns[0]!.region.state && /O/.test(branches),
  );
  for (const [place, [key, username, name, about, special = {}]] of rows.entries()) {
    const i = before + place;
    // Splits at the first space: "Julia Paz" gives "Julia" and "Paz". A single word leaves the
    // last name empty.
    const [firstName = '', ...lastNames] = name.split(' ');
    const lastName = lastNames.join(' ');
    // Differs for each position, as it grows by 137: position 2 gives 30111274. The person id and
    // the account number are both made from it, so they belong together.
    const document = 30111000 + i * 137;
    const isMan = men.includes(firstName);
    const faces = isMan ? mensFaces : womensFaces;
    const away = homes[key];
    // A place in "homes" must be the exact name of a region in the towns, or reading its id below
    // throws. The other accounts take turns: with five barrios, position 7 gets the one at index
    // 2.
    const home = away ? towns.find(({ region }) => region.name === away)! : barrios[i % barrios.length]!;
    // The special is spread after the usual data so that its fields win, and the seed comes last
    // so that nothing replaces the key. Position 2 gets the phone +5491155502074; the varying part
    // keeps its six digits up to position 482. Accounts are created 900 to 11 days ago and last
    // active at most 8.1 days ago, so activity can't precede creation. Birth years run from 1980
    // to 1999. Accounts away from the capital don't get the carrier "OFFICE".
    addUser(market, {
      username,
      password,
      firstName,
      lastName,
      email: `${username}@zof.test`,
      emailVerified: true,
      phone: `+5491155${500000 + i * 1037}`,
      phoneVerified: true,
      created: fromNow(-900 + ((i * 17) % 890)),
      lastActivity: fromNow(-(i % 9) - 0.1),
      gender: isMan ? 'male' : 'female',
      birthDate: `19${80 + (i % 20)}-05-17T03:00:00.000Z`,
      personId: `27-${document}-${i % 10}`,
      picture: `person/${faces[i % faces.length]}/${grounds[i % grounds.length]}`,
      description: 'Amo la ropa con historia. Cuido cada prenda y despacho rápido!',
      sellingAddress: {
        region: home.region.id,
        street: 'Av. San Martín',
        number: String(100 + i * 31),
        additional: null,
        postalCode: String(home.postalCode),
      },
      carriers: market.carriers.filter(({ name }) => name !== 'OFFICE' || !away).map(({ id }) => id),
      payout: {
        payment_account_bank: {
          bank: 'Banco de la Pampa Húmeda',
          name,
          person_id: `27-${document}-${i % 10}`,
          account_number: cbuOf(document),
        },
      },
      ...(typeof special === 'function' ? special(market) : special),
      seed: { key, about },
    });
  }
}
