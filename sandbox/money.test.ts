/*
 * Runs 44 purchases through one sandbox, with changing closets, ways to pay, promotions and later
 * events, and compares all accounts with sums worked out separately. `act` sends a request and
 * then calls `check`, which adds what `effects` derives from each order to the `started` balances
 * and subtracts what was `withdrawn`. Both the money held and the movements must match the result.
 * The test reads the orders and users straight from `market`, while the requests change them. At
 * the end `compareAnswers` holds the API's own figures against each other.
 */
import type { PrivateStatsRecord, StatusCount } from '../src/base/records/account';
import type { BalanceRecord, FinancialRecord } from '../src/base/records/money';
import type { OrderRecord } from '../src/base/records/order';
import type { AddressRecord } from '../src/base/records/shipping';
import type { Market, Order, User } from './data/model';
import { isOnSale, listAgain } from './data/products';
import { makeHistories } from './data/market';
import { admit } from './programme/members';
import { relate } from './programme/relations';
import { usualSeeds } from './seeds';
import { account } from './seeds/people';
import { trySandbox } from './testing';
import { runningWithdrawal } from './trade/withdrawals';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
let market: Market;
type Member = Awaited<ReturnType<typeof sandbox.signIn>>;
beforeEach(async () => {
  sandbox = await trySandbox({
    seeds(made, options) {
      // Keeps the market that the sandbox works on, so that `check` sees what each request did to
      // it.
      market = made;
      usualSeeds(made, options);
      makeHistories(made);
    },
  });
});
afterEach(() => sandbox.stop());

/**
 * Keeps one sign-in per account. The map is filled only after the wait, so two simultaneous calls
 * for a new key would both sign in.
 */
const known = new Map<string, Member>();
async function member(key: string) {
  const me = known.get(key) ?? (await sandbox.signIn(key));
  known.set(key, me);
  return me;
}

// Adding 0 turns -0 into 0, because `toEqual` tells them apart.
const cents = (amount: number) => Math.round(amount * 100) / 100 + 0;
/**
 * Rounds once, after summing, so that floating-point remainders don't make equal amounts differ.
 * An empty list gives 0.
 */
const add = <T>(list: T[], of: (one: T) => number) => cents(list.reduce((sum, one) => sum + of(one), 0));

/** How an order should have changed the accounts by now, worked out from its products and its status. */
function effects({ purchase, status, items, sales, ...order }: Order): [User, number][] {
  const { payment, buyer, accredited } = purchase;
  const paid = (list: typeof items) => add(list, (item) => item.price - item.reduction);
  // Without a seller this is all the free shipping of the order, which the buyer saves. With one
  // it is just the part that this seller bears.
  const free = (seller?: User) =>
    add(order.promotions, (one) =>
      one.type === 'FREE_SHIPPING' && (!seller || one.seller === seller) ? one.amount : 0,
    );
  // The sign is turned, so `credit` is the positive amount that the buyer spent from the account.
  const credit = add(order.credit, ({ value }) => -value);
  // What the buyer paid by other means than the account. Products for 1000 and shipping for 200,
  // with free shipping of 200, a discount of 100 and 300 of credit, leave 600.
  const fromOutside = cents(paid(items) + order.shipping - free() - order.discount - credit);
  // After a cancellation the spent credit is back, so it doesn't appear here. Money from outside
  // goes into the account only if it had arrived and came by bank or `rapipago`. Sellers and
  // suppliers get nothing.
  if (status.startsWith('STATUS_CANCELLED')) {
    const intoAccount = payment?.type === 'Bank' || payment?.method === 'rapipago';
    return [[buyer, accredited && intoAccount ? fromOutside : 0]];
  }

  const back = items.filter((item) => item.returned);
  // The way back costs as much as the way there, and counts only once a product is returned and a
  // second shipment exists.
  const wayBack = back.length && order.shipments.length > 1 ? order.shipping : 0;
  const isFault = !!order.exchange?.punished;
  // The buyer bears the way back, unless the exchange was punished. If products for 1000 return
  // and shipping is 200, she gets 800. In a punished exchange she gets 1000 and the 200 are taken
  // from the seller below.
  const refund = Math.max(0, paid(back) - (isFault ? 0 : wayBack));
  // Both percentages are taken from what is left after returns and free shipping, and each part is
  // rounded by itself. Of 1000, a commission of 20 % and 3 % withheld leave 770. If the product
  // has a supplier, half its price goes there too, which leaves 270.
  const proceeds = sales.map(({ seller, commission, withheld }): [User, number] => {
    const own = items.filter(({ product, returned }) => product.seller === seller && !returned);
    const kept = Math.max(0, paid(own) - free(seller));
    const part = (percentage: number) => cents((kept * percentage) / 100);
    const suppliers = add(own, ({ product, price, reduction }) =>
      product.relation ? cents((price - reduction) / 2) : 0,
    );
    return [
      seller,
      Math.max(0, kept - part(commission) - part(withheld) - suppliers) - (isFault ? wayBack : 0),
    ];
  });
  // A product without a supplier gives the buyer 0, which changes nothing but keeps the list
  // simple.
  const supplied = items.map(({ product, price, reduction, returned }): [User, number] => [
    product.relation?.supplier.user ?? buyer,
    product.relation && !returned ? cents((price - reduction) / 2) : 0,
  ]);
  // Only the latest shipment counts. As long as it isn't handed in, sellers and suppliers have
  // nothing from this order, while the buyer's refund and spent credit count already.
  const wasSent = order.shipments.at(-1)!.handedIn;
  return [[buyer, refund - credit], ...(wasSent ? [...proceeds, ...supplied] : [])];
}

