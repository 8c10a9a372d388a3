/*
 * Pays purchases by transfer, cash, card, account money and gateway against a sandbox server that
 * fails in chosen ways, and checks what the buyer reads, where she ends up and what the server has
 * recorded. The tests share one page, its store and its sandbox. They make a purchase with
 * `order`, spoil calls before the tap on a way to pay, and release held answers with `sendLate`
 * once she has moved on. `outcome` tells what became of the purchase, to be compared with states
 * such as `made`, `waiting` and `paid`. The list of sent confirmations shows whether anything was
 * paid twice or too early.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { orderConstants } from '~/base/labels/orders';
import { orderQuery } from '~/base/orders/lists';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { createOrderRequest } from '~/base/purchase/requests';
import type { OrderGroupRecord } from '~/base/records/order';
import { closeSignInAgain } from '~/navigation/closing';
import { currentRoute, openNew, openOver } from '~/navigation/navigation';
import { logoutDone } from '~/state/auth/signInFamilies';
import { setDiscounts } from '~/state/checkout/discountCreators';
import { confirmOrder, setOrder } from '~/state/checkout/paymentCreators';
import { checkoutService } from '~/state/checkout/service';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, goTo, withScreen } from '~/testing/app';
import { payElsewhere } from '~/testing/card';
import {
  makeOrder,
  newestChoice,
  newestPurchase,
  ofNewestChoice,
  prepare,
  productsOf,
} from '~/testing/purchase';
import {
  breakCalls,
  calls,
  choose,
  cut,
  deleted,
  foreign,
  lost,
  made,
  orderOne,
  paid,
  payBy,
  payInTheDark,
  slowly,
  waiting,
  type BrokenCall,
  type WayTapped,
} from '~/testing/payments';
import { HELD } from '~/testing/sandbox';

// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: async () => undefined }));

const page = withScreen('ShippingSummary');
const { enter, sandbox, sent, store } = page;

/**
 * Each call makes a new purchase on the shared page. Its `outcome` is a function, because the
 * state has to be asked for after the payment.
 */
const order = (options?: Parameters<typeof orderOne>[1]) => orderOne(page, options);
const { confirm, create, look, remove } = calls;
/**
 * Builds on `lost`, so the server still does what was asked, and only its answer becomes a 502.
 * With `{ ...confirm, status: 400 }` it does nothing. That is why the first ends as `waiting` and
 * the second as `made`.
 */
const failing = (call: BrokenCall): BrokenCall => ({ ...lost(call), status: 502 });

const choice = 'CheckoutPaymentMethod';
const summary = 'ShippingSummary';
const purchases = 'MyPurchases';
// Each row has the way to pay, a name, the broken calls, the buttons she presses, the page where
// she arrives and the state at the server. `cut(confirm)` leaves a purchase that is only made.
// After `lost(confirm)` the server has accepted it, so the app has to find that out by reading the
// purchase.
test.each<[WayTapped, string, BrokenCall[], string[], string, object]>([
  ['transfer', 'never asked for', [cut(confirm)], ['OK'], choice, made],
  ['transfer', 'answer lost', [lost(confirm)], [], 'CheckoutPaymentMethodTransfer', waiting],
  ['transfer', 'server at fault', [failing(confirm)], [], 'CheckoutPaymentMethodTransfer', waiting],
  ['transfer', 'known later', [lost(confirm), cut(look)], [], 'CheckoutPaymentMethodTransfer', waiting],
  ['transfer', 'refused', [{ ...confirm, status: 400 }], ['OK'], choice, made],
  ['cash', 'never asked for', [cut(confirm)], ['OK'], 'CheckoutPaymentMethodCash', made],
  ['cash', 'refused', [{ ...confirm, status: 400 }], ['OK'], summary, deleted],
  ['cash', 'refused, not deleted', [{ ...confirm, status: 400 }, cut(remove)], ['OK'], summary, made],
  ['account', 'never asked for', [cut(confirm)], [], 'PurchaseGroupDetail', made],
  ['account', 'refused by a proxy', [{ ...foreign(confirm), status: 403 }], [], 'PurchaseGroupDetail', made],
  ['account', 'answer lost', [lost(confirm)], [], 'CreditCardReviewScreen', paid],
  ['account', 'known later', [lost(confirm), cut(look)], [], 'CreditCardReviewScreen', paid],
])('%s, %s', async (way, _, broken, pressed, page, expected) => {
  const { cost, outcome } = await order();
  // The first call is the one that spoils the payment itself. The others break what the app does
  // next, such as reading the purchase or deleting it.
  const [answer, ...afterwards] = broken;
  await payInTheDark(sandbox, way, answer!, ...afterwards);
  for (const name of pressed) await choose(name);
  await arrivesAt(page);
  // Whatever she was told while the payment was uncertain has to be gone once it is decided.
  expect(screen.queryByText(/^Puede que tu|problema en nuestros servidores/)).toBeNull();
  // Asked repeatedly, because the server may still be changing when the page opens, for instance
  // while a refused purchase is being deleted. The rows that end as `paid` use account money, so
  // `spent` is the cost there and 0 in the others.
  await waitFor(async () =>
    expect(await outcome()).toEqual({ spent: expected === paid ? cost : 0, ...expected }),
  );
});

