/*
 * Plays through the programme of suppliers and resellers by sending requests to a sandbox, apart
 * from one test that calls isEligible directly. A new sandbox starts before each test and stops
 * after it, so no accounts, agreements or clock changes pass from one test to the next. Requests
 * under /_sandbox play the part of the staff or the other side, or move the clock. Within a test
 * the order of the steps matters, since later requests depend on the roles and agreements that
 * earlier ones left behind.
 */
import type {
  PartnerMessageRecord,
  PartnerRelationRecord,
  RelationSkuRecord,
  ResellerSalesPage,
  SupplierSaleRecord,
  TrainingProgressRecord,
} from '../src/base/records/partner';
import type { PrivateStatsRecord, UserRecord } from '../src/base/records/account';
import type { ProductRecord } from '../src/base/records/product';
import type { User } from './data/model';
import { isEligible } from './programme/members';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
type Member = Awaited<ReturnType<typeof sandbox.signIn>>;
beforeEach(async () => {
  sandbox = await trySandbox();
});
afterEach(() => sandbox.stop());

/**
 * Only the first space is replaced, so "POST /clock" becomes "POST /_sandbox/clock". The status is
 * checked here, so a failed control stops the test at once and not at a later, misleading
 * assertion.
 */
const control = (line: string, body: object = {}) =>
  sandbox.ask(line.replace(' ', ' /_sandbox'), body).then(({ status }) => expect(status).toBeLessThan(300));
const rolesOf = async (me: Member) =>
  (await me.ask<PrivateStatsRecord>('GET /users/{user}/stats/private')).body.roles;
/**
 * The exclamation mark only quiets the type checker. Once a member has left, this resolves to
 * undefined, and the last test relies on that.
 */
const partnerOf = async (me: Member) => (await me.ask<UserRecord>('GET /users/{user}')).body.partner!;
const relationsOf = async (me: Member, query = '&query=') => {
  const { id } = await partnerOf(me);
  return (await me.ask<PartnerRelationRecord[]>(`GET /partners/${id}/relations?${query}`)).body;
};
/** Finds the id of a locality. There are resellers in "Palermo", but none in "Ushuaia". */
async function locality(province: string, name: string) {
  // Localities are listed per province, so this takes two requests. The start of the province's
  // name is enough, but the locality has to match exactly.
  const { body: provinces } = await sandbox.ask<{ id: number; name: string }[]>('GET /shipping/states/list');
  const { id } = provinces.find((one) => one.name.startsWith(province))!;
  const { body: regions } = await sandbox.ask<typeof provinces>(`GET /shipping/states/${id}/regions`);
  return regions.find((one) => one.name === name)!.id;
}

test("a reseller sells under her agreements, and a product without the agreement's SKU is her own again", async () => {
  const me = await sandbox.signIn('reseller');
  const { id } = await partnerOf(me);
  const skus = async () => (await me.ask<RelationSkuRecord[]>(`GET /partners/${id}/skus`)).body;
  const [sol, lara] = await skus();
  // The first agreement offers its next free SKU, while the second has none to offer. The steps
  // below use the first.
  expect([sol!.nextSku, lara!.nextSku]).toEqual(['SOL02', null]);

  const { body: closet } = await me.ask<ProductRecord[]>('GET /products/{user}/user?pageSize=50');
  // A live product without a SKU belongs to no agreement yet, so the change below is what ties it
  // to one.
  const own = closet.find(({ sku, status }) => !sku && status === 'STATUS_LIVE')!;
  const change = (fields: object) => me.ask<ProductRecord>(`PATCH /products/${own.id}`, fields);
  const given = { sku: sol!.nextSku, partnerRelation: sol!.partnerRelation.id };
  expect((await change(given)).body).toMatchObject({
    sku: 'SOL02',
    partnerRelation: sol!.partnerRelation,
  });
  // SOL02 is now taken by the product, so the agreement offers the following number.
  expect((await skus())[0]!.nextSku).toBe('SOL03');
  // As long as the product carries the agreement's SKU, clearing partnerRelation alone has no
  // effect. The SKU has to go too, as in the next request.
  expect((await change({ sku: 'SOL02', partnerRelation: null })).body.partnerRelation).not.toBeNull();
  expect((await change({ sku: null, partnerRelation: null })).body.partnerRelation).toBeNull();

  // This account is signed in as well, but the membership id in the path is not hers.
  const stranger = await sandbox.signIn('showroom-reseller');
  expect(await stranger.ask(`GET /partners/${id}/skus`)).toMatchObject({ status: 403 });
});

