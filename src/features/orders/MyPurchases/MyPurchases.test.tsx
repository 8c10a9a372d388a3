/*
 * Drives the purchases page through the whole app with a sandbox server: its tabs, paging, search,
 * failed loads and the way back from a payment. Tests enter with a named account, open the page
 * and then act by visible texts and roles. Several of them change the server's data or make a
 * response fail halfway, so the order of these steps is part of what is tested. Where the screen
 * can't show enough, they read the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { paymentState } from '~/base/purchase/paymentState';
import { purchaseTabs, saleTabs, tabOf } from '~/base/orders/tabs';
import { createLinkRouter } from '~/links/router';
import { currentRoute, openNew } from '~/navigation/navigation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { confirmOrder, setOrder } from '~/state/checkout/paymentCreators';
import {
  arrivesAt,
  dispatch,
  goBack,
  goTo,
  press,
  pressNewest,
  pressOn,
  scrollToEnd,
  withScreen,
} from '~/testing/app';
import { bought, unpaidPurchase } from '~/testing/orders';

const { sandbox, store, enter, open } = withScreen('MyPurchases');

/**
 * "Orden" names a whole purchase and "Pedido" a single order. The digit keeps out other buttons
 * that begin with the same word.
 */
const rows = () => screen.getAllByRole('button', { name: /^(Orden|Pedido) \d/ });
const choose = (tab: RegExp) => press(tab, 'radio');
/**
 * Typing and leaving the box are separate `act` calls, so the typed text has been rendered when
 * the blur is handled.
 */
const search = async (text: string) => {
  const box = screen.getByPlaceholderText('Buscar pedido');
  await act(async () => void fireEvent.changeText(box, text));
  await act(async () => void fireEvent(box, 'blur'));
};

test('the unpaid tab lists whole purchases first, then single orders, page by page', async () => {
  await enter('unpaid');
  await open();
  await screen.findAllByText('Pendiente - Comprobante en revisión');
  // Counts what the store holds, since a list needn't have rendered all its rows.
  const held = () => {
    const { buyingPendingOrderGroups: groups, buyingPendingOrders: orders } = store.getState().order;
    return [groups.length, orders.length];
  };
  await waitFor(() => expect(screen.queryByLabelText('Cargando más')).toBeNull());
  expect(held()).toEqual([20, 3]);
  await scrollToEnd(rows()[0]!);
  // Scrolling loads five more purchases, from 20 to 25, while the three single orders stay as they
  // are.
  await waitFor(() => expect(held()).toEqual([25, 3]));

  await pressOn(rows()[0]!);
  await arrivesAt('PurchaseGroupDetail');
});

test('every order is in one of the tabs; a seller does not see those that were never paid or were called off', async () => {
  const statuses = async (key: string, side: 'BUYING' | 'SELLING') => {
    await enter(key);
    await dispatch(callStatsPrivate());
    return store.getState().auth.statsPrivate![`COUNTERS_GROUP_${side}`]!.map(({ status }) => status);
  };
  const bought = await statuses('purchases', 'BUYING');
  expect(bought.filter((status) => !tabOf(purchaseTabs, status))).toEqual([]);
  const sold = await statuses('sales', 'SELLING');
  // The comparison includes the order, so these have to be listed as the counters bring them.
  expect(sold.filter((status) => !tabOf(saleTabs, status))).toEqual([
    'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
    'STATUS_CANCELLED_BY_PAYMENT',
    'STATUS_CANCELLED_BY_BUYER',
  ]);
});

test('a search stays when the tab changes; without a match the list is shown as empty', async () => {
  await enter('purchases');
  await open();
  await choose(/En proceso/);
  await screen.findByText('Ya recibiste tu pedido y sigue en proceso?');
  const { id } = await bought('STATUS_SENDING');
  await search(String(id));
  await waitFor(() => expect(rows()).toHaveLength(1));
  await pressOn(screen.getByText(`Pedido ${id}`));
  await arrivesAt('PurchaseDetail');
  expect(currentRoute()?.params).toMatchObject({ orderId: id });
  await goBack();
  await choose(/Finalizadas/);
  // The order searched for is still being sent, so the kept search finds nothing among the
  // finished ones. Clearing it below brings the rows back.
  await screen.findByLabelText('Por acá no hay nada todavía');
  await search('');
  await waitFor(() => expect(rows().length).toBeGreaterThan(5));
});

