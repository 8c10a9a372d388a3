/*
 * Plays through what members do with each other: offers, likes, follows, blocks, carts and
 * reviews. These tests change data and move the clock, so each one gets its own sandbox, with a
 * buyer, a seller and the seller's first product ready. Most steps build on the state left by the
 * step before, so moving a line within a test can change the answer that it gets.
 */
import type { PrivateStatsRecord } from '../src/base/records/account';
import type { OrderRecord } from '../src/base/records/order';
import type { ProductRecord } from '../src/base/records/product';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
type Member = Awaited<ReturnType<typeof sandbox.signIn>>;
let buyer: Member;
let seller: Member;
let product: ProductRecord;
beforeEach(async () => {
  sandbox = await trySandbox();
  // The seller has to be signed in before the next line, which needs her id to find the product.
  [buyer, seller] = [await sandbox.signIn('newcomer'), await sandbox.signIn('promo-expired')];
  product = (await sandbox.ask<ProductRecord[]>(`GET /products/${seller.id}/user`)).body[0]!;
});
afterEach(() => sandbox.stop());

/**
 * Asks without a token, so it shows the price that everybody sees and not one meant for the buyer.
 */
const read = async () => (await sandbox.ask<ProductRecord>(`GET /products/${product.id}`)).body;
const later = (advance: string) => sandbox.ask('POST /_sandbox/clock', { advance });
/**
 * `part` is a fraction of the selling price, rounded to a whole amount: 0.7 of 9,999 is offered as
 * 6,999.
 */
const offer = (who: Member, part: number) =>
  who.ask<{ message?: string }>(`POST /offers/${product.id}/products`, {
    value: Math.round(product.selling_price * part),
  });
const waiting = async () => (await seller.ask<object[]>('GET /offers/seller')).body.length;

test('an accepted offer is the price for everybody for 48 hours', async () => {
  expect(await offer(buyer, 0.7)).toMatchObject({ status: 200, body: { status: 'STATUS_PENDING' } });
  // A pending offer leaves the public price alone. Only acceptance changes it.
  expect([await waiting(), (await read()).final_price]).toEqual([1, product.selling_price]);
  await later('47h');
  // The buyer can't accept her own offer, and her attempt leaves it open for the seller.
  expect(await buyer.ask(`PATCH /offers/${product.id}/product`, {})).toMatchObject({ status: 403 });
  expect(await seller.ask(`PATCH /offers/${product.id}/product`, {})).toMatchObject({ status: 200 });
  // The 48 hours count from the acceptance. The offer is 94 hours old now but has been live for
  // only 47, so its price still holds; the two hours added below bring it to 49 and end it.
  await later('47h');
  expect([await waiting(), (await read()).final_price]).toEqual([0, Math.round(product.selling_price * 0.7)]);
  // The seller can't change her price while an accepted offer is live.
  expect(await seller.ask(`POST /products/${product.id}/prices`, { value: 5000 })).toMatchObject({
    status: 400,
  });
  await later('2h');
  expect(await read()).toMatchObject({ final_price: product.selling_price, offers: [] });
});

test('a counter-offer lies between offer and price', async () => {
  await offer(buyer, 0.7);
  const counter = (part: number) =>
    seller.ask(`PATCH /offers/${product.id}/counter/product`, {
      value: Math.round(product.selling_price * part),
    });
  // Zero, a value below the offer of 0.7 and the full price are all refused, and none of these
  // attempts uses up the offer.
  expect([(await counter(0)).status, (await counter(0.6)).status, (await counter(1)).status]).toEqual([
    400, 400, 400,
  ]);
  expect(await counter(0.8)).toMatchObject({ status: 200 });
  // The counter-offer is live at once, without an answer from the buyer.
  expect(await buyer.ask('GET /offers/buyer')).toMatchObject({
    body: [{ final_price: Math.round(product.selling_price * 0.8), offers: [{ status: 'STATUS_LIVE' }] }],
  });
});

test('unfair offers are refused with the messages that the app knows', async () => {
  const said = async (who: Member, part: number) => (await offer(who, part)).body.message;
  const rival = await sandbox.signIn('popular');
  // The minimum lies above 0.4 and not above 0.7, the part that is accepted below.
  expect(await said(buyer, 0)).toBe('The offer is lower than the min required');
  expect(await said(buyer, 0.4)).toBe('The offer is lower than the min required');
  expect(await said(buyer, 1)).toBe('The offer has to be lower than the selling price');
  expect(await said(seller, 0.7)).toBe("Can't offer on your own product");
  expect(await said(buyer, 0.7)).toBeUndefined();
  // A member can't raise her own offer: 0.8 is refused although it beats her 0.7.
  expect(await said(buyer, 0.8)).toBe('User has already offered on this product');
  expect(await said(rival, 0.6)).toBe('Offer is lower than a previous offer');
  await seller.ask(`PATCH /offers/${product.id}/product`, {});
  expect(await said(rival, 0.8)).toBe('An offer is already live on the product');
  await seller.ask(`POST /users/{user}/blocks/${rival.id}`);
  // The block is checked before the live offer: the same 0.8 got a message about that offer two
  // steps earlier.
  expect(await offer(rival, 0.8)).toMatchObject({ status: 419 });
  expect(await rival.ask(`GET /checks/${seller.id}/block`)).toMatchObject({ status: 419 });
  expect(await rival.ask(`POST /users/{user}/shoppings/${product.id}/carts`, {})).toMatchObject({
    status: 419,
  });
});