test('if the purchase can’t be read, nothing is sent', async () => {
  const { outcome } = await order();
  // `tryToPay` reads the purchase before it sends anything. If that fails it stops with `notSent`,
  // which is why she is told for certain that nothing went out.
  await breakCalls(sandbox, { ...look, status: 'cut' });
  await payBy.transfer();
  await screen.findByText('Tu pago no se envió');
  await choose('OK');
  expect(await sent('/confirms')).toEqual([]);
  // Ends the broken reading before `outcome` looks at the purchase.
  await sandbox.answerAsUsual();
  expect(await outcome()).toMatchObject(made);
});

test('if a transfer seemed to fail and the buyer chooses another way, the last way counts', async () => {
  const { outcome } = await order();
  await breakCalls(sandbox, slowly);
  await payBy.transfer();
  await choose('OK');
  // The transfer is accepted before she pays by cash, so the second confirmation meets a purchase
  // that already has a way to pay, and has to replace it.
  await sandbox.payLate();
  await payBy.cash();
  await arrivesAt('CashMethod');
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
  // The purchase is `waiting` after either way, so only the order of the confirmations shows that
  // cash came last.
  expect(await sent('/confirms')).toMatchObject([
    { paymentInType: 'Bank' },
    { paymentInType: 'Mercadopago' },
  ]);
});

test('a purchase that was paid on another device meanwhile is shown as paid', async () => {
  const { cost, outcome } = await order();
  const { id } = newestPurchase(store);
  // Goes past the store, as another phone would, so the app's own copy still looks unpaid.
  await checkoutService.confirmOrder(id, { useCredit: true, useRefunds: true });
  // She taps the transfer, but `tryToPay` reads the purchase first and takes it as accepted.
  // `nextOf` then goes by what was read and not by the button.
  await payBy.transfer();
  await arrivesAt('CreditCardReviewScreen');
  // The account money was spent on the other device, though she chose a transfer here.
  expect(await outcome()).toEqual({ ...paid, spent: cost });
  await choose('Ir a mis compras');
  // `openMyPurchases` picks the tab by the status last read. The older copy would lead to another
  // tab.
  expect(await screen.findByRole('radio', { name: /^En proceso/ })).toBeChecked();
  await screen.findByText(`Pedido ${store.getState().order.currentOrderGroup.purchase_orders![0]!.id}`);
});

test('if the transfer has already arrived, the purchase is shown as paid', async () => {
  const { outcome } = await order();
  const { id } = newestPurchase(store);
  // Confirmed without account money, so `spent` stays 0 below although the purchase is paid.
  await checkoutService.confirmOrder(id, { paymentInType: 'Bank', useCredit: false, useRefunds: false });
  await sandbox.control('POST', `/orders/${id}/payments`, { accept: true });
  await payBy.transfer();
  await arrivesAt('CreditCardReviewScreen');
  expect(await outcome()).toEqual({ ...paid, spent: 0 });
});

/** The buyer sends the receipt of her transfer from another phone. */
async function sendReceipt(_: typeof sandbox, groupId: number) {
  // The content is in the address itself, so no file is needed. The first parameter is unused: it
  // lets the table below call this function like `payElsewhere`.
  const file = { name: 'pago.pdf', type: 'application/pdf', uri: 'data:application/pdf,%25PDF-1.4' };
  await checkoutService.uploadReceipt(groupId, 'pdf', file, '20-12345678-9');
}

