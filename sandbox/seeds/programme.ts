/*
 * Builds the agreements between resellers and suppliers from two sides: one reseller with nine
 * suppliers, then one supplier with six resellers. Users with a role are admitted first, and their
 * members go to relate, the reseller before the supplier, with fields that signed, halfSigned or
 * finished prepare for a state. Two of the resulting relations get products through sellUnder, and
 * two get a chat through talk. Some members are then changed directly, to show a paused, failed or
 * inactive one.
 */
import type { Market, Member, Product, Relation } from '../data/model';
import { isOnSale } from '../data/products';
import { addReview } from '../data/reviews';
import { sample, say } from '../programme/chat';
import { admit } from '../programme/members';
import { relate } from '../programme/relations';
import { isOn } from '../programme/roles';
import { freeSku } from '../programme/skus';
import { ago } from '../trade/deal';
import { account, livelyUsers, type Row } from './people';

/** Members of the programme who have products on sale. */
export const partners: Row[] = [
  ['supplier-1', 'sol.ropero', 'Sol Ropero', 'Supplier of the reseller', { roles: ['ROLE_SUPPLIER'] }],
  [
    'supplier-2',
    'lara.percha',
    'Lara Percha',
    'Supplier of the reseller: all her SKUs are taken',
    { roles: ['ROLE_SUPPLIER'] },
  ],
  [
    'reseller-inactive',
    'ines.pausa',
    'Inés Pausa',
    'Reseller whose programme is switched off',
    { roles: ['ROLE_RESELLER'] },
  ],
  [
    'showroom-reseller',
    'taller.luz',
    'Taller Luz',
    'Showroom that is a reseller too',
    { roles: ['ROLE_SHOWROOM', 'ROLE_RESELLER'] },
  ],
];

const both = { supplier: true, reseller: true };

/**
 * The days count back to the approval, and the creation lies two days earlier: signed(30) was
 * created 32 days ago and approved 30 days ago. Fields in "more" replace these.
 */
const signed = (days: number, more: Partial<Relation> = {}): Partial<Relation> => ({
  status: 'STATUS_SIGNED',
  created: ago(days + 2),
  approved: ago(days),
  signed: both,
  ...more,
});
/**
 * Here the days count back to the end, after an agreement of 120 days: finished(2) was created 124
 * days ago, approved 122 days ago and ended 2 days ago. The status has to follow the spread, or it
 * would stay STATUS_SIGNED. Without reasons the list is empty.
 */
const finished = (days: number, ...reasons: string[]): Partial<Relation> => ({
  ...signed(days + 120),
  status: 'STATUS_FINISHED',
  ended: ago(days),
  reasons,
});
const halfSigned = (by: 'supplier' | 'reseller'): Partial<Relation> => ({
  status: 'STATUS_PENDING_CONTRACT',
  created: ago(4),
  approved: ago(2),
  signed: { supplier: by === 'supplier', reseller: by === 'reseller' },
});

/**
 * Makes everybody with a role of the programme a member. Resellers can meet in Palermo, suppliers also where
 * they live.
 */
function admitAll(market: Market) {
  const palermo = market.localities.find(({ name }) => name === 'Palermo')!;
  const [first, second] = market.brands;
  const [top] = market.tree;
  for (const user of market.users.values()) {
    const isSupplier = isOn('supplier', user);
    if (!isSupplier && !isOn('reseller', user)) continue;
    // This is undefined for a user without a selling address, or with a region that no locality
    // has. Such a supplier gets Palermo alone.
    const home = market.localities.find(({ id }) => id === user.sellingAddress?.region);
    admit(market, user, {
      since: ago(200),
      regions: isSupplier && home && home !== palermo ? [palermo, home] : [palermo],
    });
    if (!isSupplier) continue;
    admit(market, user, {
      brands: [
        { brand: { id: first!.id, name: first!.name }, stock: 30 },
        { brand: { id: second!.id, name: second!.name }, stock: 25 },
      ],
      subCategories: top!.sub_categories
        .slice(0, 2)
        .map(({ id, name }) => ({ id, name, category: { name: top!.name } })),
    });
  }
}

