/*
 * Tests what a seller can do with her products, through requests to a sandbox: list, publish,
 * edit, reprice, sell again and pause them. Each test starts its own sandbox and signs in as
 * "seller", so changes don't leak into the next one. Requests through `me` are hers; those through
 * `sandbox` show what others see or stand in for the staff.
 */
import type { StatusCount } from '../src/base/records/account';
import type { ProductRecord } from '../src/base/records/product';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
let me: Awaited<ReturnType<typeof sandbox.signIn>>;
beforeEach(async () => {
  sandbox = await trySandbox();
  me = await sandbox.signIn('seller');
});
afterEach(() => sandbox.stop());

/**
 * `query` is appended to an address that has parameters already, so it must begin with "&". The
 * large page keeps the counts from being cut off.
 */
const mine = async (query = '') =>
  (await me.ask<ProductRecord[]>(`GET /products/{user}/user?pageSize=200${query}`)).body;
const dot = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);
/**
 * The casts only quiet the types; the form receives an ordinary Blob.
 */
const photo = () => new Blob([dot as BlobPart]) as never;

test("a seller's tabs have as many products as they count, and others see only what is on sale", async () => {
  const { body: totals } = await sandbox.ask<StatusCount[]>(`GET /products/${me.id}/user/totals`);
  const counted = Object.fromEntries(totals.map(({ status, total }) => [status, total]));
  // Offers are counted in the totals but have a list of their own, and deleted products are not
  // compared, so both leave the loop below.
  const { STATUS_OFFER: offers, STATUS_DELETED: _gone, ...tabs } = counted;
  for (const [status, total] of Object.entries(tabs)) {
    // The status stands in both pairs so that a failure tells which tab is wrong.
    expect([status, (await mine(`&status[]=${status}`)).length]).toEqual([status, total]);
  }
  expect((await me.ask<object[]>('GET /offers/seller')).body).toHaveLength(Number(offers));
  const rejected = await mine('&status[]=STATUS_REJECTED');
  expect(new Set(rejected.map(({ last_rejection }) => last_rejection)).size).toBe(14);
  const seen = await sandbox.ask<object[]>(
    `GET /products/${me.id}/user?pageSize=200&status[]=STATUS_REJECTED`,
  );
  // The visitor asked for rejected products and got as many as are live: for others the status in
  // the query doesn't count.
  expect(seen.body).toHaveLength(Number(tabs.STATUS_LIVE));
});

