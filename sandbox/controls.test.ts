/*
 * Tests the calls under /_sandbox by their effect on the ordinary API. A test first sets something
 * up through a control, such as a rule or a later clock, then makes ordinary calls and compares
 * the results. Clock, rules and sessions belong to a sandbox, so each test starts with a new one.
 */
import { get } from 'node:http';
import { trySandbox } from './testing';

/** Sends the request over the network, because only there a connection can break. */
const statusOf = (url: string) =>
  new Promise((done) => {
    // resume discards the body so that the connection can finish. An error resolves too, as 'no
    // answer', so that a cut connection can be compared like a status.
    get(url, (answer) => done(answer.resume().statusCode)).on('error', () => done('no answer'));
  });

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
beforeEach(async () => {
  sandbox = await trySandbox();
});
afterEach(() => sandbox.stop());

test('moving the clock makes stored dates older, but not birth dates', async () => {
  const me = await sandbox.signIn('promo-2x1');
  type User = { creation_date: string; promotion: { date_end: string } };
  const before = (await me.ask<User>('GET /users/{user}')).body;
  const stats = 'GET /users/{user}/stats/private';
  const { birth_date } = (await me.ask<{ birth_date: string }>(stats)).body;
  expect(await sandbox.ask('POST /_sandbox/clock', { advance: '48h' })).toMatchObject({ status: 204 });
  const after = (await me.ask<User>('GET /users/{user}')).body;
  // Positive when a is later than b. A stored date that moved back by 48 hours therefore gives 48
  // for before and after.
  const hours = (a: string, b: string) => (Date.parse(a) - Date.parse(b)) / 3_600_000;
  expect(hours(before.creation_date, after.creation_date)).toBe(48);
  // The end of the promotion moves back as well, so the promotion has 48 hours less to run, as if
  // that time had passed.
  expect(hours(before.promotion.date_end, after.promotion.date_end)).toBe(48);
  expect(await me.ask(stats)).toMatchObject({ body: { birth_date } });
  expect(await sandbox.ask('POST /_sandbox/clock', { advance: 'soon' })).toMatchObject({ status: 400 });
});

test('rules force, delay and cut responses, and the log shows it', async () => {
  const ask = () => statusOf(`${sandbox.url}/api/heartbeat`);
  const rule = (fields: object) => sandbox.ask('POST /_sandbox/rules', { path: '/heart*', ...fields });
  // The order matters: each request takes the first rule that fits and isn't used up. The first
  // GET gets 419, the second skips the POST rule and is delayed, and the third is cut, because
  // both rules with times: 1 are spent.
  await rule({ status: 419, body: { message: 'x' }, times: 1 });
  await rule({ method: 'POST', status: 500 });
  await rule({ delay: 60, times: 1 });
  await rule({ status: 'cut' });
  expect(await ask()).toBe(419);
  const start = performance.now();
  expect(await ask()).toBe(200);
  // The limit is a little below the delay of 60 ms, which leaves room for inexact timers.
  expect(performance.now() - start).toBeGreaterThan(55);
  expect(await ask()).toBe('no answer');
  await sandbox.ask('DELETE /_sandbox/rules');
  expect(await ask()).toBe(200);

  await sandbox.ask('POST /authentication/login?a=1', { username: 'x', password: 'y' });
  const { body } = await sandbox.ask<object[]>('GET /_sandbox/requests');
  // The list must match in length and order. The calls under /_sandbox made above are not in it,
  // while the failed login is there with its query and body.
  expect(body).toMatchObject([
    { method: 'GET', path: '/api/heartbeat', status: 419, headers: { host: expect.any(String) } },
    { status: 200 },
    { status: 'cut' },
    { status: 200 },
    { path: '/api/es_ar/authentication/login?a=1', body: { username: 'x', password: 'y' }, status: 401 },
  ]);
});

test("ending a session and resetting a sandbox don't affect other sandboxes", async () => {
  // afterEach knows only the shared variable, so this test stops the second sandbox itself.
  const other = await trySandbox();
  const me = await sandbox.signIn('buyer');
  const twin = await other.signIn('buyer');
  const stats = 'GET /users/{user}/stats/private';
  // Sends the token of the first sandbox to the second, which doesn't know it.
  expect(await other.ask(`GET /users/${me.id}/stats/private`, undefined, me.token)).toMatchObject({
    status: 401,
  });
  await sandbox.ask('POST /_sandbox/sessions/end', { username: me.username });
  expect(await me.ask(stats)).toMatchObject({ status: 401 });

  await sandbox.ask('PATCH /_sandbox/heartbeat', { 'min-app-version': '9.0.0' });
  expect(await (await sandbox.call('/api/heartbeat')).json()).toMatchObject({ 'min-app-version': '9.0.0' });
  await sandbox.ask('POST /_sandbox/reset');
  expect(await (await sandbox.call('/api/heartbeat')).json()).toMatchObject({ 'min-app-version': '1.0.0' });
  expect(await twin.ask(stats)).toMatchObject({ status: 200 });
  await other.stop();
});

test('a rule can lose the response of a call that was carried out', async () => {
  const me = await sandbox.signIn('newcomer');
  const closet = await sandbox.signIn('premium');
  // With after: true the call runs first and its response is then replaced. The client sees 503,
  // yet the list of followings below has the new entry.
  await sandbox.ask('POST /_sandbox/rules', { path: '/follows/*', status: 503, after: true, times: 1 });
  expect(await me.ask(`POST /follows/${closet.id}`, {})).toMatchObject({ status: 503 });
  expect(await me.ask('GET /followings/{user}/list')).toMatchObject({ body: [{ id: closet.id }] });
});

test('the controls make other users offer, ask, answer and buy', async () => {
  const seller = await sandbox.signIn('premium');
  type Product = { id: number; status: string; offers: object[]; count_comments: number; stock: number };
  const { body: products } = await sandbox.ask<Product[]>(`GET /products/${seller.id}/user`);
  const [first, second] = products as [Product, Product];
  const tell = async (line: string, body?: object) =>
    (await sandbox.ask(`POST /_sandbox/${line}`, body)).status;
  const read = async ({ id }: Product) => (await sandbox.ask<Product>(`GET /products/${id}`)).body;
  // The second offer comes from a different user, because the control skips users who have already
  // made one for this product.
  for (const step of ['offers', 'offers', 'questions']) {
    expect([step, await tell(`products/${first.id}/${step}`)]).toEqual([step, 204]);
  }
  const seen = await read(first);
  // Compares growth, not totals, since the product may have had offers and comments before.
  expect([seen.offers.length - first.offers.length, seen.count_comments - first.count_comments]).toEqual([
    2, 1,
  ]);

  const { body: inbox } = await seller.ask<{ comments: { id: number }[] }>(
    'GET /users/{user}/seller/comments',
  );
  expect(await tell(`comments/${inbox.comments[0]!.id}/replies`)).toBe(204);
  // An unpaid purchase leaves the product reserved, a paid one finishes it.
  expect(await tell(`products/${first.id}/purchases`, { paid: false })).toBe(204);
  expect(await tell(`products/${second.id}/purchases`, { paid: true })).toBe(204);
  expect([(await read(first)).status, (await read(second)).status]).toEqual([
    'STATUS_RESERVED',
    'STATUS_FINISHED',
  ]);
});
