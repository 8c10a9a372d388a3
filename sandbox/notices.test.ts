/*
 * Lets a new user and a seller deal with each other and compares the links in the notices that
 * each side gets. Both lists come newest first, so their expected order is that of the events
 * reversed. The counts of unseen notices are read last, because they depend on all events before.
 */
import type { NotificationRecord } from '~/base/records/notices';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
beforeEach(async () => {
  sandbox = await trySandbox();
});
afterEach(() => sandbox.stop());

type Member = Awaited<ReturnType<typeof sandbox.signIn>>;

/**
 * `as` narrows the list to one side: the buyer here has nothing as `SELLER`.
 */
const notices = async (me: Member, as = 'ALL') => {
  const line = `GET /communication/users/{user}/notifications?as=${as}&offset=0&pageSize=20`;
  return (await me.ask<(NotificationRecord | null)[]>(line)).body;
};
const unseen = async (me: Member) =>
  (await me.ask<{ notifications_count: number }>('GET /users/{user}/stats/private')).body.notifications_count;

test('whoever is concerned hears of it, with a link for her side, and once she has read it it is no news', async () => {
  const seller = await sandbox.signIn('carriers-one');
  const buyer = await sandbox.signIn('newcomer');
  expect(await notices(buyer)).toEqual([]);
  const [product] = (await buyer.ask<{ id: number }[]>(`GET /products/${seller.id}/user`)).body;
  const { id } = product!;

  const question = await buyer.ask<{ id: number }>(`POST /products/${id}/comments`, { comment: 'Hola?' });
  await seller.ask(`POST /comments/${question.body.id}/comments`, { comment: 'Hola!' });
  await buyer.ask(`POST /follows/${seller.id}`);
  await buyer.ask(`POST /users/{user}/favourites/${id}/products`);
  // The buyer marked this product as a favourite, so its new price gives her the link to the
  // product.
  await sandbox.ask(`POST /_sandbox/products/${id}/prices`, { value: 1000 });
  await sandbox.ask(`POST /_sandbox/products/${id}/purchases`, { paid: true });

  const order = expect.stringMatching(/^\/mis-ventas\/ordenes\/\d+$/);
  const links = (list: (NotificationRecord | null)[]) => list.map((one) => one?.actionParameter);
  // The favourite itself gives the seller no notice: three links stand for the purchase, the
  // follower and the question.
  expect(links(await notices(seller))).toEqual([order, `/zudevovo/id/${buyer.id}`, '/mis-ventas/mensajes']);
  expect(links(await notices(buyer))).toEqual([`/producto/id/${id}`, '/mis-compras/mensajes']);
  expect(await notices(buyer, 'SELLER')).toEqual([]);

  expect(await unseen(buyer)).toBe(2);
  // Reading the newest notice also settles the older one, so the count falls from 2 to 0. The
  // seller's count is unaffected.
  await buyer.ask(`POST /communication/notifications/${(await notices(buyer))[0]!.id}/seens`, {});
  expect(await unseen(buyer)).toBe(0);
  expect(await unseen(seller)).toBe(3);
});