test('a published product is on sale once the staff approves it', async () => {
  // An existing product lends its category, brand, size and tag, so that the combination is known
  // to the sandbox. It must have a colour, as its title is compared with that of the new product,
  // which is sent without one.
  const like = (await mine('&status[]=STATUS_LIVE')).find(({ color }) => color)!;
  const form = new FormData();
  const fields = {
    description: 'Impecable',
    condition: 'CONDITION_NEW_WITH_TAG',
    originalPrice: 9000,
    sellingPrice: 7000,
    stock: 1,
    subSubCategory: like.sub_sub_category.id,
    brand: like.brand.id,
    size: like.size.id,
    'tags[]': like.tags[0]!.id,
  };
  for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
  form.append('mainImage', photo(), 'mainImage.jpg');
  form.append('secondaryImage[]', photo(), 'secondaryImage-0.jpg');
  const { body: made } = await me.ask<ProductRecord>('POST /products', form);
  expect(made).toMatchObject({
    title: like.title,
    status: 'STATUS_PENDING_APPROVAL',
    tags: [like.tags[0]],
    secondary_images: [{ original: expect.any(String) }],
  });
  // Newest first with a page of one: the product is found only if it is the latest on sale.
  const isFound = async () => {
    const { body } = await sandbox.ask<{ items: { id: number }[] }>('GET /products?sort=new&pageSize=1');
    return body.items[0]?.id === made.id;
  };
  expect(await isFound()).toBe(false);
  await sandbox.ask(`POST /_sandbox/products/${made.id}/approvals`);
  expect(await isFound()).toBe(true);

  const edit = (body: object) => me.ask<ProductRecord>(`PATCH /products/${made.id}`, body);
  // Tags and colour can go without a new approval, unlike the description below.
  expect(await edit({ tags: [], color: null })).toMatchObject({ body: { status: 'STATUS_LIVE', tags: [] } });
  // 9500 is above the original price of 9000.
  expect(await edit({ sellingPrice: 9500 })).toMatchObject({ status: 400 });
  expect(await edit({ description: 'Mejor' })).toMatchObject({
    body: { status: 'STATUS_PENDING_APPROVAL_EDITED' },
  });
  await sandbox.ask(`POST /_sandbox/products/${made.id}/approvals`);
  const buyer = await sandbox.signIn('buyer');
  await buyer.ask(`POST /offers/${made.id}/products`, { value: 5000 });
  // Repeats the current values. Sending a description that hasn't changed must not ask for
  // approval again, and the same price must keep the offer of 5000.
  const whole = { description: 'Mejor', brand: like.brand.id, condition: made.condition, sellingPrice: 7000 };
  expect(await edit({ ...whole, sku: 'A-1', tags: [] })).toMatchObject({
    body: { status: 'STATUS_LIVE', sku: 'A-1', offers: [{ value: 5000 }] },
  });
  // A new price clears the offers, even though 6000 is still above the 5000 offered.
  expect(await edit({ ...whole, sellingPrice: 6000 })).toMatchObject({
    body: { status: 'STATUS_LIVE', offers: [] },
  });
  expect(await buyer.ask(`DELETE /products/${made.id}`)).toMatchObject({ status: 403 });
});

test('prices and stock change only as the rules allow', async () => {
  // Products with offers are left out, so that the price changes here meet none.
  const [product, other] = (await mine('&status[]=STATUS_LIVE')).filter(({ offers }) => !offers.length);
  const { id } = product!;
  const said = async (what: string, value: unknown, of = id) =>
    (await me.ask<{ message?: string }>(`POST /products/${of}/${what}`, { value })).body.message;
  expect(await said('prices', null)).toBe('Price must be int');
  expect(await said('prices', 0)).toBe('Price must be higher than zero');
  expect(await said('stocks', 2)).toBe('Only Showrooms can manage stock');
  const [sold] = await mine('&status[]=STATUS_FINISHED');
  expect(await said('prices', 5000, sold!.id)).toBe('Invalid status for product');

  const { body } = await me.ask(
    `POST /products/massives/prices?products[]=${id}&products[]=${other!.id}&percentage=-10`,
  );
  // The old price was read before the request: 9900 would become 8910. Both products must succeed,
  // in the order sent.
  expect(body).toMatchObject({
    success: [{ id, selling_price: Math.round(product!.selling_price * 0.9) }, { id: other!.id }],
    failed: [],
  });
});

test('a sold product can be listed again once, and a vacation pauses all products', async () => {
  // One that was listed again before would be refused at the first try already.
  const sold = (await mine('&status[]=STATUS_FINISHED')).find((one) => !one.republished_as)!;
  const again = () => me.ask<ProductRecord>(`POST /products/${sold.id}/republishes/{user}`, {});
  expect(await again()).toMatchObject({ status: 200, body: { title: sold.title, status: 'STATUS_LIVE' } });
  expect(await again()).toMatchObject({ status: 400 });

  // Counted after the product was listed again, so that it takes part in the pause and must come
  // back as well.
  const onSale = (await mine('&status[]=STATUS_LIVE')).length;
  await me.ask('POST /users/{user}/vacations/enables', {});
  expect([await mine('&status[]=STATUS_LIVE'), (await mine('&status[]=STATUS_VACATION')).length]).toEqual([
    [],
    onSale,
  ]);
  await me.ask('POST /users/{user}/vacations/enables/disables', {});
  expect(await mine('&status[]=STATUS_LIVE')).toHaveLength(onSale);
});
