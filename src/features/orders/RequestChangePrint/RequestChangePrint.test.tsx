import { screen } from '@testing-library/react-native';
import { isOfficePickup } from '~/base/orders/shipments';
import { papers } from '~/platform/papers';
import { setProductsToChange } from '~/state/order/exchangeCreators';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, press, withScreen } from '~/testing/app';

const { sandbox, sent, store, enter, open } = withScreen('RequestChangePrint');
const share = jest.spyOn(papers, 'sharePdf').mockResolvedValue(true);
beforeEach(() => share.mockClear());

/** She has said what goes back and why; the first request for it is answered by `rule`. */
async function ask(rule: object) {
  await enter('exchanges');
  const orders = await bodyOf(orderService.getBuyerOrders('status[]=STATUS_RECEIVED', 0, 40, 'ASC'));
  const { id: orderId, products } = orders.find((order) => order.change_allowed && isOfficePickup(order))!;
  await dispatch(setProductsToChange([{ ...products[0]!, motive: 'SIZE' }]));
  await sandbox.answerOnce('*/refunds', rule);
  await open({ orderId });
}

test('no label without an exchange: the button asks for it first', async () => {
  await ask({ status: 400, body: { message: 'Error 501' } });
  await screen.findByText('Error 501: Contactá a atención al cliente');
  await press('OK');
  // The server takes it, and nobody hears of that.
  await sandbox.answerOnce('*/refunds', { status: 'cut', after: true });
  expect(await sent('/change/label')).toHaveLength(0);
  await press('Ok, Imprimir Etiqueta');
  await arrivesAt('PurchaseDetail');
  expect(share).toHaveBeenCalledTimes(1);
  expect(store.getState().order.currentOrder.status).toBe('STATUS_CHANGE_REQUESTED');
});

test('an exchange that is refused ends on the page of the order', async () => {
  await ask({ status: 422 });
  await screen.findByText('No aceptamos el cambio');
  await press('OK');
  await arrivesAt('PurchaseDetail');
  expect(share).not.toHaveBeenCalled();
});
