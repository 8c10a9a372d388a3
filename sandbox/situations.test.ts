/*
 * Checks that the sandbox's prepared accounts really contain the situations they stand for. All
 * tests share one sandbox and, apart from signing in, only read from it, so their order doesn't
 * matter. A typical test signs in an account by key, fetches its lists and reduces them to their
 * distinct values, which are then compared with the full expected set. A value that is missing and
 * one that is new both make such a comparison fail.
 */
import type { PrivateStatsRecord } from '../src/base/records/account';
import type { BalanceRecord, FinancialRecord } from '../src/base/records/money';
import type { OrderGroupRecord, OrderRecord } from '../src/base/records/order';
import type { ProductRecord } from '../src/base/records/product';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
// Started once for the whole file. A test that changed data here would alter what the tests after
// it see.
beforeAll(async () => {
  sandbox = await trySandbox();
});
afterAll(() => sandbox.stop());

/**
 * A page large enough to get these lists whole, so that lengths and distinct values don't describe
 * just a first page.
 */
const all = 'pageSize=200&offset=0';
/**
 * Signs in anew on each call. The readers return the body alone, so a refused request shows up
 * only as a body of the wrong shape.
 */
async function as(key: string) {
  const me = await sandbox.signIn(key);
  const get = async <T>(path: string) => (await me.ask<T>(`GET ${path}`)).body;
  return {
    get,
    stats: () => get<PrivateStatsRecord>('/users/{user}/stats/private'),
    balance: () => get<BalanceRecord>('/users/{user}/financial/totals'),
    movements: () => get<FinancialRecord[]>(`/users/{user}/financial/records?${all}`),
    bought: () => get<OrderRecord[]>(`/orders/{user}/buyer?${all}`),
    sold: () => get<OrderRecord[]>(`/orders/{user}/seller?${all}`),
  };
}
/**
 * The default sort compares values as text. That is why 10000 comes before 7000 in the
 * expectations below, and null, read as "null", comes after the upper-case states.
 */
const kinds = <T>(list: T[], of: (one: T) => unknown) => [...new Set(list.map(of))].sort();

test('purchases wait for their payment in every way', async () => {
  const me = await as('unpaid');
  const groups = await me.get<OrderGroupRecord[]>(`/orders/{user}/groups/buyer?${all}`);
  const single = await me.bought();
  expect([groups.length, single.length]).toEqual([25, 3]);
  expect(kinds([...groups, ...single], ({ status }) => status)).toEqual([
    'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
  ]);
  // Payments without a method are told apart by their type. A group without any payment record
  // would throw here, which also fails the test.
  expect(
    kinds(groups, ({ financial_record_in: paid }) => `${paid!.method ?? paid!.type} ${paid!.status}`),
  ).toEqual([
    'Bank STATUS_CREATED',
    'Bank STATUS_PROCESSING',
    'Bank STATUS_REJECTED',
    'PASARELA STATUS_CREATED',
    'PASARELA_MC STATUS_CREATED',
    'andina STATUS_CREATED',
    'pagofacil STATUS_CREATED',
    'rapipago STATUS_CREATED',
  ]);
  // A missing checkpoint stays null through the `&&`, so the set needs all three cases: a deadline
  // ahead, one that has passed, and none.
  const times = groups.map(({ checkpoint }) => checkpoint && Date.parse(checkpoint) > Date.now());
  expect(new Set(times)).toEqual(new Set([true, false, null]));
  expect(groups.some(({ purchase_orders }) => purchase_orders.length === 3)).toBe(true);
});

test('a buyer and a seller have orders in every state after the payment', async () => {
  const bought = await (await as('purchases')).bought();
  expect(kinds(bought, ({ status }) => status)).toEqual([
    'STATUS_ACCREDITED',
    'STATUS_CANCELLED_BY_BUYER',
    'STATUS_CANCELLED_BY_PAYMENT',
    'STATUS_CANCELLED_BY_REFUND',
    'STATUS_COMPLETED_DELIVERED',
    'STATUS_COMPLETED_UNDELIVERED',
    'STATUS_RECEIVED',
    'STATUS_RESEND',
    'STATUS_SENDING',
    'STATUS_UNDELIVERED',
  ]);
  expect(kinds(bought, ({ shippings }) => shippings[0]!.status)).toHaveLength(7);
  expect(bought.filter(({ date_finalized }) => date_finalized).length).toBeGreaterThan(20);
  expect(bought.some(({ products }) => products.some(({ republished_as }) => republished_as))).toBe(true);
  expect(bought.some(({ products }) => products.some(({ picking }) => !picking))).toBe(true);

  const sold = await (await as('sales')).sold();
  const toShip = sold.filter(({ status }) => status === 'STATUS_ACCREDITED');
  expect(toShip.length).toBeGreaterThan(34);
  expect(kinds(toShip, ({ shippings }) => shippings[0]!.carrier.name)).toEqual([
    'Correo Argentino',
    'OFFICE',
    'Oca',
  ]);
  // With the original price fixed at 10,000, the different totals show the different terms:
  // sellers get 100, 70, 75 or 80 percent of it.
  const terms = sold.filter((one) => one.date_finalized && one.total_products_original_price === 10_000);
  expect(kinds(terms, ({ selling_total }) => selling_total)).toEqual([10_000, 7000, 7500, 8000]);
});