/** Opens the ways to pay of a purchase that the buyer has already ordered. */
async function changeWay(earlier: OrderGroupRecord) {
  // `tryToPay` takes the purchase from `checkout.purchases` without checking that it is there, so
  // it goes into the store before the page opens.
  await dispatch(setOrder(earlier));
  await act(async () => openNew('CheckoutPaymentMethod', { groupId: earlier.id }));
  await screen.findByText('TOTAL:');
}

test.each([
  ['a card is being charged', payElsewhere, 'Estamos procesando tu pago'],
  ['a receipt is being checked', sendReceipt, 'Subiste tu comprobante de pago!'],
])('while %s, another way to pay can’t replace it', async (_, payBefore, text) => {
  const { outcome } = await order();
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  const { orderConfirmation: earlier } = store.getState().checkout;
  await changeWay(earlier!);
  // Happens after the page was opened, so what the app shows is out of date. Only the reading
  // before the payment can stop her.
  await payBefore(sandbox, earlier!.id);
  await payBy.gateway();
  await screen.findByText(text);
  // The first transfer is in the list too, so it can't be compared with an empty one. Only a
  // confirmation for the gateway would be wrong.
  expect(await sent('/confirms')).not.toContainEqual(expect.objectContaining({ paymentInType: 'Pasarela' }));
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
});

test('a cash network that the app doesn’t know leads to the data for the counter', async () => {
  await order();
  const network = { id: 'red_nueva', name: 'Red Nueva', payment_type_id: 'ticket', secure_thumbnail: '' };
  await sandbox.answer('*/payment/methods', { body: [network] });
  const payment = { type: 'Mercadopago', method: network.id, status: 'STATUS_CREATED' };
  // The method in the response equals the one that she chose, `red_nueva`. By this `nextOf` knows
  // that it is cash. Otherwise it would take the unknown network for a card and wait for a
  // decision that doesn't come.
  const body = {
    ...newestPurchase(store),
    status: waiting.purchase,
    financial_record_in: payment,
  };
  await breakCalls(sandbox, { ...confirm, body });
  await choose(/^Pago Fácil, Rapipago/);
  await choose('Red Nueva', 'radio');
  await choose('Confirmar');
  await arrivesAt('CashMethod');
});

