/*
 * These tests run purchases against an in-process sandbox, from payment through shipping, returns,
 * searches and chat. Each test begins with a paid order from `buy`, then pushes it along with the
 * `/_sandbox` calls for shipments, staff decisions and the clock, and checks what the two members
 * see through the ordinary routes. The sandbox and both sign-ins are shared variables that are
 * replaced before each test, so orders and clock changes don't carry over.
 */
import type { PrivateStatsRecord } from '../src/base/records/account';
import type { OrderGroupRecord, OrderRecord } from '../src/base/records/order';
import type { ProductRecord } from '../src/base/records/product';
import type { AddressRecord, CarrierBranchRecord, TrackingEvent } from '../src/base/records/shipping';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
type Member = Awaited<ReturnType<typeof sandbox.signIn>>;
let buyer: Member;
let seller: Member;
beforeEach(async () => {
  sandbox = await trySandbox();
  // The buyer and the seller sign in to the sandbox that was just started, so this line can't come
  // before the assignment above it.
  [buyer, seller] = [await sandbox.signIn('buyer'), await sandbox.signIn('carriers-all')];
});
afterEach(() => sandbox.stop());

/**
 * Used with `find`, so only the truthiness of the result counts: `home` takes the first place with
 * an address.
 */
type To = (one: AddressRecord) => unknown;
const home: To = ({ address }) => address;
/**
 * Places without a store give undefined here, which simply doesn't match.
 */
const officeOf: To = ({ store }) => store?.shipping_carrier.name === 'OFFICE';

/** The buyer makes an order and pays it. */
async function buy(to = home, key = 'carriers-all', amount = 2): Promise<OrderRecord> {
  // Signing in by key lets a test buy from another closet than the seller's, as with 'promo-2x1'
  // or 'premium'.
  const closet = await sandbox.signIn(key);
  const { body: products } = await sandbox.ask<ProductRecord[]>(`GET /products/${closet.id}/user`);
  const { body: places } = await buyer.ask<AddressRecord[]>('GET /users/{user}/shippings');
  const chosen = products.slice(0, amount).map(({ id }) => id);
  // All chosen products go into one entry of `productsByOrder`, which is why the first purchase
  // order of the group is the one returned at the end.
  const { body: group } = await buyer.ask<OrderGroupRecord>('POST /orders/creates', {
    buyer: buyer.id,
    discount: '',
    promotions: products[0]!.user.promotion ? [products[0]!.user.promotion.id] : [],
    productsByOrder: [{ products: chosen, shippingAddress: places.find(to)!.id }],
  });
  const means = { useRefunds: false, useCredit: false, paymentInType: 'Bank' };
  await buyer.ask(`POST /orders/${group.id}/groups/confirms`, means);
  // Confirming only picks the means of payment. This call accepts the payment, and the order is
  // read after it so that the result shows the paid state.
  await sandbox.ask(`POST /_sandbox/orders/${group.id}/payments`, { accept: true });
  return read(group.purchase_orders[0]!.id);
}
const read = async (id: number, who = buyer) => (await who.ask<OrderRecord>(`GET /orders/${id}`)).body;
/**
 * Without a status the shipment goes one step further; with one it goes straight to that status.
 * The HTTP status is returned, so a refused move can be tested too.
 */
const move = async (id: number, status?: string) =>
  (await sandbox.ask(`POST /_sandbox/orders/${id}/shipments`, { status })).status;
const later = (advance: string) => sandbox.ask('POST /_sandbox/clock', { advance });
const status = async (answer: Promise<{ status: number }>) => (await answer).status;

/**
 * Registers the first branch that can deliver as an address of this member, and returns the
 * address id that a return shipment needs.
 */
async function handIn(who: Member) {
  const { body: carriers } = await sandbox.ask<CarrierBranchRecord[]>('GET /shipping/pickup');
  const store = carriers.find((one) => one.can_deliver)!;
  const body = { store: store.id, isSelling: true };
  return (await who.ask<AddressRecord>('POST /users/{user}/shippings/stores', body)).body.id;
}

test('a parcel goes from its label to the buyer, and both sides see where it is', async () => {
  const { id, checkpoint } = await buy();
  // The checkpoint must lie more than 4 × 24 × 3,600,000 = 345,600,000 ms ahead, which is four
  // days.
  expect(Date.parse(checkpoint!) - Date.now()).toBeGreaterThan(4 * 24 * 3_600_000);
  const label = `GET /shipping/orders/${id}/shipping/label`;
  expect(await status(seller.ask(label))).toBe(404);
  const create = () => status(seller.ask(`POST /shipping/orders/${id}/shippings`));
  // The calls run one after the other, so the second meets the label made by the first and is
  // refused.
  expect([await create(), await create()]).toEqual([200, 409]);
  const { body: text } = await seller.ask<string>(label);
  expect(Buffer.from(text, 'base64').toString('latin1')).toMatch(/^%PDF-[^]*%%EOF\n$/);
  // Once the label exists, the buyer can no longer cancel.
  expect(await status(buyer.ask(`DELETE /orders/${id}`))).toBe(409);

  const seen: unknown[] = [];
  for (let i = 0; i < 3; i += 1) {
    await move(id);
    const order = await read(id);
    seen.push([order.status, order.shippings[0]!.status]);
  }
  expect(seen).toEqual([
    ['STATUS_SENDING', 'STATUS_PROCESSING'],
    ['STATUS_SENDING', 'STATUS_TRAVELING'],
    ['STATUS_RECEIVED', 'STATUS_RECEIVED'],
  ]);
  const { body: events } = await buyer.ask<TrackingEvent[]>(`GET /shipping/orders/${id}/shipping/tracking`);
  // The newest event comes first, so the delivery heads the list.
  expect(events.map(({ string }) => string)[0]).toBe('Entregado');
  // The three steps above used up the route, and a fourth is refused.
  expect(await move(id)).toBe(400);
  // One hour more than the 48 that a buyer has to ask for a change, after which the order
  // completes by itself.
  await later('49h');
  expect((await read(id, seller)).status).toBe('STATUS_COMPLETED_DELIVERED');
});