/**
 * Lists all users, so that money which lands in an uninvolved account is noticed too.
 */
const balances = (of: (user: User) => number) =>
  Object.fromEntries([...market.users.values()].map((user) => [user.username, cents(of(user))]));

/**
 * What each account held at the start apart from the effects of the seeded orders. `check` adds
 * the effects of all orders, so the seeded ones would otherwise count twice. An account with 500,
 * of which 300 came from orders, starts with 200.
 */
let started: Record<string, number>;
/**
 * Running sum of each user's withdrawals, without those that the bank refused.
 */
let withdrawn: Record<string, number>;

/**
 * Checks that every account has exactly the sum of its movements, and what its purchases and sales should
 * have left there.
 */
function check(step: string) {
  // A copy, because `count` changes it and `started` must serve every later check.
  const said = { ...started };
  const count = ({ username }: User, value: number) => (said[username] = cents(said[username]! + value));
  for (const order of market.orders.values()) for (const [user, value] of effects(order)) count(user, value);
  for (const user of market.users.values()) count(user, -(withdrawn[user.username] ?? 0));
  // Two separate books: what is left of the money in the account, and the changes recorded in its
  // movements. Each must give the expected sum.
  const held = balances(({ money }) => add(money, ({ left }) => left));
  const moved = balances(({ movements }) =>
    add(movements, ({ changes }) => add(changes, ({ value }) => value)),
  );
  // The step is part of the comparison so that a failure names the request that caused it.
  expect([step, held, moved]).toEqual([step, said, said]);
}

/** Sends a request and checks all accounts after it. */
async function act<T>(me: Pick<Member, 'ask'>, line: string, body: object = {}) {
  const answer = await me.ask<T>(line, line.startsWith('GET') ? undefined : body);
  // Comes before the look at the status, so the accounts are compared even if the request was
  // refused.
  check(line);
  // If the request failed, the response's body stands in place of `true` and is shown in the
  // failure.
  expect([line, answer.status < 300 || answer.body]).toEqual([line, true]);
  return answer.body;
}
/**
 * Only the first space is replaced: `POST /clock` becomes `POST /_sandbox/clock`.
 */
const control = (line: string, body?: object) => act(sandbox, line.replace(' ', ' /_sandbox'), body);
const later = (advance: string) => control('POST /clock', { advance });

/**
 * A purchase under test. `id` is that of the whole group, and `orders` are the market's own
 * objects, whose status changes with the requests.
 */
interface Deal {
  me: Member;
  id: number;
  orders: Order[];
}
type Fate = (deal: Deal) => Promise<unknown>;

const WAITING = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';

/**
 * The orders are chosen before the first step, so a step can't add or remove any. If none has the
 * status, nothing happens and no error is raised. They are handled one at a time, because `check`
 * looks at the whole market after each request.
 */
const each =
  (status: Order['status'], step: (order: Order, deal: Deal) => Promise<unknown>): Fate =>
  async (deal) => {
    for (const order of deal.orders.filter((one) => one.status === status)) await step(order, deal);
  };
