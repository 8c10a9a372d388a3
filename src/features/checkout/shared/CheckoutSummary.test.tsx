/*
 * Renders the summary bar over a real store, once for a purchase made by the server and once for
 * an empty choice, and checks the texts and presses a buyer would meet.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { OrderGroupRecord } from '~/base/records/order';
import { setOrder, setPaymentAmount } from '~/state/checkout/paymentCreators';
import { configureStore, type AppStore } from '~/state/store';
import { CheckoutSummary } from './CheckoutSummary';

/**
 * The expected texts fit these numbers: 2000 - 350 + 150 = 1800 for the products, 230 - 150 = 80
 * for the shipping, and 1780.5 - 50 of credit = 1730.5 to pay. The lines alone would add up to
 * 1830, so the total must start from `buying_total`.
 */
const order = {
  id: 7,
  total_products_buying_price: 2000,
  total_products_promotion: 350,
  total_free_shippings_promotions_price: 150,
  total_shippings_price: 230,
  buying_total: 1780.5,
} as OrderGroupRecord;

const OnPage = ({ store, children }: { store: AppStore; children: ReactNode }) => (
  <Provider store={store}>
    <NavigationRouteContext value={{ key: '', name: 'ShippingSummary' }}>{children}</NavigationRouteContext>
  </Provider>
);

test('a purchase that the server has made shows the server’s amounts', () => {
  const store = configureStore();
  store.dispatch(setOrder(order));
  store.dispatch(setPaymentAmount(order.id, { credit: 50 }));
  const pay = jest.fn();
  const bar = (processing: boolean) => (
    <OnPage store={store}>
      <CheckoutSummary
        editable={false}
        getDataFromOrder
        groupId={order.id}
        confirmation
        processing={processing}
        handleContinue={pay}
      />
    </OnPage>
  );
  render(bar(true));
  // The lines for products, shipping and credit exist only while the details are open.
  fireEvent.press(screen.getByRole('button', { name: 'Ver el detalle' }));
  for (const text of ['$1.800', '$80', '-$50', '$1.730,50']) screen.getByText(text);
  expect(screen.queryByText('Descuento')).toBeNull();

  fireEvent.press(screen.getByText('Ir a pagar'));
  expect(pay).not.toHaveBeenCalled();
  // Rendering the same tree again keeps the store and the open details, so only `processing`
  // differs between the two presses.
  screen.rerender(bar(false));
  fireEvent.press(screen.getByText('Ir a pagar'));
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a discount can’t be applied before the shipping is chosen', () => {
  const store = configureStore();
  render(
    <OnPage store={store}>
      <CheckoutSummary totalText="A PAGAR" totalAmount="$9" />
    </OnPage>,
  );
  // `totalAmount` wins over the computed total, while "$0" is the subtotal of the empty choice.
  for (const text of ['A PAGAR', '$9', '$0']) screen.getByText(text);
  act(() => void fireEvent.press(screen.getByText('Aplicar')));
  screen.getByText('Seleccioná primero todos los medios de envío pendientes!');
});
