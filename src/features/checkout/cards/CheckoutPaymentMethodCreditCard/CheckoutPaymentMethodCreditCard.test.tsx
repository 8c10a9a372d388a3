/*
 * Opens the list of saved cards for a purchase made in the sandbox and follows the ways out of it:
 * paying with a saved card, deleting one, or typing a new one. Failures are set for one request,
 * so the same test can also check that a second try works.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { setPaymentAmount } from '~/state/checkout/paymentCreators';
import { arrivesAt, dispatch, press, type, withScreen } from '~/testing/app';
import { makeOrder, productsOf } from '~/testing/purchase';

const { enter, open, sandbox, store } = withScreen('CheckoutPaymentMethodCreditCard');
const answer = (rule: object) => sandbox.answer('*/financial/cards*', rule);

let groupId: number;
beforeEach(async () => {
  await enter('buyer');
  groupId = await makeOrder(store, await productsOf(sandbox, 'seller', 1));
});

/**
 * Matches a title such as "**** 1010" as a whole, so the buttons that delete a card aren't
 * counted.
 */
const cards = () => screen.queryAllByRole('button', { name: /^\*{4} \d{4}$/ });

test('a saved card needs its code, and cards that can’t pay this purchase aren’t listed', async () => {
  await dispatch(setPaymentAmount(groupId, { credit: 100.5 }));
  await open({ groupId });
  await screen.findByText('Nueva tarjeta');
  expect(cards()).toHaveLength(2);
  expect(screen.getByText(/,50$/)).toBeVisible();

  await press('**** 1010');
  await arrivesAt('SecurityCodeScreen');
  await type('Código de seguridad', '1a2');
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  // The code arrives as "1234", so for this card the fifth digit is cut off.
  await type('Código de seguridad', '12345');
  await press('Continuar');
  await arrivesAt('AddCardWebView');
  expect(currentRoute()?.params).toMatchObject({
    data: { card: { last_four_digits: '1010', code: '1234' } },
  });
});

test('a card is deleted after a confirmation, and stays if the request fails', async () => {
  await open({ groupId });
  await screen.findByText('Nueva tarjeta');
  await press('Eliminar la tarjeta terminada en 1010');
  await press('Cancelar');
  expect(cards()).toHaveLength(2);

  // Fails just the first DELETE. The dialog stays open after it, so the second press of the same
  // button sends a request that succeeds.
  await answer({ method: 'DELETE', status: 500, times: 1 });
  await press('Eliminar la tarjeta terminada en 1010');
  await press('ELIMINAR');
  expect(await screen.findByText('Algo salió mal. Vuelve a intentarlo.')).toBeVisible();
  expect(cards()).toHaveLength(2);
  await press('ELIMINAR');
  await waitFor(() => expect(cards()).toHaveLength(1));
  expect(screen.queryByText('Eliminar Tarjeta')).toBeNull();
});

test.each([{ status: 'cut' }, { status: 500 }, { status: 200, body: 'x' }])(
  'if the saved cards fail to load (%j), they can be loaded again, and a new card can be used',
  async (rule) => {
    // After this one failure the sandbox gives its usual answer, which is why loading again finds
    // both cards.
    await answer({ ...rule, times: 1 });
    await open({ groupId });
    // The option for a new card must appear although the list has failed.
    await screen.findByText('Nueva tarjeta');
    await press('Reintentar');
    await waitFor(() => expect(cards()).toHaveLength(2));
    expect(screen.queryByText('Reintentar')).toBeNull();
    await press('Nueva tarjeta');
    await arrivesAt('AddCreditCardScreen');
  },
);