/**
 * Each fate starts after the one before has finished, and so picks its orders by the status they
 * have by then.
 */
const inTurn =
  (...fates: Fate[]): Fate =>
  async (deal) => {
    for (const fate of fates) await fate(deal);
  };
const move = (from: Order['status'], status: string) =>
  each(from, ({ id }) => control(`POST /orders/${id}/shipments`, { status }));
const deliver = move('STATUS_ACCREDITED', 'STATUS_RECEIVED');

/** Like `each`, without orders paid with money from an exchange, because these can't be exchanged. */
const eachKept = (status: Order['status'], step: Parameters<typeof each>[1]) =>
  each(status, async (order, deal) => {
    if (order.credit.every(({ money }) => money.from !== 'exchange')) await step(order, deal);
  });

const sendBack = async ({ id }: Order, { me }: Deal) => {
  const branch = market.branches.find((one) => one.can_deliver)!;
  const store = { store: branch.id, isSelling: true, isChange: true };
  const { id: shippingAddress } = await act<AddressRecord>(me, 'POST /users/{user}/shippings/stores', store);
  await act(me, `POST /orders/${id}/changes`, { shippingAddress });
};

/** Asks to exchange the first product of each order, together with those that were free. */
const ask = (motive: string) =>
  eachKept('STATUS_RECEIVED', async ({ id, items }, { me }) => {
    const form = new FormData();
    const image_count = motive === 'SIZE' ? 0 : 1;
    // The first product always goes back. Those whose reduction equals their price were free and
    // go with it, so nobody keeps a free product after returning the paid one.
    for (const item of items.filter((one, i) => !i || one.price === one.reduction)) {
      form.append('purchased_product[]', JSON.stringify({ id: item.id, motive, image_count }));
      if (image_count) form.append('files[]', new Blob([Buffer.from('ffd8ffe0', 'hex')]) as never, 'a.jpg');
    }
    await act(me, `POST /orders/${id}/refunds`, form);
  });
const verify = (punishment: boolean) =>
  each('STATUS_CHANGE_REQUESTED', ({ id }) => control(`POST /orders/${id}/exchanges`, { punishment }));
/**
 * For a size exchange the place to send from is chosen before asking. A fault is verified first,
 * and the place follows once the order has the status of a requested change.
 */
const bySize = inTurn(deliver, eachKept('STATUS_RECEIVED', sendBack), ask('SIZE'));
const byFault = (punishment: boolean) =>
  inTurn(deliver, ask('BAD_PRODUCT'), verify(punishment), each('STATUS_CHANGE_REQUESTED', sendBack));
const takeIn = move('STATUS_CHANGE_REQUESTED', 'STATUS_RECEIVED');

/**
 * The round number picks the fate. The last one needs a purchase that still waits for its payment,
 * which is why the loop leaves those rounds unpaid.
 */
const fates: Fate[] = [
  deliver,
  inTurn(bySize, takeIn),
  inTurn(byFault(true), takeIn),
  inTurn(byFault(false), takeIn),
  inTurn(
    bySize,
    each('STATUS_CHANGE_REQUESTED', ({ id }, { me }) => act(me, `DELETE /orders/${id}/change`)),
  ),
  inTurn(bySize, () => later('6d')),
  each('STATUS_ACCREDITED', ({ id }, { me }) => act(me, `DELETE /orders/${id}`)),
  each('STATUS_ACCREDITED', async ({ id, sales }) => {
    // The seller cancels here, so the request is sent by the first sale's seller and not by the
    // buyer.
    await act(await member(sales[0]!.seller.seed!.key), `DELETE /orders/${id}/seller`);
  }),
  () => later('10d'),
  inTurn(
    move('STATUS_ACCREDITED', 'STATUS_UNDELIVERED'),
    move('STATUS_UNDELIVERED', 'STATUS_TRAVELING'),
    move('STATUS_RESEND', 'STATUS_UNDELIVERED'),
  ),
  each(WAITING, (_, { me, id }) => act(me, `DELETE /orders/${id}/groups`)),
];