describe('if a notification takes the buyer to another page while she pays', () => {
  test.each([
    ['is refused', [{ ...confirm, status: 400, delay: HELD }], 'VOLVER A INTENTAR', choice, made],
    ['has no answer', [{ ...cut(confirm), delay: HELD }], 'VER MI COMPRA', 'PurchaseGroupDetail', made],
  ])('and the payment %s, she reads that there', async (_, broken, button, leadsTo, becomes) => {
    const { id, outcome } = await order();
    await breakCalls(sandbox, ...broken);
    await payBy.transfer();
    // She may leave only when the payment is on its way, or its answer wouldn't find her on the
    // other page.
    await waitFor(async () => expect(await sent('/confirms')).toHaveLength(1));
    await act(async () => openOver('Sales'));
    await sandbox.sendLate();
    await screen.findByText(RegExp(`tu compra ${id}`, 'i'));
    // The message comes to her, and she stays where she is until she presses its button.
    expect(currentRoute()?.name).toBe('Sales');
    await choose(button);
    await arrivesAt(leadsTo);
    expect(await outcome()).toEqual({ ...becomes, spent: 0 });
  });

  test('and the payment is accepted, a word tells her, and her page stays', async () => {
    const { id } = await order();
    // With `after` the server accepts the payment first and then holds its answer back, so the
    // money is already spent while she looks at another page.
    await breakCalls(sandbox, { ...confirm, after: true, delay: HELD });
    await payBy.account();
    await waitFor(async () => expect(await sent('/confirms')).toHaveLength(1));
    await act(async () => openOver('Sales'));
    await sandbox.sendLate();
    // This is the `word` of what `nextOf` returns. Its `open` isn't used here, since that would
    // take her away from her page.
    await screen.findByText(`Pagaste tu compra ${id}.`);
    expect(currentRoute()?.name).toBe('Sales');
  });

  test('and her card is refused, she reads why she can’t confirm the same once more', async () => {
    const { id } = await order();
    await breakCalls(sandbox, { ...confirm, after: true, delay: HELD, times: 1 });
    await payBy.card(sandbox, '3333');
    await waitFor(async () => expect(await sent('/confirms')).toHaveLength(1));
    await act(async () => openOver('Sales'));
    await sandbox.sendLate();
    await screen.findByText(`No se pudo hacer el pago de tu compra ${id}.`);
    await goBack();
    // The purchase is now known to be refused. The second tap reads it again and explains that,
    // instead of sending the same card once more.
    await choose('Confirmar');
    await screen.findByText(/^Tu tarjeta fue rechazada/);
    await choose('OK');
    await arrivesAt('CheckoutDetail');
  });

  test('and she has to wait for an earlier answer, she reads that there, and not that nothing was paid', async () => {
    await order();
    await breakCalls(sandbox, { ...slowly, delay: HELD, times: 1 });
    await payBy.card(sandbox, '1111');
    await waitFor(async () => expect(await sent('/confirms')).toHaveLength(1));
    await act(async () => openOver('Sales'));
    await sandbox.sendLate();
    await screen.findByText('No sabemos si se hizo tu pago');
    await choose('Ahora no');
    await goBack();
    // This time the reading before the payment is held, so she leaves while the app is still
    // finding out whether she may pay.
    await breakCalls(sandbox, { ...look, delay: HELD, times: 1 });
    await choose('Confirmar');
    await act(async () => openOver('Sales'));
    await sandbox.sendLate();
    await screen.findByText('Esperá un momento');
    await choose('VER MI COMPRA');
    await arrivesAt('PurchaseGroupDetail');
    // The one confirmation is that of the first try. The second tap ended before anything was
    // sent.
    expect(await sent('/confirms')).toHaveLength(1);
  });

  test('and she signs out before anything was sent, nobody reads anything', async () => {
    await order();
    // Holds the reading that comes before the payment, so she signs out at a moment when no
    // confirmation exists yet.
    await breakCalls(sandbox, { ...look, delay: HELD });
    await payBy.transfer();
    await act(async () => openOver('Sales'));
    await act(async () => void store.dispatch(logoutDone()));
    // The reading ends after she has signed out. `pay` compares the user from before and after,
    // and returns `dropped`, so there is no message to show to the next user.
    await sandbox.sendLate();
    await enter('newcomer');
    expect(screen.queryByText(/tu compra|tu pago/i)).toBeNull();
    expect(await sent('/confirms')).toEqual([]);
  });
});