test('there are exchanges in every phase', async () => {
  const orders = await (await as('exchanges')).bought();
  // `slice(7)` cuts off `STATUS_`. Verified wins over requested, so an order with both reads as
  // verified. A verified exchange without punishment and with two shippings becomes
  // `CHANGE_REQUESTED verified false 2`.
  const phase = ({ status, change_status: at, shippings }: OrderRecord) =>
    `${status.slice(7)} ${at.verified ? 'verified' : at.requested ? 'asked' : '-'} ${at.punishment} ${shippings.length}`;
  expect(kinds(orders, phase)).toEqual([
    'CHANGE_REQUESTED asked false 1',
    'CHANGE_REQUESTED asked false 2',
    'CHANGE_REQUESTED verified false 1',
    'CHANGE_REQUESTED verified false 2',
    'CHANGE_REQUESTED verified true 1',
    'CHANGE_REQUESTED verified true 2',
    'COMPLETED_DELIVERED asked false 1',
    'COMPLETED_DELIVERED verified false 2',
    'COMPLETED_DELIVERED verified true 2',
    'RECEIVED - false 1',
  ]);
  expect(orders.some(({ change_allowed }) => !change_allowed)).toBe(true);
});

test('accounts have the money that their cases need', async () => {
  const ready = async (key: string) => (await (await as(key)).balance()).ready;
  expect([await ready('seller-299'), await ready('seller-300')]).toEqual([299, 300]);
  expect(await (await as('seller-300')).movements()).toHaveLength(10);
  expect((await (await as('seller-withdrawing')).stats()).withraw_pending).toBe(true);

  const buyer = await (await as('buyer')).balance();
  const cart = await (await as('buyer')).get<ProductRecord[]>('/users/{user}/shopping/cart');
  const cost = cart.reduce((sum, { selling_price }) => sum + selling_price, 0);
  // Sorted so that two comparisons cover both amounts: if the smaller is above zero, both are, and
  // if the larger is below the cost of the cart, neither pays for it alone. With 300 and 500,
  // `least` is 300 and `most` is 500.
  const [most, least] = [buyer.ready, buyer.cooldownFromChanges].sort((a, b) => b - a);
  expect([least! > 0, most! < cost, (await (await as('buyer')).stats()).pending_review]).toEqual([
    true,
    true,
    undefined,
  ]);

  const movements = await (await as('movements')).movements();
  expect(movements).toHaveLength(23);
  expect(kinds(movements, ({ type, value }) => `${type} ${value > 0 ? '+' : '-'}`)).toEqual([
    'Adjustment +',
    'Purchase +',
    'Purchase -',
    'Refund +',
    'Sale +',
    'Sale -',
    'Sanction -',
    'Withdrawal -',
  ]);
  expect(kinds(movements, ({ state }) => state)).toEqual(['COOLDOWN', 'PENDING', 'READY', null]);
  expect(movements.filter(({ zof_pro }) => zof_pro)).toHaveLength(1);
  // In the first days of a month there are no bills for the month before.
  const billed = Math.floor(Date.now() / 1000) - 42 * 24 * 3600;
  // The range runs from the start of Unix time to 42 days ago. The reference comes back only if
  // the commission in that range isn't zero; otherwise `findBills` refuses.
  const bills = await (
    await as('movements')
  ).get(`/users/{user}/financial/bills?dateStart=0&dateEnd=${billed}`);
  expect(bills).toMatch(/^facturas/);
});

// Goes through the whole account list rather than a few chosen keys, so an account that gets such
// an order by accident fails the test.
test('only the accounts meant for it have something to review, pay or ship', async () => {
  const { body: accounts } = await sandbox.ask<{ key: string }[]>('GET /_sandbox/accounts');
  const found: Record<string, string[]> = { review: [], pay: [], ship: [] };
  for (const { key } of accounts) {
    // Its login is answered with 403, so there would be no token to read the stats with.
    if (key === 'blocked') continue;
    const stats = await (await as(key)).stats();
    const has = (counts: { status: string }[], status: string) => counts.some((one) => one.status === status);
    if (stats.pending_review) found.review!.push(key);
    if (has(stats.COUNTERS_GROUP_BUYING, 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN')) found.pay!.push(key);
    if (has(stats.COUNTERS_GROUP_SELLING, 'STATUS_ACCREDITED')) found.ship!.push(key);
  }
  // `toEqual` also compares the order within each list, which is the order of the account list.
  expect(found).toEqual({
    review: ['carriers-one', 'purchases'],
    pay: ['unpaid'],
    ship: ['sales', 'seller-no-address', 'seller-no-tax-id', 'seller-no-data'],
  });
});
