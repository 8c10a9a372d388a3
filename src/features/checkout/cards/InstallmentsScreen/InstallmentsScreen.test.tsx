/*
 * Runs the instalments page inside the app against a sandbox server, and checks what it offers,
 * what it sends, and what becomes of the purchase, the product and the buyer's money. Each test
 * goes through `choose`, which leaves the buyer on the page with a purchase partly paid by account
 * money; most then call `pay`, which takes three instalments and confirms. To test failures, a
 * rule replaces one of the sandbox's answers before the step that needs it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { closeSignInAgain } from '~/navigation/closing';
import { openNew } from '~/navigation/navigation';
import { setPaymentAmount } from '~/state/checkout/paymentCreators';
import { arrivesAt, dispatch, goBack, press, withScreen } from '~/testing/app';
import { cardAnswer } from '~/testing/card';
import { makeOrder, newestPurchase, outcomeOf, productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: async () => undefined }));

const { enter, open, sandbox, store, sent } = withScreen('InstallmentsScreen');

/** Opens the instalments for a card with this number. Account money pays a part of the purchase. */
async function choose(number = '4500120000001111') {
  await enter('buyer');
  const [product] = await productsOf(sandbox, 'seller', 1);
  const id = await makeOrder(store, [product!]);
  // Read before anything is paid, because `outcome` finds what was spent by subtracting the later
  // money from this.
  const { money: before } = await outcomeOf(id, product!.id);
  await dispatch(setPaymentAmount(id, { credit: 100 }));
  await open({ groupId: id, data: await cardAnswer(sandbox, number), userData: {} });
  // If the money fell by exactly this credit, `outcome` says 'credit'. Any other difference is
  // given as a number, so a wrong charge can be read in the failed comparison.
  const { credit } = store.getState().checkout.purchases[id]!.paymentMethods!.balance;
  const outcome = async () => {
    const { money, ...rest } = await outcomeOf(id, product!.id);
    return { ...rest, spent: before - money === credit ? 'credit' : before - money };
  };
  return { id, outcome };
}

const paid = { purchase: 'STATUS_ACCREDITED', product: 'STATUS_FINISHED', spent: 'credit' };
/**
 * While the card's part is pending, the account money is already taken and the product is
 * reserved.
 */
const waiting = {
  purchase: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
  product: 'STATUS_RESERVED',
  spent: 'credit',
};
/**
 * This end and the two below cost the buyer nothing and leave the product live. They differ only
 * in the status of the purchase.
 */
const refused = { purchase: 'STATUS_CANCELLED_BY_PAYMENT', product: 'STATUS_LIVE', spent: 0 };
const made = { purchase: 'STATUS_CREATED', product: 'STATUS_LIVE', spent: 0 };
const gone = { purchase: 'STATUS_CANCELLED_BY_UNCONFIRMED', product: 'STATUS_LIVE', spent: 0 };

/**
 * `findByRole` waits for the plans to load. The `^3` keeps the pattern from matching 13
 * instalments. A plan has to be chosen first, because the button is disabled without one.
 */
const pay = async () => {
  fireEvent.press(await screen.findByRole('radio', { name: /^3\s+cuotas/ }));
  await press('Confirmar');
};

