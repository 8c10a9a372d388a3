/*
 * Checks that the amount left to pay is the same on the page of a single order, the bank data
 * page, the page of the whole purchase and the page to change the method. The purchase is placed
 * through the store first, and its id and amount serve all later steps.
 */
import { act, screen } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import { discountRequest } from '~/base/purchase/requests';
import { currentRoute } from '~/navigation/navigation';
import { getDiscount } from '~/state/checkout/discountCreators';
import { confirmOrder } from '~/state/checkout/paymentCreators';
import { arrivesAt, goTo, press, withScreen } from '~/testing/app';
import { newestChoice, placeOrder, prepare, productsOf } from '~/testing/purchase';

const { enter, open, sandbox, store } = withScreen('PurchaseDetail');
const { dispatch, getState } = store;

test('all pages show the same amount to pay, with the account money and the discount taken off', async () => {
  await enter('buyer');
  const products = await productsOf(sandbox, 'seller', 1);
  const purchase = await act(async () => {
    await prepare(store, products);
    const choice = newestChoice(store);
    await dispatch(getDiscount(choice.id, discountRequest({ code: 'HOLA500' }, choice)));
    const order = await placeOrder(store);
    const how = { useCredit: true, useRefunds: false, paymentInType: 'Bank' } as const;
    await dispatch(confirmOrder(order, how));
    return getState().checkout.orderConfirmation!;
  });
  const { id, buying_total: total, credit_used: credit } = purchase;
  // Without credit, the total and the amount left would be equal, and the test couldn't tell them
  // apart.
  expect(credit).toBeGreaterThan(0);
  // The discount isn't subtracted here, as `buying_total` must already contain it. A total of 1000
  // with 300 of credit leaves 700.
  const left = `$${formatCurrency(total - credit)}`;

  await open({ orderId: purchase.purchase_orders[0]!.id });
  await screen.findByText(`Orden ${id}: ${left}`);
  screen.getByText('FALTA PAGAR');
  await press('Ver datos');
  await arrivesAt('PaymentDataTransfer');
  screen.getByText(`Monto: ${left}`);
  expect(currentRoute()?.params).toMatchObject({ orderId: id });

  await goTo('PurchaseGroupDetail', { orderId: id });
  await screen.findByText(`Monto: ${left}`);
  await press('Cambiar método');
  screen.getByText(/^Tu pago puede tardar en llegar\..* Cargá tu comprobante/);
  // This answer only closes the dialog. The buyer stays on the page, so the dialog is opened again
  // for the other answer.
  await press('SÍ, YA PAGUÉ');
  expect(screen.queryByText('¿Ya pagaste?')).toBeNull();
  expect(currentRoute()?.name).toBe('PurchaseGroupDetail');
  await press('Cambiar método');
  await press('NO, CAMBIAR MÉTODO');
  await screen.findByText('TOTAL:');
  screen.getByText(`$${formatCurrency((total - credit).toFixed(2))}`);
});
