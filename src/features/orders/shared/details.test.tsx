import { screen, waitFor } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import type { OrderRecord } from '~/base/records/order';
import { currentRoute } from '~/navigation/navigation';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, withScreen } from '~/testing/app';

const { sandbox, enter, open, sent } = withScreen('PurchaseDetail');

const bought = (status: string) => bodyOf(orderService.getBuyerOrders(`status[]=${status}`, 0, 40, 'ASC'));

test('an order that did not come says so once, and can be asked for again', async () => {
  await enter('purchases');
  const [order] = await bought('STATUS_COMPLETED_DELIVERED');
  const path = `/orders/${order!.id}`;
  await sandbox.control('POST', '/rules', { path, status: 500, times: 1 });
  await open({ orderId: order!.id });
  await screen.findByRole('button', { name: 'OK' });
  await press('OK');
  await press('Reintentar');
  await screen.findByText('Resumen:');
});

test('each side of an order is led to its own page', async () => {
  await enter('sales');
  const [sale] = await bodyOf(orderService.getSellerOrders('status[]=STATUS_SENDING', 0, 1, 'ASC'));
  await open({ orderId: sale!.id });
  await arrivesAt('SaleDetail');
  await screen.findByText('PARA VOS');
  expect(currentRoute()?.params).toMatchObject({ orderId: sale!.id });
  expect(screen.queryByText(/^Orden/)).toBeNull();
});

test('of two orders of a purchase each page tells how its own stands, whichever was opened first', async () => {
  await enter('purchases');
  const travelling = await bought('STATUS_SENDING');
  const group = (order: OrderRecord) => order.purchase_order_group!.id;
  const here = (await bought('STATUS_RECEIVED')).find((order) =>
    travelling.some((other) => group(other) === group(order)),
  )!;
  const under = travelling.find((order) => group(order) === group(here))!;
  await open({ orderId: here.id, status: 'finished' });
  await screen.findByText('Calificar');
  await press(RegExp(`^Orden ${group(here)}`));
  await screen.findByText(`Pedido ${under.id}`);
  await press(RegExp(`^Pedido ${under.id}`));
  await screen.findByText('Ver seguimiento');
  expect(screen.queryByText('Calificar')).toBeNull();
});

test('a purchase with a free garment costs the same on its card as in its sum', async () => {
  await enter('exchanges');
  const order = (await bought('STATUS_RECEIVED')).find(({ discount }) => discount?.type === 'TWO_FOR_ONE')!;
  await open({ orderId: order.id });
  const total = `$${formatCurrency(order.buying_total)}`;
  await screen.findByText(total);
  expect(screen.getByRole('button', { name: /^Orden/ })).toHaveTextContent(total, { exact: false });
});

test('what arrived can be sold on from the page of its order', async () => {
  await enter('purchases');
  const orders = await bought('STATUS_COMPLETED_DELIVERED');
  const order = orders.find(({ products }) => products.length === 1 && !products[0]!.republished_as)!;
  await open({ orderId: order.id });
  await screen.findByText('Publicar en mi vestidor');
  await press('Publicar en mi vestidor');
  await press('OK, CONFIRMAR');
  await screen.findByText('REPUBLICADO');
  await waitFor(async () => expect(await sent(`/purchaseds/${order.products[0]!.id}/`)).toHaveLength(1));
});