test('a supplier is matched, both sign, garments change hands, and the staff let her go', async () => {
  const supplier = await sandbox.signIn('seller');
  const reseller = await sandbox.signIn('reseller-waiting');
  const palermo = await locality('Ciudad', 'Palermo');
  const ushuaia = await locality('Tierra', 'Ushuaia');
  const { body: brands } = await sandbox.ask<{ id: number }[]>('GET /brands');
  // The locality is sent twice on purpose, so the request has to cope with duplicates. The default
  // stock of 20 is the smallest number that askForReseller accepts.
  const request = (who: Member, region: number, stock = 20) =>
    who.ask('POST /suppliers/creates', {
      user: String(who.id),
      partnerRegions: [region, region],
      supplierSubcategories: [],
      supplierBrands: [{ brand: brands[0]!.id, stock }],
    });
  // The order counts: 19 garments are refused before any role is given, so the second request can
  // still succeed. It makes her a supplier, and therefore the third is a conflict.
  expect(await request(supplier, palermo, 19)).toMatchObject({ status: 400 });
  expect((await request(supplier, palermo)).body).not.toEqual({ matched_partners: null });
  expect(await request(supplier, palermo)).toMatchObject({ status: 409 });
  // No reseller covers Ushuaia, so the request is accepted but names no possible partners.
  expect((await request(await sandbox.signIn('buyer'), ushuaia)).body).toEqual({ matched_partners: null });

  // The match moves both sides from their waiting roles to the full ones, but the agreement itself
  // stays pending until the reseller approves it.
  await control('POST /accounts/reseller-waiting/matches', { with: 'seller' });
  expect([await rolesOf(supplier), await rolesOf(reseller)]).toEqual([['ROLE_SUPPLIER'], ['ROLE_RESELLER']]);
  const [{ id }] = (await relationsOf(reseller, '&status[]=STATUS_PENDING&query=')) as [
    PartnerRelationRecord,
  ];
  // Approval is up to the reseller. The supplier is refused although the agreement is hers too.
  expect(await supplier.ask(`POST /approves/${id}/relations`, {})).toMatchObject({ status: 403 });
  const { body: counts } = await reseller.ask(`POST /approves/${id}/relations`, {});
  expect(counts).toMatchObject({ relations_total: { pending_relations: 0, pending_contract: 1 } });

  const { body: stats } = await supplier.ask<PrivateStatsRecord>('GET /users/{user}/stats/private');
  const sign = async (personId: string) =>
    (
      await supplier.ask(`POST /signs/${id}/partners/${(await partnerOf(supplier)).id}/contracts`, {
        personId,
      })
    ).status;
  // The stats give the number with dashes around it, and the contract wants the middle part. The
  // wrong number comes first, because it must not sign anything.
  expect([await sign('12345678'), await sign(stats.person_id!.split('-')[1]!)]).toEqual([400, 200]);
  const seen = async () => (await relationsOf(reseller))[0]!;
  // The supplier has signed and the reseller has not, so just one of the two numbers is filled in.
  expect([(await seen()).supplier.person_id, (await seen()).reseller.person_id]).toEqual([
    stats.person_id!.split('-')[1],
    null,
  ]);
  // After this step the agreement has a first delivery notice, which the supplier can report as
  // handed over.
  await control(`POST /relations/${id}/steps`, { step: 'sign' });
  const [notice] = (await seen()).partner_notices;
  // The quantity is sent as a string and has to come back as the number 18.
  const dispatched = { date: '2026-03-05', quantity: '18' };
  await supplier.ask(`POST /marks/${notice!.id}/partners/notices/dispatcheds`, dispatched);
  expect((await seen()).partner_notices[0]).toMatchObject({ quantity: 18, approved_by_reseller: false });
  expect((await seen()).partner_notices[0]!.date_dispatched).toMatch(/^2026-03-05/);

  const farewell = { reason: 'MOTIVE_SUPPLIER_OTHER', partnerFeedback: 'Me mudo' };
  const end = async (line: string) => (await supplier.ask(line, farewell)).status;
  // She cannot simply end an agreement that is still running. She has to open a dispute, and a
  // second one is refused while the first is open.
  expect(await end(`POST /ends/${id}/relations`)).toBe(400);
  expect([await end(`POST /creates/${id}/disputes`), await end(`POST /creates/${id}/disputes`)]).toEqual([
    200, 409,
  ]);
  await control(`POST /relations/${id}/disputes`, { end: true });
  expect(await seen()).toMatchObject({ status: 'STATUS_FINISHED', disputes: [{ reason: farewell.reason }] });

  // Messages go out as a form, since they may also carry a file.
  const write = async () => {
    const form = new FormData();
    form.append('comment', 'Te paso a buscar las prendas');
    return (await supplier.ask<PartnerMessageRecord>(`POST /partners/${id}/messages`, form)).status;
  };
  // The agreement is finished, but its chat stays open for seven days.
  expect(await write()).toBe(200);
  // A new message marks the chat as unseen for the other side, and requesting the latest messages
  // marks it as seen again.
  expect((await seen()).chat_seen_by_reseller).toBe(false);
  // While the chat is open, the app requests new messages.
  await reseller.ask(`GET /partners/${id}/relation/latest/messages?datetime=2026-01-01T00:00:00.000Z`);
  expect((await seen()).chat_seen_by_reseller).toBe(true);
  // The chat is open for less than seven days after the end, so moving the clock by exactly seven
  // is enough to close it.
  await control('POST /clock', { advance: '7d' });
  expect(await write()).toBe(409);

  // Asking for another reseller puts her back among the waiting suppliers, which the next match
  // needs.
  expect(await end(`POST /changes/${id}/resellers`)).toBe(200);
  expect(await rolesOf(supplier)).toEqual(['ROLE_SUPPLIER_PENDING']);
  await control('POST /accounts/seller/matches', { with: 'reseller-waiting' });
  const [again] = await relationsOf(reseller);
  // When the reseller rejects her, the supplier returns to waiting and does not lose her place in
  // the programme.
  await control(`POST /relations/${again!.id}/steps`, { step: 'reject' });
  expect(await rolesOf(supplier)).toEqual(['ROLE_SUPPLIER_PENDING']);
});

