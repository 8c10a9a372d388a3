/*
 * Covers what the page with the instructions does when its automatic request fails or is refused.
 * The helper ask fills the store as the earlier steps would and sets the first response before it
 * opens the page.
 */
import { screen } from '@testing-library/react-native';
import { isOfficePickup } from '~/base/orders/shipments';
import { papers } from '~/platform/papers';
import { setProductsToChange } from '~/state/order/exchangeCreators';
import { arrivesAt, dispatch, press, withScreen } from '~/testing/app';
import { orderToExchange } from '~/testing/orders';

const { sandbox, sent, store, enter, open } = withScreen('RequestChangePrint');
/**
 * Sharing the label is replaced by a success, so the tests can count the calls; the count is reset
 * before each test.
 */
const share = jest.spyOn(papers, 'sharePdf').mockResolvedValue(true);
beforeEach(() => share.mockClear());

/** Opens the page for a chosen product and reason. The first request for the exchange gets the response `rule`. */
async function ask(rule: object) {
  await enter('exchanges');
  const { id: orderId, products } = await orderToExchange(isOfficePickup);
  // The product and the response have to be in place before the page opens, because opening it
  // already sends the request.
  await dispatch(setProductsToChange([{ ...products[0]!, motive: 'SIZE' }]));
  await sandbox.answerOnce('*/refunds', rule);
  await open({ orderId });
}

test('if the exchange couldn’t be requested, the button requests it before it downloads the label', async () => {
  await ask({ status: 400, body: { message: 'Error 501' } });
  await screen.findByText('Error 501: Contactá a atención al cliente');
  await press('OK');
  // The server accepts the exchange, but its response is lost.
  await sandbox.answerOnce('*/refunds', { status: 'cut', after: true });
  // The failed request on opening must not have fetched a label.
  expect(await sent('/change/label')).toHaveLength(0);
  await press('Ok, Imprimir Etiqueta');
  await arrivesAt('PurchaseDetail');
  // Despite the lost response the button's work goes on to the end: the label is shared once, and
  // the order in the store has the status of a requested exchange.
  expect(share).toHaveBeenCalledTimes(1);
  expect(store.getState().order.currentOrder.status).toBe('STATUS_CHANGE_REQUESTED');
});

test('after an exchange was refused, the page of the order opens', async () => {
  // Unlike the 400 above, a 422 is final: closing the dialog leads to the order, and no label is
  // shared.
  await ask({ status: 422 });
  await screen.findByText('No aceptamos el cambio');
  await press('OK');
  await arrivesAt('PurchaseDetail');
  expect(share).not.toHaveBeenCalled();
});