test('whoever keeps an unpaid purchase finds the list as she left it, whoever cancels it sees it there', async () => {
  await enter('unpaid');
  await open({ tab: 'pending' });
  const { id, purchase_orders: orders } = await unpaidPurchase((one) => paymentState(one) === 'awaited');
  await search(String(id));
  await waitFor(() => expect(rows()).toHaveLength(1));
  // The round that keeps the purchase has to come first, as the other one cancels it. One answer
  // leads back to the pending tab, two lead to the cancelled one.
  for (const [answers, tab] of [
    [['Cancelar'], /^Pendientes/],
    [['SI, CONTINUAR', 'OK, ACEPTAR'], /^Canceladas/],
  ] as const) {
    await pressOn(screen.getByText(`Orden ${id}`));
    await arrivesAt('PurchaseGroupDetail');
    await pressNewest('Cancelar');
    await pressNewest('NO, CANCELAR');
    for (const name of answers) await pressNewest(name);
    await arrivesAt('MyPurchases');
    expect(screen.getByRole('radio', { name: tab })).toBeChecked();
    const isKept = screen.queryByDisplayValue(String(id)) !== null;
    // A single answer marks the round that kept the purchase. Only then must its number still be
    // in the search box.
    expect(isKept).toBe(answers.length === 1);
  }
  await screen.findByText(`Pedido ${orders[0]!.id}`);
});

test('a list that failed to load isn’t shown as empty', async () => {
  await enter('purchases');
  await sandbox.answer('*/buyer?*', { status: 500, times: 2 });
  await open();
  await screen.findByRole('button', { name: 'Reintentar' });
  // A failed load and an empty list must look different: the empty text may appear only after the
  // retry has succeeded.
  expect(screen.queryByLabelText('Por acá no hay nada todavía')).toBeNull();
  await press('OK');
  await press('Reintentar');
  await screen.findByLabelText('Por acá no hay nada todavía');
});

test('a list that couldn’t be reloaded says so, because its purchases may have been paid since', async () => {
  await enter('unpaid');
  await open();
  await waitFor(() => expect(rows().length).toBeGreaterThan(5));
  const { id } = await unpaidPurchase();
  screen.getByText(`Orden ${id}`);
  // Going to another page and back makes the list load again, and that second load is the one that
  // fails.
  act(() => openNew('Home'));
  await arrivesAt('Home');
  await sandbox.answerOnce('*/groups/buyer?*', { status: 500 });
  await goBack();
  await screen.findByText(/^No pudimos actualizar esta lista/);
  // The payment is accepted on the server while the screen still shows the old list. The retry
  // must therefore remove the row as well as the warning.
  await sandbox.control('POST', `/orders/${id}/payments`, { accept: true });
  await press('OK');
  await press('Reintentar');
  await waitFor(() => expect(screen.queryByText(`Orden ${id}`)).toBeNull());
  await waitFor(() => expect(screen.queryByText(/^No pudimos actualizar/)).toBeNull());
});

test.each([
  ['a payment', false],
  ['a second payment of the same purchase', true],
])('a user who looks at her purchases in the middle of %s can go back to it', async (_, isSecond) => {
  await enter('unpaid');
  await open();
  await waitFor(() => expect(rows().length).toBeGreaterThan(5));
  const order = await unpaidPurchase();
  // For the second payment, the store first gets a confirmation of the same purchase. That earlier
  // result must not make the new payment count as over.
  if (isSecond) act(() => void store.dispatch(confirmOrder.done({ payload: order })));
  await dispatch(setOrder(order));
  // The purchases page reads this `groupId` from the route below it to find out whether the
  // payment is still going on.
  act(() => openNew('CheckoutPaymentMethod', { groupId: order.id }));
  await arrivesAt('CheckoutPaymentMethod');
  await act(async () => createLinkRouter(store).navigate('/mis-compras'));
  await arrivesAt('MyPurchases');
  // Pages underneath can stay mounted with their own back buttons; the last one belongs to the
  // page on top.
  await pressOn(screen.getAllByRole('button', { name: 'Volver' }).at(-1)!);
  await arrivesAt('CheckoutPaymentMethod');
});

test('each payment and each link opens its tab, also if the same purchase is paid anew', async () => {
  await enter('purchases');
  await open({ tab: 'pending' });
  const isOpen = (tab: RegExp) => expect(screen.getByRole('radio', { name: tab })).toBeChecked();
  isOpen(/^Pendientes/);
  // The second round passes the same parameters after the user has changed the tab by hand. The
  // page must still switch, although the parameters are equal to the previous ones.
  for (let times = 0; times < 2; times += 1) {
    await goTo('MyPurchases', { tab: 'inProcess' });
    isOpen(/^En proceso/);
    await choose(/^Pendientes/);
  }
  for (const [link, tab] of [
    ['procesando', /^En proceso/],
    ['finalizadas', /^Finalizadas/],
  ] as const) {
    await act(async () => createLinkRouter(store).navigate(`/mis-compras/${link}`));
    isOpen(tab);
  }
});

test('after a payment, going back leads to the home page and not into the payment', async () => {
  await enter('purchases');
  await open();
  act(() => openNew('CashMethod', { groupId: 1 }));
  await arrivesAt('CashMethod');
  // `prevPage` says that the payment is over, which is enough for the back button to lead home
  // instead of to the page below.
  act(() => openNew('MyPurchases', { prevPage: 'purchaseConfirmation' }));
  await arrivesAt('MyPurchases');
  await pressOn(screen.getAllByRole('button', { name: 'Volver' }).at(-1)!);
  await arrivesAt('Home');
});