const closets = [
  ['seller', 'promo-20'],
  ['promo-2x1'],
  ['promo-3x2', 'carriers-all'],
  ['promo-shipping'],
  ['vip', 'celebrity-1', 'celebrity-2'],
  ['premium', 'vip', 'promo-40'],
  ['showroom'],
];
const ways = [
  { paymentInType: 'Bank' },
  { paymentInType: 'Mercadopago', mercadoPagoMethod: 'rapipago' },
  { paymentInType: 'Pasarela' },
  { paymentInType: 'Mercadopago', mercadoPagoMethod: 'pagofacil' },
];

/**
 * Products of these accounts travel together in one parcel, while each other closet gets its own.
 */
const isJoint = (key: string) => key === 'vip' || key.startsWith('celebrity');

/**
 * Parcels with up to three products of each closet. Each product is listed again, so that the closets never
 * run out.
 */
function parcelsFrom(keys: string[], to: number) {
  const productsOf = (key: string) => {
    const seller = account(market, key);
    const chosen = seller.products.filter(isOnSale).slice(0, 3);
    for (const product of chosen) listAgain(market, seller, product);
    return chosen.map(({ id }) => id);
  };
  const joint = keys.filter(isJoint).flatMap(productsOf);
  const own = keys.filter((key) => !isJoint(key)).map(productsOf);
  // Drops empty parcels, such as the joint one when no key is joint. `premium`, `vip` and
  // `promo-40` give three parcels: one for each of the two own closets, and the joint one with the
  // products of `vip`.
  return [...own, joint].filter((one) => one.length).map((products) => ({ products, shippingAddress: to }));
}

/** Every user with enough money withdraws it. The bank pays it out or, without `accept`, refuses it. */
async function withdrawAll(accept: boolean) {
  for (const user of market.users.values()) {
    const { seed, username, payout, blocked } = user;
    // Passes over accounts that have no key to sign in with, are blocked, have no bank account, or
    // still have a withdrawal running.
    if (!seed || blocked || !payout.payment_account_bank || runningWithdrawal(user)) continue;
    const me = await member(seed.key);
    const { ready } = await act<BalanceRecord>(me, 'GET /users/{user}/financial/totals');
    if (ready < 300) continue;
    const value = Math.floor(ready);
    await act(me, 'POST /users/{user}/financials/withdrawals', { value: String(value) });
    // Must be read before anything else sends a message, because the pin is taken from the latest
    // one.
    const { pin } = await sandbox.lastMessage();
    // Counted after the request but before the pin is sent: the money leaves the account only with
    // the pin, and `act` checks the sums after both.
    withdrawn[username] = (withdrawn[username] ?? 0) + value;
    await act(me, 'POST /users/{user}/pins', { pin });
    // Taken back before the bank's refusal is sent, because the check after that request expects
    // the money in the account again.
    if (!accept) withdrawn[username]! -= value;
    await control(`POST /accounts/${seed.key}/withdrawals`, { status: accept ? 'ACCREDITED' : 'REJECTED' });
  }
}

/** Checks that the responses about one account agree with each other. */
async function compareAnswers(key: string) {
  const me = await member(key);
  const ask = <T>(line: string) => act<T>(me, `GET /${line}`);
  const { total, ready, cooldown, pending } = await ask<BalanceRecord>('users/{user}/financial/totals');
  // The page has to hold all movements, or their sum would fall short of the total.
  const movements = await ask<FinancialRecord[]>('users/{user}/financial/records?offset=0&pageSize=999');
  const stats = await ask<PrivateStatsRecord>('users/{user}/stats/private');
  expect([add([ready, cooldown, pending], Number), add(movements, ({ value }) => value)]).toEqual([
    total,
    total,
  ]);
  expect(stats.account_total_balance).toBe(total);

  const sales = await ask<OrderRecord[]>('orders/{user}/seller?pageSize=999');
  const bought = await ask<OrderRecord[]>('orders/{user}/buyer?pageSize=999');
  const counted = (counts: StatusCount[]) => add(counts, ({ total }) => Number(total));
  expect(counted(stats.COUNTERS_GROUP_SELLING)).toBe(sales.length);
  for (const order of bought) {
    // These are the sales stored in the market, not the list from the response above.
    const { sales } = market.orders.get(order.id)!;
    const sold = await Promise.all(
      sales.map(async ({ seller }) => {
        // Each seller asks for the order herself, because `selling_subtotal` is read from her own
        // view of it.
        const other = await member(seller.seed!.key);
        return (await other.ask<OrderRecord>(`GET /orders/${order.id}`)).body;
      }),
    );
    // The buyer's payment and the marketplace's discount together are what the sellers and the carrier get.
    expect(cents(order.buying_total! + order.total_discount!)).toBe(
      cents(add(sold, (one) => one.selling_subtotal!) + order.total_shippings_price!),
    );
  }
}