function sellUnder(market: Market, sol: Relation, lara: Relation) {
  const sell = (product: Product, relation: Relation) =>
    Object.assign(product, { relation, sku: freeSku(relation) });
  // The account "reseller" needs at least four products on sale, or the last assignment throws.
  const [first, second, third, fourth] = account(market, 'reseller').products.filter(isOnSale);
  sell(first!, sol);
  // The relation with the code LARA is made with 2 garments, and these two products are meant to
  // use them up. freeSku is called anew for each product, when the one before already has its SKU.
  sell(second!, lara);
  sell(third!, lara);
  // This one has a SKU but gets no relation, as a product of her own.
  fourth!.sku = 'PROPIA1';
}

const lines = [
  'Hola! Cuándo te queda bien juntarnos?',
  'El jueves a la tarde puedo, te sirve?',
  'Perfecto, llevo dos bolsas.',
  'Te paso el precio que pensé para las camperas: $18.000 cada una.',
  'Dale, me parece bien!',
];

/**
 * The count includes the message of the system, so 6 gives five lines of talk. The files come at 8
 * and 15, which only the longer chat of 25 reaches.
 */
function talk(market: Market, relation: Relation, count: number) {
  say(
    market,
    relation,
    'system',
    'Ya pueden chatear! Coordinen acá la entrega de las prendas.',
    null,
    ago(20),
  );
  for (let i = 1; i < count; i += 1) {
    const file = i === 8 ? sample(market, 'jpeg') : i === 15 ? sample(market, 'pdf') : null;
    // Each message is 0.7 days younger than the one before: number 24 is 3.2 days old. From number
    // 29 on the dates would lie in the future.
    say(market, relation, i % 2 ? 'supplier' : 'reseller', lines[i % lines.length]!, file, ago(20 - i * 0.7));
  }
}

/** Adds agreements in every state, and members at every step of joining. */
export function addProgramme(market: Market) {
  // This has to come first, because member reads the partner of an account without a check.
  admitAll(market);
  const member = (key: string): Member => account(market, key).partner!;
  // Goes as it is to "reseller-1". The relation with SOL takes a copy with an id of its own and a
  // date of dispatch.
  const delivery = { id: market.newId(), quantity: 12, dispatched: null, approved: false };

  const me = member('reseller');
  const sol = relate(market, me, member('supplier-1'), {
    code: 'SOL',
    ...signed(30, { delivery: { ...delivery, id: market.newId(), dispatched: ago(1) } }),
  });
  const lara = relate(market, me, member('supplier-2'), { code: 'LARA', garments: 2, ...signed(270) });
  relate(market, me, member('supplier-3'), { created: ago(1) });
  relate(market, me, member('supplier-4'), { created: ago(4.8) });
  relate(market, me, member('supplier-5'), halfSigned('supplier'));
  relate(market, me, member('supplier-6'), halfSigned('reseller'));
  relate(market, me, member('supplier-7'), finished(2, 'MOTIVE_RESELLER_MISSING_STOCK'));
  relate(market, me, member('supplier-8'), finished(9, 'MOTIVE_OF_THE_PAST'));
  relate(market, me, member('supplier-9'), finished(40));
  sellUnder(market, sol, lara);
  talk(market, sol, 6);

  const supplier = member('supplier');
  talk(market, relate(market, member('reseller-1'), supplier, signed(25, { delivery })), 25);
  const approved = { id: market.newId(), quantity: 20, dispatched: ago(150), approved: true };
  relate(market, member('reseller-2'), supplier, signed(170, { delivery: approved }));
  relate(market, member('reseller-3'), supplier, halfSigned('reseller'));
  relate(market, member('reseller-4'), supplier, { created: ago(1) });
  relate(market, member('reseller-5'), supplier, finished(3, 'MOTIVE_SUPPLIER_SALES'));
  relate(market, member('reseller-6'), supplier, finished(8, 'MOTIVE_SUPPLIER_RELATION'));

  member('reseller-inactive').active = false;
  member('reseller-paused').paused = true;
  member('reseller-trained').watched = 4;
  member('reseller-failed').trainingFailed = true;
  // Gives "supplier-1" a second reseller, next to the relation with the code SOL.
  relate(market, member('showroom-reseller'), member('supplier-1'), { code: 'LUZ', ...signed(60) });

  const eligible = account(market, 'reseller-eligible');
  // Ten reviews of five stars, from 30 to 111 days old and without an order behind them.
  for (const [i, author] of livelyUsers(market).slice(0, 10).entries()) {
    const text = 'Excelente, todo como en las fotos!';
    addReview(market, { author, receivers: [eligible], stars: 5, text, at: ago(30 + i * 9) });
  }
}
