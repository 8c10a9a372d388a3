/*
 * Runs the cash screen inside the app against a sandbox server, from the choice of a network to
 * the last page. The tests make a purchase through the store, open the screen with its `groupId`,
 * and then act as the buyer does, by pressing what is written on the screen. They check which
 * networks are offered, what is sent to confirm, what the last page shows, and where a failed load
 * leads.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import { setPaymentAmount } from '~/state/checkout/paymentCreators';
import { getOrderGroup } from '~/state/order/creators';
import { arrivesAt, dispatch, press, withScreen } from '~/testing/app';
import { makeOrder, productsOf } from '~/testing/purchase';

const { enter, open, sandbox, store, sent } = withScreen('CheckoutPaymentMethodCash');

/**
 * The buyer has to enter before the order is made, since the purchase is made in her name.
 */
async function begin() {
  await enter('buyer');
  return makeOrder(store, await productsOf(sandbox, 'seller', 1));
}
/**
 * Reads the names from the radio buttons in the order of the screen. It throws if there are none,
 * so call it only after the networks have loaded.
 */
const networks = () => screen.getAllByRole('radio').map((row) => row.props.accessibilityLabel as string);

test('a purchase is paid in cash, and a part of it with account money', async () => {
  await enter('buyer');
  // These rules strike out one network by its type and one by its id, so both ways of denying are
  // covered.
  const [type_to_deny, ids_to_deny] = [['atm'], ['two']];
  await sandbox.answer('*/financial/options', {
    body: { balance: { credit: 900, refunds: 0 }, options: { Mercadopago: { type_to_deny, ids_to_deny } } },
  });
  const method = (id: string, name: string, payment_type_id: string) => ({ id, name, payment_type_id });
  // Only "Uno" may remain of these four: "Dos" is denied by its id, "Tres" by its type `atm`, and
  // "Cuatro" is a `credit_card`, which isn't a cash kind.
  await sandbox.answer('*/payment/methods', {
    body: [
      method('pagofacil', 'Uno', 'ticket'),
      method('two', 'Dos', 'ticket'),
      method('redlink', 'Tres', 'atm'),
      method('andina', 'Cuatro', 'credit_card'),
    ],
  });
  const groupId = await makeOrder(store, await productsOf(sandbox, 'seller', 1));
  // The 150 of credit is why `useCredit` is expected to be true below. No refunds are set, so
  // `useRefunds` stays false.
  await dispatch(setPaymentAmount(groupId, { credit: 150 }));
  await open({ groupId });
  await screen.findByText('Uno');
  expect(networks()).toEqual(['Uno']);
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio'));
  await press('Confirmar');
  await arrivesAt('CashMethod');
  const way = { paymentInType: 'Mercadopago', mercadoPagoMethod: 'pagofacil' };
  // The list has one element, so a confirmation that is sent twice fails the test as well.
  expect(await sent('/confirms')).toEqual([{ ...way, useCredit: true, useRefunds: false }]);
  const { ref_id } = store.getState().checkout.orderConfirmation!.financial_record_in!;
  screen.getByText(`Nro de referencia de pago: ${ref_id}`);
});

// Each row has the name in the list, the name on the last page, and the one help button expected
// there. The second may differ from the first, as with "KIOSCO".
test.each([
  ['Rapipago', 'Rapipago', 'Ver sucursales'],
  ['Pago Fácil', 'Pago Fácil', 'CÓMO PAGAR?'],
  ['Kiosco Cerca', 'KIOSCO', 'CÓMO PAGAR?'],
])('the last page has what the buyer needs to pay at %s', async (name, written, help) => {
  await open({ groupId: await begin() });
  await screen.findByText(name);
  await press(name, 'radio');
  await press('Confirmar');
  await arrivesAt('CashMethod');
  const {
    id,
    buying_total: total,
    financial_record_in: payment,
  } = store.getState().checkout.orderConfirmation!;

  // The page is still open when the buyer begins another purchase.
  const [, other] = await productsOf(sandbox, 'seller', 2);
  // The expectations after this use the values taken from the first confirmation, so they fail if
  // the page switches to the newer purchase.
  await act(() => makeOrder(store, [other!]));
  screen.getByText(`Monto: $${formatCurrency(total)}`);
  screen.getByText(/^Tenés hasta el .* para pagar$/);
  screen.getByText(`Estos son los datos para realizar tu pago con ${written}:`);
  screen.getByText(`Nro de referencia de pago: ${payment!.ref_id}`);
  screen.getByText(`Nro de Orden: ${id}`);
  const buttons = ['Ver sucursales', 'CÓMO PAGAR?'].filter((one) =>
    screen.queryByRole('button', { name: one }),
  );
  // Comparing the whole list also proves that the other help button is absent.
  expect(buttons).toEqual([help]);

  // She pays, and comes back to the page.
  await sandbox.control('POST', `/orders/${id}/payments`, { accept: true });
  // Reads the purchase again after the payment, so the button has to choose the tab by the new
  // state of the order.
  await dispatch(getOrderGroup(id));
  await press('Ir a mis compras');
  expect(await screen.findByRole('radio', { name: /^En proceso/ })).toBeChecked();
});

const unknown = /^No pudimos cargar los lugares para pagar en efectivo/;
// A cut connection and a body that isn't JSON carry no message, so the general text is expected.
// The row with status 201 fails because the hook accepts only 200, and its text is found under
// `token`.
test.each([
  [{ status: 'cut' }, unknown],
  [{ status: 503 }, /problema en nuestros servidores/],
  [{ status: 500, body: { message: 'Sin sistema' } }, 'Sin sistema'],
  [{ status: 201, body: { token: { message: 'Sin permiso' } } }, 'Sin permiso'],
  [{ body: '<html>' }, unknown],
])('if the networks fail to load (%j), the user goes back to the ways to pay', async (rule, text) => {
  const groupId = await begin();
  // The rule has to be in place before the screen opens, because the screen asks for the networks
  // as it opens.
  await sandbox.answer('*/payment/methods', rule);
  await open({ groupId });
  await screen.findByText(text);
  await press('OK');
  await arrivesAt('CheckoutPaymentMethod');
});