test('no peso appears or vanishes, whatever way to pay, promotion, exchange or withdrawal is used', async () => {
  account(market, 'promo-20').withheld = 3;
  const premium = account(market, 'premium');
  const [reseller, supplier] = [premium, account(market, 'seller')].map((user) => admit(market, user));
  // Gives one product a supplier, so that its price is shared. This comes before `started` is
  // worked out, because `effects` reads the relation anew each time and must judge the seeded
  // orders alike in every check.
  premium.products[0]!.relation = relate(market, reseller!, supplier!, { status: 'STATUS_SIGNED' });
  // Some fates advance the clock by days, which must not end a promotion halfway through.
  for (const { promotion } of market.users.values()) promotion?.ends.setFullYear(2100);
  started = balances(({ money }) => add(money, ({ left }) => left));
  withdrawn = {};
  for (const order of market.orders.values())
    for (const [{ username }, value] of effects(order)) started[username] = cents(started[username]! - value);
  check('start');

  const buyers = await Promise.all(['buyer', 'popular', 'carriers-all', 'promo-30'].map(member));
  const home = { street: 'Gorriti', number: '4780', postalCode: '1414', region: market.localities[0]!.id };
  const names = { firstName: 'Ana', lastName: 'Paz', alias: 'Casa' };
  const outcomes = new Set<string>();

  // With 11 fates and 4 buyers, 44 rounds let each fate meet each buyer once.
  for (let i = 0; i < 44; i += 1) {
    const me = buyers[i % buyers.length]!;
    // In these rounds `carriers-all` is the buyer and must not buy from itself.
    const keys = closets[i % closets.length]!.filter((key) => key !== 'carriers-all' || i % 4 !== 2);
    const to = await act<AddressRecord>(me, 'POST /users/{user}/shippings/addresses', {
      address: home,
      user: names,
    });
    // Closets without a promotion add nothing to the list.
    const promotions = keys.flatMap((key) => account(market, key).promotion?.id ?? []);
    const discount = i % 3 ? '' : market.discounts.find(({ code }) => code === 'HOLA500')!.id;
    const group = await act<{ id: number }>(me, 'POST /orders/creates', {
      buyer: me.id,
      discount,
      promotions,
      productsByOrder: parcelsFrom(keys, to.id),
    });
    const { orders } = market.purchases.get(group.id)!;
    const money = { useRefunds: i % 2 === 0, useCredit: i % 5 !== 1 };
    const pay = (way?: object) => act(me, `POST /orders/${group.id}/groups/confirms`, { ...money, ...way });
    await pay(ways[(i + 1) % ways.length]);
    // A purchase that still waits is confirmed again with another way to pay. Round 0 tries
    // `rapipago` first and then `Bank`.
    if (orders[0]!.status === WAITING) await pay(ways[i % ways.length]);
    // Stay unpaid: the rounds of the last fate, and rounds 5, 18 and 31, whose fates then meet a
    // waiting purchase.
    const isLeft = i % fates.length === fates.length - 1 || i % 13 === 5;
    if (orders[0]!.status === WAITING && !isLeft) {
      // The payment is refused in rounds 7, 24 and 41.
      await control(`POST /orders/${group.id}/payments`, { accept: i % 17 !== 7 });
    }
    await fates[i % fates.length]!({ me, id: group.id, orders });
    for (const { status } of orders) outcomes.add(status);
    // Rounds 5, 17, 29 and 41 pay the withdrawals out, rounds 11, 23 and 35 refuse them.
    if (i % 6 === 5) await withdrawAll(i % 12 === 5);
  }

  // `each` silently passes over orders with another status, so this shows that the fates really
  // led to different ends.
  expect(outcomes.size).toBe(7);
  expect(Object.values(withdrawn).filter(Boolean).length).toBeGreaterThan(3);
  for (const { seed, blocked } of market.users.values()) if (seed && !blocked) await compareAnswers(seed.key);
}, 20_000);
