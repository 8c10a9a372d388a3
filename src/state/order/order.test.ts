/*
 * Checks the order state from the outside: a test prepares answers in the sandbox, dispatches a
 * creator on a store and reads what the slice has kept. The sandbox is shared by all tests here,
 * while stores are made anew inside them. Two tests work differently: the one for reviews calls
 * the reducer directly, and the one for refunds calls `refundOf` as a plain function. An answer
 * has to be in place before the dispatch that needs it.
 */
import type { OrderRecord } from '~/base/records/order';
import { HELD, withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import { getOrderById, sendReview } from './creators';
import { cancelChange, requestChange } from './exchangeCreators';
import { requestChangeDenied } from './exchangeFamilies';
import { getBuyerOrders, getSellerOrders } from './listCreators';
import { refundOf } from './refund';
import { orderSlice } from './slice';
import { initialOrder } from './state';

const sandbox = withSandbox();

/**
 * `more` is spread last, so a test can override any default. The cast is needed because the record
 * has just the fields that these tests use.
 */
const order = (id: number, more: Partial<OrderRecord> = {}) =>
  ({
    id,
    status: 'STATUS_RECEIVED',
    buyer: { id: 1 },
    sellers: [],
    products: [],
    shippings: [],
    ...more,
  }) as unknown as OrderRecord;

/**
 * The addresses of the lists contain the id of the signed-in user, so tests that load lists start
 * here. `state` is a function because a value read once would not show later changes.
 */
async function member() {
  const store = configureStore();
  await signIn(store, sandbox);
  return { ...store, state: () => store.getState().order };
}

test('if an order cannot be loaded, the last one stays in the store and an error dialog opens', async () => {
  const { dispatch, getState } = configureStore();
  await sandbox.answer('/orders/12345678', { body: order(12345678) });
  await dispatch(getOrderById(12345678));
  expect(getState()).toMatchObject({
    order: { currentOrder: { id: 12345678 } },
    auth: { withError: false },
  });
  // There is no answer for this id, so the load fails. The slice replaces `currentOrder` on
  // success, which is why the first order is still there.
  await dispatch(getOrderById(87654321));
  expect(getState()).toMatchObject({
    order: { currentOrder: { id: 12345678 } },
    auth: { withError: true },
  });
});

test('only the last requested order counts, even if the response for an earlier one arrives after it', async () => {
  const { dispatch, getState } = configureStore();
  // The delay makes the response for order 1 arrive after the one for order 2. The `done` case in
  // the slice stores any order it is given, so without a guard before it the test would end with
  // 1.
  await sandbox.answer('/orders/1', { body: order(1), delay: 60 });
  await sandbox.answer('/orders/2', { body: order(2) });
  await Promise.all([dispatch(getOrderById(1)), dispatch(getOrderById(2))]);
  expect(getState().order.currentOrder.id).toBe(2);
});

test('a tab has all its loaded pages, and drops a late page after it was loaded from the start', async () => {
  const { dispatch, state } = await member();
  const ids = () => state().buyingFinishedOrders.map(({ id }) => id);
  const load = (offset: number) => dispatch(getBuyerOrders('buyingFinishedOrders', 'search=', offset, 20));
  await sandbox.answer('*/buyer?search=&offset=0*', { body: [order(1), order(2)] });
  const next = { body: [order(2), order(3)] };
  // The first answer for this page comes at once and the second is held back until `sendLate`.
  // Order 2 is on both pages, but the list must have it once: [1, 2] and [2, 3] give [1, 2, 3].
  await sandbox.answerOnce('*/buyer?search=&offset=20*', next);
  await sandbox.answerOnce('*/buyer?search=&offset=20*', { ...next, delay: HELD });
  await load(0);
  await load(20);
  expect(ids()).toEqual([1, 2, 3]);
  // Not awaited, because its response is held. The reload from offset 0 finishes first, so the
  // late page belongs to a list that has been replaced. If it were still added, order 3 would come
  // back.
  const late = load(20);
  await load(0);
  await sandbox.sendLate();
  await late;
  expect(ids()).toEqual([1, 2]);
});

test('loading an order updates its row, and removes the row if the new status belongs to another tab', async () => {
  const { dispatch, state } = await member();
  await sandbox.answer('*/seller?*', { body: [order(1), order(2, { status: 'STATUS_ACCREDITED' })] });
  // The slice keeps this search and compares new statuses with it. It names
  // STATUS_CHANGE_REQUESTED, so order 1 stays with its new data. It doesn't name STATUS_SENDING,
  // so order 2 is removed.
  const search = 'search=&status[]=STATUS_RECEIVED&status[]=STATUS_CHANGE_REQUESTED';
  await dispatch(getSellerOrders('finishedOrders', search, 0, 20));
  const [asked, sent] = [{ status: 'STATUS_CHANGE_REQUESTED' }, { status: 'STATUS_SENDING' }] as const;
  await sandbox.answer('/orders/1', { body: order(1, asked) });
  await sandbox.answer('/orders/2', { body: order(2, sent) });
  await dispatch(getOrderById(1));
  await dispatch(getOrderById(2));
  expect(state().finishedOrders).toEqual([order(1, asked)]);
});

test('a review is stored in its order, even if the user has opened another order', () => {
  const listed = { ...initialOrder, currentOrder: order(1), buyingFinishedOrders: [order(1), order(2)] };
  const review = { id: 9, stars: 5 } as never;
  expect(orderSlice(listed, sendReview.done({ payload: review, orderId: 2 }))).toMatchObject({
    currentOrder: order(1),
    buyingFinishedOrders: [order(1), { id: 2, review }],
  });
});

describe('an exchange', () => {
  // A 422 ends in an action of its own, while a 400 ends in the usual error with the message of
  // the server. The dispatch resolves with that action in both cases, so nothing has to be caught.
  test.each([
    [422, {}, { type: requestChangeDenied.type }],
    [400, { message: 'Faltan fotos' }, requestChange.errored({ error: { message: 'Faltan fotos' } })],
  ])('that the server refuses with %d', async (status, body, outcome) => {
    const { dispatch } = await member();
    await sandbox.answer('*/refunds', { status, body });
    expect(await dispatch(requestChange(5, [{ id: 1, motive: 'SIZE' }]))).toMatchObject(outcome);
  });

  test('that is cancelled updates the order in the store, even if the response is empty', async () => {
    const { dispatch, state } = await member();
    const purchase_order_group = { id: 3 } as OrderRecord['purchase_order_group'];
    await sandbox.answerOnce('/orders/5', { body: order(5, { purchase_order_group }) });
    await dispatch(getOrderById(5));
    // This response lacks the purchase to which the order belongs. The slice has to carry it over
    // from the order it already holds.
    await sandbox.answerOnce('/orders/5/change', { body: order(5, { status: 'STATUS_RECEIVED' }) });
    await dispatch(cancelChange(5));
    expect(state().currentOrder).toEqual(order(5, { status: 'STATUS_RECEIVED', purchase_order_group }));

    // A 204 has no body to take the order from. The order that can be loaded instead has no
    // purchase either, so the check below fails if it replaces the stored one as it is.
    await sandbox.answer('/orders/5/change', { status: 204 });
    await sandbox.answer('/orders/5', { body: order(5, { status: 'STATUS_CHANGE_REQUESTED' }) });
    await dispatch(cancelChange(5));
    expect(state().currentOrder).toMatchObject({ id: 5, purchase_order_group });
  });
});

test('the refund of an order is found among older movements, which are read back to the day of its end', async () => {
  await member();
  const movement = (id: number, value: number, day: number) => ({
    type: 'Refund',
    value,
    purchase_order: { id },
    datetime: `2026-12-${day}T12:00:00-03:00`,
  });
  // The offset grows by the number of movements received: 0, then 1. Order 8 is found on the
  // second page. For order 10 the search stops there with 0, because the last movement, of day 20,
  // is more than a day older than the end of the order on day 28.
  const pages = [[movement(7, 100, 30)], [movement(8, 200, 28), movement(9, 300, 20)]];
  await sandbox.answer('*/financial/records?offset=0*', { body: pages[0] });
  await sandbox.answer('*/financial/records?offset=1*', { body: pages[1] });
  const refund = (id: number) => refundOf({ id, date_finalized: '2026-12-28T12:00:00-03:00' });
  expect([await refund(8), await refund(10)]).toEqual([200, 0]);
  await sandbox.answerAsUsual();
  // A failed load must give undefined and not 0, which would claim that there was no refund.
  await sandbox.answer('*/financial/records*', { status: 500 });
  expect(await refund(8)).toBeUndefined();
});
