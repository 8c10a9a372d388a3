/*
 * Runs one test for three confirmation screens of the checkout. Each row names a screen, its extra
 * params, a text it must show and the screen that follows the payment. The test signs in a buyer,
 * makes an order of one product, selects a payment method in the store and then opens the screen
 * with the id of that order.
 */
import { act, screen } from '@testing-library/react-native';
import type { Routes } from '~/navigation/routes';
import { openNew } from '~/navigation/navigation';
import { selectPaymentMethod } from '~/state/checkout/paymentCreators';
import { arrivesAt, dispatch, press, withScreen } from '~/testing/app';
import { cardAnswer } from '~/testing/card';
import { makeOrder, productsOf } from '~/testing/purchase';

jest.mock('~/platform/browserTab', () => ({
  // This promise never settles, so code that awaits the tab stays pending for the whole test.
  openBrowserTab: () => new Promise(() => undefined),
  closeBrowserTab: () => undefined,
}));

const { enter, open, sandbox, store } = withScreen('CheckoutPaymentMethod');

/**
 * The amounts agree: 3 x 1500.5 = 4501.5. The third row expects the instalment as "3 x $1.500,50".
 */
const plan = { installments: 3, installment_amount: 1500.5, total_amount: 4501.5 };
const card = { installment: plan, userData: { secure_thumbnail: '', last_four_digits: '1111' } };

test.each<[keyof Routes, object | undefined, string, string]>([
  [
    'CheckoutPaymentMethodTransferConfirm',
    undefined,
    'Transferencia Bancaria',
    'CheckoutPaymentMethodTransfer',
  ],
  [
    'CheckoutPaymentMethodAccountCreditMPConfirm',
    { payMethod: 'Pasarela_MC' },
    'Mercado Crédito',
    'CheckoutPaymentMethodAccountCreditMPWebView',
  ],
  ['CheckoutPaymentMethodCreditCardConfirmation', { data: card }, '3 x $1.500,50', 'CreditCardReviewScreen'],
])('%s shows the purchase and pays it', async (name, params, text, result) => {
  await enter('buyer');
  const products = await productsOf(sandbox, 'seller', 1);
  const groupId = await makeOrder(store, products);
  const { token } = JSON.parse(await cardAnswer(sandbox, '4500120000001111')) as { token: { id: string } };
  const how = { paymentInType: 'Mercadopago', mercadoPagoMethod: 'andina', installments: 13 } as const;
  await open({ groupId });
  await screen.findByText('TOTAL:');
  // The selection is the same for all rows, so only the route and its params make the difference.
  await dispatch(selectPaymentMethod(groupId, { ...how, cardId: token.id }));
  act(() => openNew(name, { groupId, ...params } as never));
  await screen.findByText(text);
  screen.getByText(products[0]!.title);
  await press('Ir a pagar');
  await arrivesAt(result);
});