test('likes and follows change the counters of both users, and the time of the last change', async () => {
  const times = async () => {
    const { body } = await buyer.ask<PrivateStatsRecord>('GET /users/{user}/stats/private');
    return [body.products_favourite_last_updated, body.users_following_last_updated];
  };
  const fans = async () => [
    (await read()).count_favourite,
    (await sandbox.ask<{ total_followers: number }>(`GET /users/${seller.id}/stats/public`)).body
      .total_followers,
  ];
  // The counters may not start at zero, so the test compares with these values and not with fixed
  // numbers.
  const [likes, followers] = (await fans()) as [number, number];
  expect(await times()).toEqual([null, null]);

  // The second round repeats the same like and follow. Both are answered with 204 again but
  // counted once.
  for (let again = 0; again < 2; again += 1) {
    expect(await buyer.ask(`POST /users/{user}/favourites/${product.id}/products`, {})).toMatchObject({
      status: 204,
    });
    expect(await buyer.ask(`POST /follows/${seller.id}`, {})).toMatchObject({ status: 204 });
  }
  expect(await fans()).toEqual([likes + 1, followers + 1]);
  const before = await times();
  expect(before).toEqual([expect.any(String), expect.any(String)]);
  expect(await buyer.ask('GET /users/{user}/favourite/list')).toMatchObject({ body: [{ id: product.id }] });
  expect(await buyer.ask('GET /followings/{user}')).toMatchObject({
    body: { items: [{ id: seller.id }], totals: { following: 1, followers: 0 } },
  });
  const search = `GET /products?added_favorites[]=${buyer.id}&followings=${buyer.id}`;
  expect(await sandbox.ask(search)).toMatchObject({ body: { total: 1 } });

  await later('1h');
  await buyer.ask(`DELETE /users/{user}/favourites/${product.id}/product`);
  await buyer.ask(`DELETE /follows/${seller.id}`);
  expect(await fans()).toEqual([likes, followers]);
  const after = await times();
  expect(after.every((time, i) => Date.parse(time!) > Date.parse(before[i]!) - 3_600_000)).toBe(true);
});

test('a cart is emptied seller by seller, into the favourites if wanted', async () => {
  // This is the account with the key `buyer`, which has a filled cart. The variable `buyer` is a
  // different member, the newcomer.
  const me = await sandbox.signIn('buyer');
  const cart = async (line: string, body?: unknown) => (await me.ask<ProductRecord[]>(line, body)).body;
  const start = await cart('GET /users/{user}/shopping/cart');
  // Added after `start` was read, so this product isn't part of `start` or of the two sellers
  // counted from it.
  expect(await me.ask(`POST /users/{user}/shoppings/${product.id}/carts`, {})).toMatchObject({ status: 200 });
  const sellers = [...new Set(start.map(({ user }) => user.id))];
  expect(sellers).toHaveLength(2);
  const rest = await cart('PUT /user/shopping/cart/all', { toFavorites: true, seller: sellers[0] });
  expect(rest.map(({ user }) => user.id)).not.toContain(sellers[0]);
  const liked = (await cart('GET /users/{user}/favourite?offset=0&pageSize=99')).map(({ id }) => id);
  const gone = start.filter(({ user }) => user.id === sellers[0]).map(({ id }) => id);
  // The favourites may hold other products too, so only the presence of the moved ones is checked.
  expect(liked).toEqual(expect.arrayContaining(gone));
  // The answer is the cart that remains. One product fewer than `rest` shows that emptying the
  // first seller's part left this one in place.
  expect(await cart(`DELETE /users/{user}/shoppings/${product.id}/cart`)).toHaveLength(rest.length - 1);
  // Without a seller the whole cart is emptied.
  expect(await cart('PUT /user/shopping/cart/all', { toFavorites: false })).toEqual([]);
  const carriers = await me.ask(
    `GET /users/shipping/carriers?user[]=${seller.id}&user[]=${seller.id}&user[]=1`,
  );
  // The answer is keyed by user id, so the seller asked for twice appears once, and an id without
  // carriers gets an empty list instead of an error.
  expect(carriers.body).toEqual({ 1: [], [seller.id]: expect.arrayContaining([expect.anything()]) });
});

test('a finished purchase is reviewed once, by its buyer', async () => {
  const me = await sandbox.signIn('carriers-one');
  const pending = async () =>
    (await me.ask<PrivateStatsRecord>('GET /users/{user}/stats/private')).body.pending_review;
  const { id } = (await pending())!;
  const order = await me.ask<OrderRecord>(`GET /orders/${id}`);
  expect([String(id).length, order.body.products.length]).toEqual([8, 2]);
  const received = `GET /users/${order.body.sellers[0]!.id}/reviews/received`;

  const review = { stars: 4, review: 'Todo divino' };
  const send = async (who: Member, body: object) =>
    (await who.ask(`POST /orders/${id}/reviews`, body)).status;
  // `buyer` is the newcomer, who has no part in this order, so for her it doesn't exist.
  expect(await send(buyer, review)).toBe(404);
  expect(await send(me, { ...review, stars: 0 })).toBe(400);
  expect(await send(me, { ...review, review: '' })).toBe(400);
  // Succeeds because the refused attempts above stored nothing.
  expect(await send(me, review)).toBe(200);
  expect(await send(me, review)).toBe(409);
  expect(await pending()).toBeUndefined();
  expect((await me.ask<object[]>(received)).body[0]).toMatchObject({ ...review, author: { id: me.id } });
});
