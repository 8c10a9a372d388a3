/*
 * Tests what shoppers see through the public calls: categories, sizes, home page, comments and
 * shipping prices. Each test gets a sandbox of its own, because some of them add comments that
 * would change the counts of others. sandbox.ask works without a session, and the client from
 * signIn or as acts for one user and fills {user} in the path.
 */
import type { PrivateStatsRecord } from '../src/base/records/account';
import type { CategoryNode, SizeRecord } from '../src/base/records/catalogue';
import type { HomeSectionRecord } from '../src/base/records/home';
import type { ProductRecord } from '../src/base/records/product';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
beforeEach(async () => {
  sandbox = await trySandbox();
});
afterEach(() => sandbox.stop());

test('each node of the category tree has an id of its own', async () => {
  const { body: tree } = await sandbox.ask<CategoryNode[]>('GET /categories/tree');
  // Flattens the three levels into one list, so that an id used on two different levels is noticed
  // too.
  const nodes = tree.flatMap((top) => [
    top,
    ...top.sub_categories.flatMap((sub) => [sub, ...sub.sub_sub_categories]),
  ]);
  expect(new Set(nodes.map(({ id }) => id)).size).toBe(nodes.length);
});

test('a size is listed once for each group that wears it', async () => {
  const { body: sizes } = await sandbox.ask<SizeRecord[]>('GET /sizes/v2');
  // The id alone may repeat, since one size can be listed for several groups. The pair of id and
  // category may not.
  const keys = sizes.map(({ id, category }) => `${id} ${category}`);
  expect(new Set(keys).size).toBe(keys.length);
  // An array in toMatchObject must have the same length and order, so this also proves that 38 is
  // listed for exactly these two groups.
  expect(sizes.filter(({ name }) => name === '38')).toMatchObject([
    { category: 'Mujer', optionUserTop: false, optionUserBottom: true, optionUserShoes: true },
    { category: 'Hombre', optionUserBottom: true, optionUserShoes: false },
  ]);
});

test('every section of the home page leads to something', async () => {
  const me = await sandbox.signIn('popular');
  const guest = (await sandbox.ask<HomeSectionRecord[]>('GET /home')).body;
  const own = (await me.ask<HomeSectionRecord[]>('GET /homes/{user}/user')).body;
  const more = (await me.ask<HomeSectionRecord[]>('GET /homes/{user}/user/continue')).body;
  expect(own.filter(({ edit_target }) => edit_target)).toHaveLength(1);
  expect(new Set(own.map(({ type }) => type)).size).toBe(2);
  for (const { title, source } of [...guest, ...own, ...more]) {
    // The client adds the /api/es_ar prefix itself, so it has to come off the source first.
    const { body } = await me.ask<{ items: object[] }>(`GET ${source.replace('/api/es_ar', '')}`);
    // The title is compared along with the result so that a failure names the empty section.
    expect([title, body.items.length > 0]).toEqual([title, true]);
  }
});

test('further questions and answers go into the same thread, which is unseen for the side that has to answer', async () => {
  const me = await sandbox.signIn('newcomer');
  const { body: found } = await sandbox.ask<{ items: ProductRecord[] }>('GET /products?pageSize=1');
  const { id, count_comments } = found.items[0]!;
  const ask = (comment: string) => me.ask<{ id: number }>(`POST /products/${id}/comments`, { comment });
  const { body: question } = await ask('Tiene bolsillos?');
  // The first question opens a thread and has a type that doesn't end in Comment. The next one by
  // the same user has the type of a reply and lands in child_comments.
  expect(question).toMatchObject({ child_comments: [], type: expect.not.stringMatching(/Comment$/) });
  expect(await ask('Y forro?')).toMatchObject({ status: 200, body: { type: 'App\\Entity\\Comment' } });
  const { body: threads } = await sandbox.ask<object[]>(`GET /products/${id}/comments?pageSize=1&offset=0`);
  expect(threads).toMatchObject([{ id: question.id, child_comments: [{ comment: 'Y forro?' }] }]);
  // Both questions count, although they share one thread.
  expect(await sandbox.ask(`GET /products/${id}`)).toMatchObject({
    body: { count_comments: count_comments + 2 },
  });
  expect(await ask('  ')).toMatchObject({ status: 400 });

  const { username, id: sellerId } = found.items[0]!.user;
  const { body: accounts } = await sandbox.ask<{ username: string }[]>('GET /_sandbox/accounts');
  const account = accounts.find((one) => one.username === username);
  // The listed account holds the username and password, so it can serve as the login body as it
  // is.
  const { body: signedIn } = await sandbox.ask<{ token: string }>('POST /authentication/login', account);
  const seller = sandbox.as(signedIn.token, sellerId);
  // Reads the number of unseen threads from the private stats and from the inbox, and checks that
  // they agree. The inbox gives its totals as strings, hence String(count).
  const unseen = async (who: typeof seller, side: 'buyer' | 'seller') => {
    const { body } = await who.ask<PrivateStatsRecord>('GET /users/{user}/stats/private');
    const inbox = await who.ask(`GET /users/{user}/${side}/comments?filter=unseen`);
    const count = body.COUNTERS_GROUP_COMMENTS[side].unseen;
    expect(inbox.body).toMatchObject({ totals: { unseen: String(count) } });
    return count;
  };
  // Taken before the answer, because the seller may have other unseen threads. One answer then
  // lowers the number by one, though the thread holds two questions, and gives the buyer one
  // unseen thread.
  const waiting = await unseen(seller, 'seller');
  expect(await seller.ask(`POST /comments/${question.id}/comments`, { comment: 'Dos!' })).toMatchObject({
    status: 200,
  });
  expect([await unseen(seller, 'seller'), await unseen(me, 'buyer')]).toEqual([waiting - 1, 1]);
  await me.ask(`POST /comments/${question.id}/seens`, {});
  expect(await unseen(me, 'buyer')).toBe(0);
  // This account is neither the buyer nor the seller of the thread, so it may not read it.
  expect(await (await sandbox.signIn('empty-1')).ask(`GET /comments/${question.id}`)).toMatchObject({
    status: 403,
  });
});

test('the price of shipping depends on the postal code', async () => {
  const { body: found } = await sandbox.ask<{ items: ProductRecord[] }>(
    'GET /products?shipping[]=OCA&pageSize=1',
  );
  const products = [found.items[0]!.id];
  // Gives undefined when the response has no body, which is what the postal code 0001 leads to
  // below.
  const cost = async (postcode: string) =>
    (await sandbox.ask<{ value: number } | undefined>('POST /shipping/estimates', { products, postcode }))
      .body?.value;
  expect(await cost('9410')).toBeGreaterThan((await cost('1425'))!);
  expect(await cost('0001')).toBeUndefined();
});