test('a seller who never sends loses the sale and gets a bad review', async () => {
  const { id } = await buy();
  await later('10d');
  // The order itself shows the buyer no review; the one-star review turns up among those the
  // seller received, in the buyer's name.
  expect(await read(id)).toMatchObject({ status: 'STATUS_CANCELLED_BY_REFUND', review: null });
  const { body: reviews } = await sandbox.ask<object[]>(`GET /users/${seller.id}/reviews/received`);
  expect(reviews[0]).toMatchObject({ stars: 1, author: { id: buyer.id } });
});

type Item = { id: number; motive: string; photos?: number };
const exchange = (id: number, items: Item[]) => {
  const form = new FormData();
  // `photos` is taken out of each item and sent as `image_count`. With `photos: 2` the entry says
  // 2 and the second loop adds two files. Both loops keep the order of the items, so the counts
  // tell which files belong to which product.
  for (const { photos = 0, ...item } of items) {
    form.append('purchased_product[]', JSON.stringify({ ...item, image_count: photos, comment: '' }));
  }
  for (const { photos = 0 } of items) {
    for (let i = 0; i < photos; i += 1) {
      form.append('files[]', new Blob([Buffer.from('ffd8ffe0', 'hex')]) as never, 'a.jpg');
    }
  }
  return buyer.ask<OrderRecord>(`POST /orders/${id}/refunds`, form);
};

test("the staff check a faulty product before it is sent back, but not one that doesn't fit", async () => {
  const faulty = await buy();
  const item = faulty.products[0]!.id;
  // Nothing can be exchanged before the parcel has arrived.
  expect(await exchange(faulty.id, [{ id: item, motive: 'SIZE' }])).toMatchObject({ status: 422 });
  await move(faulty.id, 'STATUS_RECEIVED');
  // A faulty product needs photos: the same request passes below with two of them.
  expect(await exchange(faulty.id, [{ id: item, motive: 'BAD_PRODUCT' }])).toMatchObject({ status: 400 });
  // The lengths of arrays are compared as well, so the single `{}` under `shippings` proves that
  // no return shipment exists yet.
  expect(await exchange(faulty.id, [{ id: item, motive: 'BAD_PRODUCT', photos: 2 }])).toMatchObject({
    status: 200,
    body: {
      status: 'STATUS_CHANGE_REQUESTED',
      change_status: { requested: true, verified: false },
      products: [{ change_requested: true, change_has_punishment: null, change_user_comments: '' }, {}],
      shippings: [{}],
    },
  });
  const shippingAddress = await handIn(buyer);
  const sendBack = (id: number) => status(buyer.ask(`POST /orders/${id}/changes`, { shippingAddress }));
  // Refused until the staff have decided, which the next call does.
  expect(await sendBack(faulty.id)).toBe(400);
  await sandbox.ask(`POST /_sandbox/orders/${faulty.id}/exchanges`, { punishment: true });
  expect(await sendBack(faulty.id)).toBe(200);
  // The return shipment is put before the original one, so `shippings[0]` is now the way back.
  expect(await read(faulty.id)).toMatchObject({
    change_status: { verified: true, punishment: true },
    shippings: [{ status: 'STATUS_IDLE', tn: expect.any(String) }, { status: 'STATUS_RECEIVED' }],
  });
  // This moves the return, not the first delivery. Its arrival ends the order, and the penalty
  // equals the price paid for the faulty product.
  await move(faulty.id, 'STATUS_RECEIVED');
  expect(await read(faulty.id)).toMatchObject({
    status: 'STATUS_COMPLETED_DELIVERED',
    total_products_original_price_penalty: faulty.products[0]!.buying_price,
  });

  const tooTight = await buy();
  await move(tooTight.id, 'STATUS_RECEIVED');
  const own = [{ id: tooTight.products[0]!.id, motive: 'SIZE' }];
  // For a wrong size the order of calls is reversed: the return address has to be set first, and
  // the request is refused without it.
  expect(await exchange(tooTight.id, own)).toMatchObject({ status: 400 });
  expect(await sendBack(tooTight.id)).toBe(200);
  expect(await exchange(tooTight.id, own)).toMatchObject({ status: 200 });
  const { body: withdrawn } = await buyer.ask<OrderRecord>(`DELETE /orders/${tooTight.id}/change`);
  expect(withdrawn).toMatchObject({ status: 'STATUS_RECEIVED', change_status: { requested: false } });
  // Withdrawing the request removes the return shipment as well, leaving the delivery alone.
  expect(withdrawn.shippings).toHaveLength(1);
});

