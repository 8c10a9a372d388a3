/*
 * Triggers events through users' requests and the sandbox's controls, and reads the notifications
 * that they cause. The first test compares links and unseen counts for a buyer and a seller. The
 * second goes by the title of the newest notification, so it reads that right after each step,
 * before another event for the same user can cover it. A fresh sandbox for each test keeps events
 * of one out of the lists of the other.
 */
import type { NotificationRecord } from '~/base/records/notifications';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
beforeEach(async () => {
  sandbox = await trySandbox();
});
afterEach(() => sandbox.stop());

type Member = Awaited<ReturnType<typeof sandbox.signIn>>;

const notifications = async (me: Member, as = 'ALL') => {
  const line = `GET /communication/users/{user}/notifications?as=${as}&offset=0&pageSize=20`;
  return (await me.ask<(NotificationRecord | null)[]>(line)).body;
};
/**
 * The count comes with the private statistics, not with the list, and reading the list doesn't
 * lower it.
 */
const unseen = async (me: Member) =>
  (await me.ask<{ notifications_count: number }>('GET /users/{user}/stats/private')).body.notifications_count;

test('buyer and seller get notifications with links to their own pages, and reading one marks the older ones as seen', async () => {
  const seller = await sandbox.signIn('carriers-one');
  const buyer = await sandbox.signIn('newcomer');
  expect(await notifications(buyer)).toEqual([]);
  const [product] = (await buyer.ask<{ id: number }[]>(`GET /products/${seller.id}/user`)).body;
  const { id } = product!;

  const question = await buyer.ask<{ id: number }>(`POST /products/${id}/comments`, { comment: 'Hola?' });
  await seller.ask(`POST /comments/${question.body.id}/comments`, { comment: 'Hola!' });
  // The follower's notification links to the buyer's profile, by her id.
  await buyer.ask(`POST /follows/${seller.id}`);
  await buyer.ask(`POST /users/{user}/favourites/${id}/products`);
  await sandbox.ask(`POST /_sandbox/products/${id}/prices`, { value: 1000 });
  await sandbox.ask(`POST /_sandbox/products/${id}/purchases`, { paid: true });

  // The purchase is made by the sandbox, so the test doesn't know the order's number and compares
  // only the form of the link.
  const order = expect.stringMatching(/^\/mis-ventas\/ordenes\/\d+$/);
  const links = (list: (NotificationRecord | null)[]) => list.map((one) => one?.actionParameter);
  expect(links(await notifications(seller))).toEqual([
    order,
    `/zudevovo/id/${buyer.id}`,
    '/mis-ventas/mensajes',
  ]);
  expect(links(await notifications(buyer))).toEqual([`/producto/id/${id}`, '/mis-compras/mensajes']);
  expect(await notifications(buyer, 'SELLER')).toEqual([]);

  expect(await unseen(buyer)).toBe(2);
  // Only the first, newest entry is marked, yet both of the buyer's notifications count as seen
  // afterwards.
  await buyer.ask(`POST /communication/notifications/${(await notifications(buyer))[0]!.id}/seens`, {});
  expect(await unseen(buyer)).toBe(0);
  expect(await unseen(seller)).toBe(3);
});

test('users are notified when a payment, parcel or withdrawal fails, and of each step of a match', async () => {
  const [unpaid, buyer, seller] = [
    await sandbox.signIn('unpaid'),
    await sandbox.signIn('purchases'),
    await sandbox.signIn('sales'),
  ];
  // Relies on the list being newest first. Without notifications it gives `undefined`, which
  // matches no title.
  const newest = async (me: Member) => (await notifications(me))[0]?.title;
  const list = (status: string) => `?search=&status[]=${status}&offset=0&pageSize=20&sort=ASC`;
  const groups = await unpaid.ask<OrderGroupRecord[]>(
    `GET /orders/{user}/groups/buyer${list('STATUS_WAITING_ON_FINANCIAL_RECORD_IN')}`,
  );
  // Several purchases may be waiting. Only one whose payment is being processed can be refused by
  // the next request.
  const reviewed = groups.body.find((group) => group.financial_record_in?.status === 'STATUS_PROCESSING')!;
  await sandbox.ask(`POST /_sandbox/orders/${reviewed.id}/payments`, { accept: false });
  expect(await newest(unpaid)).toBe('No aceptamos tu pago');

  const travelling = await seller.ask<OrderRecord[]>(`GET /orders/{user}/seller${list('STATUS_SENDING')}`);
  // The order has to be between these two accounts, because both are expected to hear of the
  // failed delivery.
  const { id } = travelling.body.find((order) => order.buyer.id === buyer.id)!;
  await sandbox.ask(`POST /_sandbox/orders/${id}/shipments`, { status: 'STATUS_UNDELIVERED' });
  expect(await newest(buyer)).toBe('No pudimos entregar tu pedido');
  expect(await newest(seller)).toBe('No pudimos entregar el pedido: vuelve a vos');

  // After four days without payment a waiting purchase is cancelled. The clock moves for the whole
  // sandbox, so the steps below happen at the later time.
  await sandbox.ask('POST /_sandbox/clock', { advance: '4d' });
  expect(await newest(unpaid)).toBe('Cancelamos tu compra por falta de pago');

  const [supplier, reseller] = [await sandbox.signIn('supplier-waiting'), await sandbox.signIn('reseller')];
  const match = await sandbox.ask<{ id: number }>('POST /_sandbox/accounts/reseller/matches', {
    with: 'supplier-waiting',
  });
  // The match reaches both sides with different texts: the reseller has to approve first, and only
  // then is the supplier asked to sign.
  expect(await newest(supplier)).toBe('Te conectamos con un revendedor');
  expect(await newest(reseller)).toBe('Tenés un vendedor para aprobar');
  await reseller.ask(`POST /approves/${match.body.id}/relations`, {});
  expect(await newest(supplier)).toBe('Tu revendedor te aceptó: firmá el acuerdo');

  const withdrawing = await sandbox.signIn('seller-withdrawing');
  // The account comes from the seeds with a withdrawal under way, so the bank's refusal can be
  // sent at once.
  await sandbox.ask('POST /_sandbox/accounts/seller-withdrawing/withdrawals', { status: 'REJECTED' });
  expect(await newest(withdrawing)).toBe('El banco rechazó tu retiro');
});