describe('if the server refuses the payment', () => {
  // The function gives the text of the row that has to appear: an unpaid purchase is listed under
  // its own id, and a paid one under the id of its first order.
  test.each([
    ['ordered', ({ id }: OrderGroupRecord) => `Orden ${id}`],
    ['paid', ({ purchase_orders: [first] }: OrderGroupRecord) => `Pedido ${first!.id}`],
  ])('because the buyer has %s the product on another phone, it isn’t bought twice', async (what, row) => {
    await order({ isInStock: true });
    // The same choice is ordered again directly through the service. The app doesn't hear of it,
    // as if it had happened on another phone.
    const request = createOrderRequest(store.getState().auth.user!, newestChoice(store));
    const elsewhere = await bodyOf(checkoutService.createOrder(request));
    const how = { paymentInType: 'Bank', useCredit: false, useRefunds: false } as const;
    const bought = await bodyOf(checkoutService.confirmOrder(elsewhere.id, how));
    if (what === 'paid') await sandbox.control('POST', `/orders/${elsewhere.id}/payments`, { accept: true });
    else {
      // She has begun both within the same second.
      const { date_created } = newestPurchase(store);
      // The date is made equal to that of the open purchase, which tests the limit: a purchase
      // from the very same moment still counts as bought meanwhile.
      await breakCalls(sandbox, { path: '*/groups/buyer', body: [{ ...bought, date_created }], times: 1 });
    }
    await payBy.gateway();
    await screen.findByText('Ya hiciste esta compra.');
    await choose('OK');
    await arrivesAt(purchases);
    await screen.findByText(row(elsewhere), { exact: false });
    // One by `order` and one by the other phone. A third would mean that the app had bought it
    // again.
    expect(await sent('/orders/creates')).toHaveLength(2);
  });

  test('because she has bought one of two products elsewhere, it is named, and the cart has the other', async () => {
    await enter('buyer');
    const products = await productsOf(sandbox, 'showroom', 20);
    // More than one piece of each is needed, because the first product is ordered twice: together
    // with the second, and then alone.
    const [first, second] = products.filter(({ stock }) => stock > 1) as [ProductRecord, ProductRecord];
    await act(() => prepare(store, [first, second]));
    await page.open(ofNewestChoice(store));
    await choose('Ir a pagar');
    await screen.findByText('TOTAL:');
    // The open page keeps its purchase of both products. This makes a separate one with the first
    // alone, and `newestPurchase` then means that one.
    await act(() => makeOrder(store, [first]));
    const byTransfer = { paymentInType: 'Bank', useCredit: false, useRefunds: false } as const;
    await dispatch(confirmOrder(newestPurchase(store), byTransfer));
    await payBy.transfer();
    await screen.findByText(`Ya compraste “${first.title}”. Lo demás sigue en tu carrito.`);
    await choose('OK');
    await arrivesAt('CheckoutDetail');
    expect(await sent('/orders/creates')).toHaveLength(2);
  });

  test('because the account money was spent elsewhere, she chooses again how to pay', async () => {
    const { cost } = await order();
    // A credit of 1 no longer covers what she has applied, so `lacksMoney` stops the payment
    // before it is sent.
    await breakCalls(sandbox, {
      path: '*/financial/options',
      body: { balance: { credit: 1, refunds: 0 }, options: { Bank: true } },
    });
    await payBy.account();
    await screen.findByText('Cambió tu crédito en cuenta. Fijate cuánto te queda por pagar.');
    await choose('OK');
    // The full cost is due again: `lacksMoney` has removed the account money from the purchase and
    // doesn't use the small rest by itself.
    await screen.findByText(`$${formatCurrency(cost)},00`);
    // The next failure has another reason, and leads to another page.
    const { id } = newestChoice(store).completeProducts[0]!;
    await sandbox.control('POST', `/products/${id}/purchases`, { paid: true });
    await payBy.transfer();
    await choose('OK');
    await arrivesAt('CheckoutDetail');
  });

  test('because her session has ended, nothing is paid until she has signed in and taps again', async () => {
    await order();
    // Fails once, in the check of the account money. The second tap gets the usual answer, so it
    // can go through.
    await breakCalls(sandbox, { path: '*/financial/options', status: 401, times: 1 });
    await payBy.account();
    await arrivesAt('LoginOrRegister');
    await enter('buyer');
    await act(async () => void closeSignInAgain());
    // While the first try is still running the button is busy. Only when it has ended does an
    // empty list of confirmations prove that signing in doesn't resume the payment.
    await waitFor(() => expect(screen.getByRole('button', { name: 'CONFIRMAR COMPRA' })).not.toBeBusy());
    expect(await sent('/confirms')).toEqual([]);
    await choose('CONFIRMAR COMPRA');
    await arrivesAt('CreditCardReviewScreen');
  });

  test('because the purchase has expired, it is made again once it is known that she hasn’t bought it elsewhere', async () => {
    // An earlier purchase of the same product doesn't count.
    await order({ isInStock: true });
    await payBy.transfer();
    await arrivesAt('CheckoutPaymentMethodTransfer');
    screen.unmount();
    await order({ isInStock: true });
    await sandbox.forgetRequests();
    // Long enough for the server to cancel a purchase that was never confirmed. Only such a one is
    // made again by `makeAgain`.
    await sandbox.control('POST', '/clock', { advance: '2h' });
    const list = { path: '*/groups/buyer?*' };
    const another = { id: 1, date_created: '2999-01-01', purchase_orders: [] };
    // The first reading of her purchases fails, so `makeAgain` can't exclude a second purchase and
    // makes none. The second returns a purchase that is newer than the expired one but has no
    // products, so it doesn't stop her.
    await breakCalls(sandbox, cut(list), { ...list, body: [another] });
    await payBy.transfer();
    await choose('OK');
    expect(await sent('/orders/creates')).toEqual([]);
    await payBy.transfer();
    await arrivesAt('CheckoutPaymentMethodTransfer');
    // Counted since `forgetRequests`, so this is the new purchase alone, made at the second tap.
    expect(await sent('/orders/creates')).toHaveLength(1);
    expect(store.getState().checkout.orderConfirmation?.id).toBe(newestPurchase(store).id);
  });

  test('because the purchase has expired, and now costs more, the buyer sees the new total first', async () => {
    const { cost } = await order();
    const [{ id, selling_price: price }] = newestChoice(store).completeProducts as [ProductRecord];
    // With a cost of 5,000 the purchase made again would come to 6,000. `makeAgain` sees that the
    // totals differ, deletes the new purchase and shows both amounts instead of paying.
    await sandbox.control('POST', `/products/${id}/prices`, { value: price + 1000 });
    await sandbox.control('POST', '/clock', { advance: '2h' });
    await payBy.transfer();
    await screen.findByText(`Ahora es $${formatCurrency(cost + 1000)} (antes $${formatCurrency(cost)}).`);
    await choose('OK');
    await arrivesAt(summary);
    await screen.findAllByText(`$${formatCurrency(cost + 1000)}`);
    expect(await sent('/confirms')).toEqual([]);
  });

  test('because a product was sold, it is named, and then the cart opens', async () => {
    await order();
    const [{ id, title }] = newestChoice(store).completeProducts as [ProductRecord];
    // Somebody else buys the product after she has ordered it, so her purchase exists but can't be
    // paid any more.
    await sandbox.control('POST', `/products/${id}/purchases`, { paid: true });
    await payBy.transfer();
    await screen.findByText(`“${title}” ya no está a la venta.`);
    await choose('OK');
    await arrivesAt('CheckoutDetail');
  });

  test('because the discount can’t be used any more, it is removed, and a dialog says so', async () => {
    await order();
    // The store has a discount of 500, while the server answers below that it is worth 0. This
    // difference tells the app why the payment was refused.
    await dispatch(setDiscounts(newestChoice(store).id, { id: 7, value: '500.00' }));
    await breakCalls(
      sandbox,
      { ...confirm, status: 400 },
      { path: '*/discounts', body: { id: 7, discount: 0 } },
    );
    await payBy.transfer();
    await screen.findByText(/^El descuento ya no se puede usar en esta compra/);
    await choose('OK');
    await arrivesAt(summary);
    expect(newestChoice(store).discounts).toEqual({});
  });

  test.each([
    [
      'has expired',
      () => sandbox.control('POST', '/clock', { advance: '49h' }),
      'Ya pasó el tiempo para pagar',
    ],
    ['was cancelled on another phone', (id: number) => orderService.cancelOrderGroup(id), 'Ya cancelaste'],
  ])(
    'because an earlier purchase %s, a dialog says so, and then her purchases open',
    async (_, end, text) => {
      await order();
      // The transfer is confirmed first. That sets this apart from the expired purchases above:
      // one that ends after it was confirmed is explained to her and not made again.
      await payBy.transfer();
      await arrivesAt('CheckoutPaymentMethodTransfer');
      const { orderConfirmation: earlier } = store.getState().checkout;
      await changeWay(earlier!);
      // Ends the purchase behind the app's back, when the page with the ways to pay is already
      // open.
      await end(earlier!.id);
      await payBy.cash();
      await screen.findByText(`${text} esta compra.`);
      await choose('OK');
      await arrivesAt(purchases);
    },
  );
});

test('opening a page of the checkout again doesn’t delete the finished purchase', async () => {
  const { outcome } = await order();
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  // Returns to the choice from which the finished purchase was made. Opening it must leave that
  // purchase as it is, still waiting for the transfer.
  await goTo('ShippingSummary', ofNewestChoice(store));
  await screen.findByText('Ir a pagar');
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
});

test.each([
  ['never received', cut(create)],
  ['made, but its response lost', lost(create)],
])('a purchase that was %s is made again, and paid once', async (_, broken) => {
  // The failure hits the creation, before there is anything to pay. In the second row the server
  // has a purchase of which the app knows nothing.
  const { outcome } = await order({ broken });
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
  const unpaid = orderQuery('', orderConstants.PURCHASES_PENDING);
  // If the purchase whose response was lost were still open, there would be two unpaid ones here.
  expect(await bodyOf(orderService.getBuyerOrderGroups(unpaid, 0, 20, 'ASC'))).toHaveLength(1);
});