// Fewer than half of the exchanges may be her fault. One of three passes because 2 < 3, one of two
// fails because 2 < 2 is false, and no exchanges at all pass because nothing was punished.
test.each([
  [0, 0, true],
  [1, 3, true],
  [1, 2, false],
])('a seller at fault in %i of %i exchanges may ask to be a reseller: %s', (faults, exchanges, may) => {
  const sales = Array.from({ length: exchanges }, (_, i) => ({ exchange: { punished: i < faults } }));
  // Ten reviews with five stars are just enough, so the exchanges alone decide the result.
  const reviews = Array.from({ length: 10 }, () => ({ stars: 5 }));
  // The cast is possible because isEligible reads no other fields of the user.
  expect(isEligible({ reviews, sales, sanctions: [] as unknown[] } as User)).toBe(may);
});

test('a future reseller is accepted, watches the videos, and repeats the training after a wrong answer', async () => {
  const me = await sandbox.signIn('reseller-eligible');
  const id = await locality('Ciudad', 'Palermo');
  const apply = async (who: Member) =>
    (
      await who.ask('POST /resellers/creates', {
        user: String(who.id),
        partnerRegions: [id],
        resellerStock: 50,
      })
    ).status;
  // The awaits in the array run one after the other, so the second request of the same user meets
  // the role that her first one gave her.
  expect([await apply(await sandbox.signIn('newcomer')), await apply(me), await apply(me)]).toEqual([
    400, 200, 409,
  ]);
  await control('POST /accounts/reseller-eligible/requests', { accept: true });
  expect(await rolesOf(me)).toEqual(['ROLE_RESELLER_PENDING_EVALUATION']);

  const go = async (index: number, advance: 'next' | 'back') =>
    (await me.ask<TrainingProgressRecord>('POST /resellers/trainings/videos', { index, advance })).body;
  // Going on from video 1 adds an entry to the progress, and going back takes it away. Going on
  // from video 3 completes the training.
  expect((await go(1, 'next')).progress).toHaveLength(2);
  expect((await go(1, 'back')).progress).toHaveLength(1);
  expect((await go(3, 'next')).completed).toBe(true);

  const { body: right } = await sandbox.ask<number[]>('GET /_sandbox/trainings/answers');
  const answer = async (answers: number[]) =>
    (await me.ask('POST /resellers/trainings/questions', { answers })).body;
  // Adding one to each right answer makes them all wrong. The failure also resets the completed
  // videos, as the next request shows.
  expect(await answer(right.map((one) => one + 1))).toMatchObject({ approved: false });
  expect((await me.ask('GET /resellers/trainings/videos')).body).toMatchObject({
    completed: false,
    trainingFailed: true,
  });
  expect(await answer(right)).toEqual({ approved: true, hasMatches: true });
  expect(await rolesOf(me)).toEqual(['ROLE_RESELLER_PENDING_MATCH']);
});

