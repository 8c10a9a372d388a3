/*
 * Checks the lists of sales against the order ids that the server returns, reading the rows from
 * the store through `held`. The first tests protect paging: rows come in pages of 20, and a sale
 * that is cancelled in between shifts the later ones on the server. The others cover failed
 * counters and the separate tabs.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { cancelOrder } from '~/state/order/listCreators';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, press, pressOn, scrollToEnd, withScreen } from '~/testing/app';
import { saleToShip, sold } from '~/testing/orders';

const { sandbox, store, enter, open } = withScreen('Sales');

/**
 * The ids of the first tab's rows in the order in which the store holds them, so the comparisons
 * also catch wrong sorting and duplicates.
 */
const held = () => store.getState().order.pendingOrders.map(({ id }) => id);

test('after a sale was cancelled, the next page leaves no sale out', async () => {
  await enter('sales');
  // The reference list, fetched in one request that is larger than the two pages the test loads.
  const all = await bodyOf(orderService.getSellerOrders('status[]=STATUS_ACCREDITED', 0, 100, 'ASC'));
  const ids = all.map(({ id }) => id);
  await open();
  await waitFor(() => expect(held()).toEqual(ids.slice(0, 20)));
  await dispatch(cancelOrder(ids[3]!));
  await scrollToEnd(screen.getByText(`Pedido ${ids[0]!}`));
  // 19 rows remain after the cancellation, and 20 more make 39. A page requested from offset 20
  // would start at `ids[21]`, since the server's list is one shorter now, and `ids[20]` would be
  // lost.
  await waitFor(() => expect(held()).toEqual(ids.filter((id) => id !== ids[3]).slice(0, 39)));
});

test('when the user returns, all rows that were loaded are loaded again', async () => {
  await enter('sales');
  const all = await bodyOf(orderService.getSellerOrders('status[]=STATUS_ACCREDITED', 0, 100, 'ASC'));
  const ids = all.map(({ id }) => id);
  await open();
  await waitFor(() => expect(held()).toHaveLength(20));
  await scrollToEnd(screen.getByText(`Pedido ${ids[0]!}`));
  await waitFor(() => expect(held()).toEqual(ids.slice(0, 40)));
  await pressOn(screen.getByText(`Pedido ${ids[0]}`));
  await arrivesAt('SaleDetail');
  // Goes straight to the service, so the store doesn't learn of the cancellation and only a reload
  // can remove the row.
  await orderService.cancelOrder(ids[3]!);
  await goBack();
  // Still 40 rows: `ids[40]` moves up into the place of the cancelled sale.
  await waitFor(() => expect(held()).toEqual(ids.filter((id) => id !== ids[3]).slice(0, 40)));
});

test('the sales are shown even if their counters failed to load', async () => {
  await enter('sales');
  // Makes the request for the counters fail for the whole test, while the orders still load.
  await sandbox.answer('*/status*', { status: 500 });
  await open();
  await waitFor(() => expect(held()).toHaveLength(20));
  screen.getByText(/^Tenés estos envíos pendientes/);
  const [first] = held();
  await pressOn(screen.getByText(`Pedido ${first}`));
  await arrivesAt('SaleDetail');
  expect(currentRoute()?.params).toMatchObject({ orderId: first });
});

test('each tab has its own sales, and a cancelled sale earns $0', async () => {
  await enter('sales');
  // One sale to cancel, which has to turn up under "Finalizadas", and another that is already on
  // its way.
  const { id } = await saleToShip();
  const { id: travelling } = await sold('STATUS_SENDING');
  await store.dispatch(cancelOrder(id));
  await open();
  const choose = (name: RegExp) => press(name, 'radio');
  await choose(/Enviando/);
  await screen.findByText(`Pedido ${travelling}`);
  await choose(/Finalizadas/);
  const row = await screen.findByRole('button', { name: RegExp(`^Pedido ${id}`) });
  expect(row).toHaveTextContent(/\$0 · .*Devuelto - No enviado/);
});
