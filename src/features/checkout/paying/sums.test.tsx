/*
 * Checks that the amount left after account money is taken off agrees between the server and the
 * pages or requests that use it. `order` builds a purchase with several discounts and returns the
 * total shown, `applyCredit` switches the account money on, and `charged` reads the server's
 * figures once a way to pay was confirmed. The expected amounts come from those figures, so no
 * price is fixed here.
 */
import { act, screen } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import { discountRequest } from '~/base/purchase/requests';
import { openNew } from '~/navigation/navigation';
import { getDiscount } from '~/state/checkout/discountCreators';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, pressOn, withScreen } from '~/testing/app';
import { cardAnswer } from '~/testing/card';
import { newestChoice, newestPurchase, ofNewestChoice, prepare, productsOf } from '~/testing/purchase';

// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: async () => undefined }));

const { enter, open, sandbox, sent, store } = withScreen('ShippingSummary');
const { dispatch } = store;

/**
 * Waits for the option to appear, so callers can tap right after a step that loads something.
 */
const choose = async (name: string | RegExp, role = 'button') => {
  const option = await screen.findByRole(role, { name });
  await pressOn(option);
};
const written = (amount: number) => `$${formatCurrency(amount)}`;

/**
 * Buys products with promotions and a coupon, as far as the ways to pay. Returns the total that the summary has
 * shown.
 */
async function order() {
  await enter('buyer');
  const closets = ['promo-2x1', 'promo-shipping', 'vip'];
  const products = await Promise.all(closets.map((key) => productsOf(sandbox, key, 2)));
  await act(() => prepare(store, products.flat()));
  await open(ofNewestChoice(store));
  // The coupon request is built from the choice that the open summary shows, so this has to follow
  // `open`.
  await act(async () => {
    const choice = newestChoice(store);
    await dispatch(getDiscount(choice.id, discountRequest({ code: 'HOLA500' }, choice)));
  });
  await screen.findByText('-$500');
  // While something is still being loaded, the button shows a spinner in place of its text.
  await screen.findByText('Ir a pagar');
  // The total is the last amount on the page. The pattern wants `$` first, so the coupon's `-$500`
  // isn't among the matches.
  const sum = screen.getAllByText(/^\$[\d.,]+$/).at(-1)!.props.children as string;
  await choose('Ir a pagar');
  await screen.findByText('TOTAL:');
  return sum;
}
const applyCredit = async () => {
  await choose(/^Crédito en cuenta/);
  await choose(/Disponible y solo/, 'switch');
};
/** The server's total, and what is left of it when the account money is taken off. */
async function charged(id: number) {
  const { buying_total: total, credit_used: credit } = await bodyOf(orderService.getOrderGroup(id));
  // With a credit of 0, `left` would equal `total`, and the tests would pass without any account
  // money. With a total of 5000 and a credit of 1200, `left` is 3800.
  expect(credit).toBeGreaterThan(0);
  return { total, left: total - credit };
}

test('the amount that account money leaves to pay is the same by transfer, later, and in cash', async () => {
  const sum = await order();
  const { id } = newestPurchase(store);
  await applyCredit();
  await choose('Transferencia bancaria');
  await arrivesAt('CheckoutPaymentMethodTransfer');
  const { total, left } = await charged(id);
  // The summary was shown before account money was applied, so it is compared with the whole
  // total, not with `left`.
  expect(sum).toBe(written(total));
  screen.getByText(`Monto: ${written(left)}`);

  await act(async () => openNew('PurchaseGroupDetail', { orderId: id }));
  await choose('Cambiar método');
  await choose('NO, CAMBIAR MÉTODO');
  // This page writes the decimals out, unlike the transfer and cash pages.
  await screen.findByText(`${written(left)},00`);
  await choose(/^Pago Fácil, Rapipago/);
  await choose('Cobro Express', 'radio');
  await press('Confirmar');
  await arrivesAt('CashMethod');
  screen.getByText(`Monto: ${written(left)}`);
  // Changing the way to pay must neither take the account money off twice nor alter the total.
  expect(await charged(id)).toEqual({ total, left });
});

test('the amount that account money leaves to pay is the same by card', async () => {
  await order();
  const { id } = newestPurchase(store);
  await applyCredit();
  const data = await cardAnswer(sandbox, '4500120000001111');
  await act(async () => openNew('InstallmentsScreen', { groupId: id, data, userData: {} }));
  // The space after the 1 keeps options such as 12 cuotas from matching.
  await choose(/^1\s+cuota/, 'radio');
  await press('Confirmar');
  await arrivesAt('CreditCardReviewScreen');
  const { left } = await charged(id);
  // The array must match in length too, so exactly one request for instalments may have been sent,
  // and for the reduced amount.
  expect(await sent('/installments')).toMatchObject([{ value: left }]);
});