test('a new card is saved, and pays in the chosen instalments', async () => {
  const { id, outcome } = await choose();
  await screen.findByText(/^1 cuota de/);
  // A plan has the label only with several instalments and rate 0, and one of the sandbox's plans
  // is like that.
  expect(screen.getAllByText('Sin interés!')).toHaveLength(1);
  expect(screen.getByText('•••• •••• •••• 1111')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeDisabled();
  const { buying_total: total } = newestPurchase(store);
  // The plans are requested for the card's part alone: the total without the 100 of account money.
  expect(await sent('/installments')).toMatchObject([{ value: total - 100 }]);
  await pay();
  await arrivesAt('CreditCardReviewScreen');
  expect(await screen.findByText(`Orden Nro: ${id}`)).toBeVisible();
  const how = {
    paymentInType: 'Mercadopago',
    mercadoPagoMethod: 'andina',
    cardBin: '450012',
    deviceId: 'phone',
  };
  // The buyer chose 3 instalments, but 13 is sent: `plansOf` shows the gateway's code 13 as 3, and
  // `useCardPayment` sends the code back. `cardBin` is the first six digits of 4500120000001111.
  expect(await sent('/confirms')).toMatchObject([
    { ...how, installments: 13, useCredit: true, useRefunds: false },
  ]);
  // Once, though the page has rendered several times: the effect that saves the card depends on
  // the token's id.
  expect(await sent('/financials/cards')).toHaveLength(1);
  expect(await outcome()).toEqual(paid);
});

test('instalments to which the buyer comes back are for what she has to pay then', async () => {
  const { id } = await choose();
  fireEvent.press(await screen.findByRole('radio', { name: /^3\s+cuotas/ }));
  // A dialog about a failed payment has led her to the ways to pay, where she takes back her account money.
  await act(async () => openNew('CheckoutPaymentMethod', { groupId: id }));
  // Makes sure that the other page has loaded before the test goes back.
  await screen.findByText('TOTAL:');
  await goBack();
  await screen.findByText(/^1 cuota de/);
  // The newly loaded plans are other objects, so the earlier choice is no longer among them and
  // the buyer has to choose again.
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeDisabled();
  const { buying_total: total } = newestPurchase(store);
  // The first request is for the total less 100, the second for the whole total, as no account
  // money is used any more.
  expect(await sent('/installments')).toMatchObject([{ value: total - 100 }, { value: total }]);
});

// The sandbox decides by the card's last digits: 3333 is refused, and 4444 stays pending.
test.each([
  ['3333', 'Ups! Hubo un problema con el pago', 'Tu compra', refused],
  ['4444', 'Estamos procesando tu pago', 'Procesando tu pago', waiting],
])('a card that ends in %s: %s', async (digits, text, title, becomes) => {
  const { outcome } = await choose(`450012000000${digits}`);
  await pay();
  expect(await screen.findByText(text)).toBeVisible();
  expect(screen.getByText(title)).toBeVisible();
  expect(await outcome()).toEqual(becomes);
});

// Several bad responses appear twice. Without `after` the payment wasn't made and the purchase
// stays as it was; with `after` it was made and only the response is lost, so the buyer has to end
// on the page of a paid purchase. In this table, 400 is the one response that cancels the
// purchase.
test.each([
  [{ status: 'cut' }, made],
  [{ status: 500 }, made],
  [{ status: 503 }, made],
  [{ status: 200, body: 'x' }, made],
  [{ status: 400 }, gone],
  [{ status: 'cut', after: true }, paid],
  [{ status: 500, after: true }, paid],
  [{ status: 200, body: 'x', after: true }, paid],
])('if the response to the payment is %j, the buyer sees the true result', async (rule, becomes) => {
  const { outcome } = await choose();
  await sandbox.answer('/orders/*/groups/confirms', rule);
  await pay();
  if (becomes === paid) await arrivesAt('CreditCardReviewScreen');
  else if (becomes === gone) {
    await screen.findByText('Hubo un error confirmando la compra, vuelve a intentarlo.');
    await press('OK');
    await arrivesAt('ShippingSummary');
  } else {
    await arrivesAt('PurchaseGroupDetail');
    await screen.findByText('TU PAGO TODAVÍA NO LLEGÓ');
  }
  // Polls, so the test doesn't depend on the page and the purchase being ready at the same moment.
  await waitFor(async () => expect(await outcome()).toEqual(becomes));
});

test('while the payment runs the user can’t go back, and if her session has ended nothing is paid until she taps again', async () => {
  const { outcome } = await choose();
  // The 401 is held back until `sendLate`, which gives the test time to look at the page while the
  // payment runs.
  await sandbox.answer('/orders/*/groups/confirms', { status: 401, delay: HELD });
  await pay();
  expect(screen.getByText('Procesando tu pago')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Volver' })).toBeNull();
  await sandbox.sendLate();
  await arrivesAt('LoginOrRegister');
  await sandbox.answerAsUsual();
  await enter('buyer');
  await act(async () => void closeSignInAgain());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirmar' })).toBeEnabled());
  expect(await outcome()).toEqual(made);
  // Still the one request from before: signing in again doesn't repeat the payment by itself.
  expect(await sent('/confirms')).toHaveLength(1);
});

test('a card isn’t charged with more than the buyer has read, if she has spent her account money elsewhere', async () => {
  await choose();
  // Set after `choose`, so the amount on the page counts on 100 of account money while the next
  // answer about the balance says 1.
  await sandbox.answer('*/financial/options', { body: { balance: { credit: 1, refunds: 0 }, options: {} } });
  await pay();
  await screen.findByText('Cambió tu crédito en cuenta. Fijate cuánto te queda por pagar.');
  await press('OK');
  await arrivesAt('CheckoutPaymentMethod');
  // The change is noticed before the payment is requested, so nothing has to be undone.
  expect(await sent('/confirms')).toEqual([]);
});

const noPlans = /^Parece que hubo un error al consultar las cuotas disponibles/;
// A 200 without usable plans gets the same text as a lost connection. A 204 is a success with
// another status than 200, for which `usePlans` has its own message, and a 503 gets the text about
// the servers.
test.each([
  [{ status: 'cut' }, noPlans],
  [{ status: 500 }, noPlans],
  [{ status: 200, body: [] }, noPlans],
  [{ status: 200, body: [{ payer_costs: 1 }] }, noPlans],
  [{ status: 503 }, 'Ups! Parece que hay un problema en nuestros servidores'],
  [{ status: 204 }, 'Hubo un error validando los datos de tu tarjeta'],
])('if the instalments fail to load (%j), the buyer can choose another way to pay', async (rule, text) => {
  // This rule has to come before `choose`, because opening the page already requests the plans.
  await sandbox.answer('*/installments', rule);
  await choose();
  expect(await screen.findByText(text)).toBeVisible();
  await press('OK');
  await arrivesAt('CheckoutPaymentMethod');
});