test('free products have to be returned with the paid ones, and an office takes returns without a shipment', async () => {
  const gift = await buy(home, 'promo-2x1');
  await move(gift.id, 'STATUS_RECEIVED');
  // Sorting a copy by price puts the free product, at 0, before the paid one.
  const [free, paid] = [...gift.products].sort((a, b) => a.buying_price - b.buying_price);
  expect([gift.discount, free!.buying_price]).toEqual([{ entity: 'Promotion', type: 'TWO_FOR_ONE' }, 0]);
  expect(await exchange(gift.id, [{ id: paid!.id, motive: 'SIZE' }])).toMatchObject({ status: 422 });

  const byHand = await buy(officeOf);
  expect([byHand.total_shippings_price, byHand.shippings[0]!.carrier.name]).toEqual([0, 'OFFICE']);
  await move(byHand.id, 'STATUS_RECEIVED');
  // No `POST /orders/{id}/changes` follows for this order. The label is there at once, and the
  // staff's decision alone completes it.
  await exchange(byHand.id, [{ id: byHand.products[0]!.id, motive: 'WRONG_PRODUCT' }]);
  expect(await status(buyer.ask(`GET /shipping/orders/${byHand.id}/change/label`))).toBe(200);
  await sandbox.ask(`POST /_sandbox/orders/${byHand.id}/exchanges`, { punishment: false });
  expect(await read(byHand.id)).toMatchObject({ status: 'STATUS_COMPLETED_DELIVERED' });
});

test('lists of orders match the counters, and can be searched and sorted', async () => {
  const orders = [await buy(), await buy(home, 'premium'), await buy()];
  // A travelling shipment leaves its order in STATUS_SENDING, so the counters below expect two
  // accredited orders and one being sent.
  await move(orders[1]!.id, 'STATUS_TRAVELING');
  const list = async (query: string) =>
    (await buyer.ask<OrderRecord[]>(`GET /orders/{user}/buyer?${query}&offset=0&pageSize=20`)).body.map(
      ({ id }) => id,
    );
  const paid = 'status[]=STATUS_ACCREDITED&status[]=STATUS_SENDING';
  const ids = orders.map(({ id }) => id);
  expect(await list(`search=&${paid}&sort=ASC`)).toEqual(ids);
  expect(await list(`search=&${paid}&sort=DESC`)).toEqual([...ids].reverse());
  // Only the order from the 'premium' closet matches this text, while the next search finds an
  // order by its id.
  expect(await list(`search=PRISCA&${paid}`)).toEqual([ids[1]]);
  expect(await list(`search=${ids[2]}`)).toEqual([ids[2]]);
  const { body: stats } = await buyer.ask<PrivateStatsRecord>('GET /users/{user}/stats/private');
  expect(stats.COUNTERS_GROUP_BUYING).toEqual(
    expect.arrayContaining([
      { status: 'STATUS_ACCREDITED', total: 2 },
      { status: 'STATUS_SENDING', total: 1 },
    ]),
  );
  // Neither of them may close her account while the orders are open.
  const close = (who: Member) => status(who.ask('POST /users/{user}/disables', {}));
  expect(await Promise.all([close(buyer), close(seller)])).toEqual([409, 409]);
});

test('the chat of an order stays open until six days after its end', async () => {
  const { id } = await buy();
  const say = (who: Member, comment: string) => status(who.ask(`POST /orders/${id}/comments`, { comment }));
  const seen = async () => (await read(id)).comments;
  expect((await buyer.ask(`GET /orders/${id}/comments`)).body).toEqual({});
  // Blank comments and comments of 256 characters are refused.
  expect(await Promise.all([say(buyer, ' '), say(buyer, 'x'.repeat(256))])).toEqual([400, 400]);
  // The array is filled in order, so the flags are read after the comment is sent. Whoever wrote
  // last has seen the chat and the other side hasn't; the seller's answer turns both flags round.
  expect([await say(buyer, ' Hola'), await seen()]).toEqual([
    200,
    [{ seen_by_seller: false, seen_by_buyer: true }],
  ]);
  expect((await seller.ask(`GET /orders/${id}/comments`)).body).toMatchObject({ comment: ' Hola' });
  expect([await say(seller, 'Hola!'), await seen()]).toEqual([
    200,
    [{ seen_by_seller: true, seen_by_buyer: false }],
  ]);
  await move(id, 'STATUS_RECEIVED');
  await later('49h');
  // If the order ends 48 hours after receipt, the chat closes at 48 + 144 = 192 hours. This step
  // reaches 49 + 142 = 191, and the next one 193.
  await later('142h');
  expect(await say(buyer, 'Gracias')).toBe(200);
  await later('2h');
  expect(await say(buyer, 'Gracias')).toBe(409);
});
