/*
 * Tests what the detail pages of orders show and keep, using a sandbox server and the app's real
 * navigation. The subjects are failed loading, several order pages on top of each other, links
 * from outside, earnings, totals and republishing. Most tests pick an order by status and a
 * condition, so they depend on the sandbox having one that fits.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from '~/base/dayjs';
import { formatCurrency } from '~/base/money';
import type { OrderRecord } from '~/base/records/order';
import { createLinkRouter } from '~/links/router';
import { currentRoute, openNew } from '~/navigation/navigation';
import { cancelOrderAsBuyer } from '~/state/order/listCreators';
import { arrivesAt, goBack, press, withScreen } from '~/testing/app';
import { bought, orderToCancel, orderToExchange, sold } from '~/testing/orders';

const { sandbox, store, enter, open, sent } = withScreen('PurchaseDetail');

test('an order that failed to load shows one dialog, and can be loaded again', async () => {
  await enter('purchases');
  const order = await bought('STATUS_COMPLETED_DELIVERED');
  const path = `/orders/${order.id}`;
  // Fails only the first request, so pressing "Reintentar" can succeed without changing the
  // sandbox again.
  await sandbox.answerOnce(path, { status: 500 });
  await open({ orderId: order.id });
  await screen.findByRole('button', { name: 'OK' });
  await press('OK');
  // The dialog is closed first; the notice that offers another try stays on the page behind it.
  await press('Reintentar');
  await screen.findByText('Resumen:');
});

test('if the order of an exchange can’t be loaded, the page doesn’t show the products of an earlier one', async () => {
  await enter('exchanges');
  const seen = await orderToExchange();
  // Must be a different order, or its products would already be loaded and the failure would prove
  // nothing.
  const other = await bought('STATUS_RECEIVED', ({ id }) => id !== seen.id);
  await open({ orderId: seen.id });
  await screen.findByText('Resumen:');
  // Set only after the first order is on screen, so the app holds one loaded order when the second
  // one fails. It lasts, so another try would fail as well.
  await sandbox.answer(`/orders/${other.id}`, { status: 500 });
  act(() => openNew('RequestChange', { orderId: other.id }));
  await screen.findByRole('button', { name: 'Reintentar' });
  // The products to exchange are offered as checkboxes. One here could only come from the order
  // seen before.
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('a link to the buyer’s page of an order opens the seller’s page for its seller', async () => {
  await enter('sales');
  const sale = await sold('STATUS_SENDING');
  // Opens the buyer's route although the user is the seller, as such a link would.
  await open({ orderId: sale.id });
  await arrivesAt('SaleDetail');
  await screen.findByText('PARA VOS');
  expect(currentRoute()?.params).toMatchObject({ orderId: sale.id });
  // The row that starts with "Orden" leads to the whole purchase and is for the buyer, so the
  // seller mustn't see it.
  expect(screen.queryByText(/^Orden/)).toBeNull();
});

test('pages of different orders on top of each other each show the status of their own order', async () => {
  await enter('purchases');
  const group = (order: OrderRecord) => order.purchase_order_group!.id;
  // The purchase needs more than one order, so that there is a second one to open from its page.
  const here = await bought('STATUS_RECEIVED', (order) => {
    return order.purchase_order_group!.total_purchase_orders > 1;
  });
  // Another order of the same purchase but with a different status. That makes "Calificar" and
  // "Ver seguimiento" tell which of the two pages is in front.
  const under = await bought('STATUS_SENDING', (order) => group(order) === group(here));
  await open({ orderId: here.id });
  await screen.findByText('Calificar');
  await press(RegExp(`^Orden ${group(here)}`));
  await screen.findByText(`Pedido ${under.id}`);
  await press(RegExp(`^Pedido ${under.id}`));
  await screen.findByText('Ver seguimiento');
  // This is the second page with the same route name in the stack, with the page of the purchase
  // between them. A page that read a shared current order would show the wrong one on the way
  // back.
  expect(currentRoute()?.name).toBe('PurchaseDetail');
  await goBack();
  await arrivesAt('PurchaseGroupDetail');
  await screen.findByText(RegExp(`1 producto .*${here.sellers[0]!.username}`));
  await goBack();
  // The first page must show its own status again, though the other order was loaded after it.
  await screen.findByText('Calificar');
});

test('a link to another order keeps the review that the user is writing', async () => {
  await enter('purchases');
  const order = await bought('STATUS_COMPLETED_DELIVERED', ({ review }) => !review);
  // Any purchase on its way will do: its tracking button shows that the link has opened it.
  const other = await bought('STATUS_SENDING');
  await open({ orderId: order.id });
  await screen.findByText('Calificar');
  await press('Calificar');
  const box = await screen.findByPlaceholderText(/^Este mensaje/);
  await act(async () => void fireEvent.changeText(box, 'Divino, y llegó'));
  // Follows the link while the review is half written, without saving or closing anything.
  await act(async () => createLinkRouter(store).navigate(`/mis-compras/ordenes/${other.id}`));
  await screen.findByText('Ver seguimiento');
  await goBack();
  // The text is still there only if the link opened a page on top instead of replacing the one
  // with the review.
  await screen.findByDisplayValue('Divino, y llegó');
});

test('a sale that the buyer has cancelled earns $0, a finished one pays a week after its end', async () => {
  await enter('purchases');
  const { id: orderId } = await orderToCancel();
  // Cancels through the store rather than by pressing buttons, since only the seller's view of the
  // result matters here.
  await store.dispatch(cancelOrderAsBuyer(orderId));
  await enter('sales');
  await open({ orderId });
  await arrivesAt('SaleDetail');
  await screen.findByText('Cancelado - Por compradora');
  screen.getByText('$0');

  // Looks for a sale in COOLDOWN, as that is the state whose sentence names a day.
  const { id, date_finalized: over } = await sold('STATUS_COMPLETED_DELIVERED', ({ financial_records }) =>
    financial_records?.some(({ type, state }) => type === 'Sale' && state === 'COOLDOWN'),
  );
  act(() => openNew('SaleDetail', { orderId: id }));
  // Worked out from the sale itself: an end on 3 May gives "10/05". The hour isn't compared.
  const day = dayjs(over).add(7, 'days').format('DD/MM');
  await screen.findByText(RegExp(`^Tu dinero estará disponible el ${day} a las`));
});

test('a product that was taken out of the order can’t be republished', async () => {
  await enter('purchases');
  // The order needs at least one product without picking, which is how a product taken out of it
  // is recognised.
  const order = await bought('STATUS_COMPLETED_DELIVERED', ({ products }) => {
    return products.some(({ picking }) => !picking);
  });
  await open({ orderId: order.id });
  await screen.findByText('Producto eliminado del pedido');
  // The products that should still have the button: those neither taken out nor already
  // republished. Of three, with one taken out and one republished, one is left.
  const left = order.products.filter(({ picking, republished_as }) => picking && !republished_as);
  expect(screen.queryAllByText('Publicar en mi vestidor')).toHaveLength(left.length);
});

test('a purchase with a free product shows the same total in its row and in the summary', async () => {
  await enter('exchanges');
  // With two for one, adding up the prices of the products wouldn't give what was paid, so the two
  // places could differ.
  const order = await bought('STATUS_RECEIVED', ({ discount }) => discount?.type === 'TWO_FOR_ONE');
  await open({ orderId: order.id });
  const total = `$${formatCurrency(order.buying_total)}`;
  await screen.findByText(total);
  // The row holds more text than the amount, so a match on part of it is enough.
  expect(screen.getByRole('button', { name: /^Orden/ })).toHaveTextContent(total, { exact: false });
});

test('a delivered product can be republished from the page of its order', async () => {
  await enter('purchases');
  // With a single product there is exactly one button to press, and the request at the end can
  // only be for that product.
  const order = await bought('STATUS_COMPLETED_DELIVERED', ({ products }) => {
    return products.length === 1 && !products[0]!.republished_as;
  });
  await open({ orderId: order.id });
  await screen.findByText('Publicar en mi vestidor');
  await press('Publicar en mi vestidor');
  await press('OK, CONFIRMAR');
  await screen.findByText('REPUBLICADO');
  // The product's path must have been called exactly once. Waiting allows for a request that is
  // logged after the text has changed.
  await waitFor(async () => expect(await sent(`/purchaseds/${order.products[0]!.id}/`)).toHaveLength(1));
});