test('supplier and reseller see their sales, a chat comes page by page, and who leaves loses her roles', async () => {
  const supplier = await sandbox.signIn('supplier');
  const { id } = await partnerOf(supplier);
  const sales = async (page: number) =>
    (await supplier.ask<SupplierSaleRecord[]>(`GET /suppliers/${id}/sales?page=${page}&limit=10`)).body;
  // With pages of ten, more than 20 rows prove that the third page has content. The sets are
  // compared as a whole, so a missing status fails as much as an unexpected one.
  const rows = [...(await sales(1)), ...(await sales(2)), ...(await sales(3))];
  expect(new Set(rows.map((row) => row.financial_status))).toEqual(new Set(['PENDING', 'COOLDOWN', 'READY']));
  expect(rows.length).toBeGreaterThan(20);

  const reseller = await sandbox.signIn('reseller');
  const page = async (query: string) =>
    (await reseller.ask<ResellerSalesPage>(`GET /partner/reseller/sales${query}`)).body;
  expect(await page('')).toMatchObject({ offset: 0, hasMore: true });
  const [sale] = (await page('?offset=1')).items;
  const month = `month=${sale!.month}&year=${sale!.year}`;
  const { body: details } = await reseller.ask(
    `GET /partners/${sale!.relation.id}/reseller/sales/details?${month}`,
  );
  // The total of the month's details has to agree with the row in the list from which the month
  // was taken.
  expect(details).toMatchObject({ totals: { revenue_reseller: sale!.revenue_reseller } });

  const chat = (await relationsOf(supplier)).find((one) => one.reseller.user.username === 'gala.vende')!;
  const messages = async (before = '') =>
    (
      await supplier.ask<{ messages: PartnerMessageRecord[]; hasNextPage: boolean }>(
        `GET /partners/${chat.id}/relation/messages?${before}&pageSize=10`,
      )
    ).body;
  const first = await messages();
  // Pages run from the newest message to the oldest, so the last one marks where to go on. The
  // answer holds the ten messages before it and the ten already read, which makes 20.
  const earlier = await messages(`messageId=${first.messages.at(-1)!.id}`);
  expect([first.messages.length, earlier.messages.length, earlier.hasNextPage]).toEqual([10, 20, true]);

  expect(await supplier.ask(`POST /suppliers/${id}/dropouts`, { reason: 'X' })).toMatchObject({
    status: 204,
  });
  // Leaving removes the membership along with the roles, so afterwards even her former id is
  // refused.
  expect([await rolesOf(supplier), await partnerOf(supplier)]).toEqual([[], undefined]);
  expect(await supplier.ask(`GET /partners/${id}`)).toMatchObject({ status: 403 });
});
