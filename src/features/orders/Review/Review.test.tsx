import { act, fireEvent, screen } from '@testing-library/react-native';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, withScreen } from '~/testing/app';

const { sandbox, enter, open } = withScreen('SaleDetail');

test('an answer is sent as it was typed, and stays in the text field if that fails', async () => {
  await enter('sales');
  const orders = await bodyOf(
    orderService.getSellerOrders('status[]=STATUS_COMPLETED_DELIVERED', 0, 40, 'ASC'),
  );
  const order = orders.find(({ review }) => review && !review.answer)!;
  await open({ orderId: order.id });
  await screen.findByRole('button', { name: 'Responder calificación' });
  await press('Responder calificación');
  const field = await screen.findByPlaceholderText(/^No incluyas datos/);
  await act(async () => void fireEvent.changeText(field, ' Gracias! '));
  await sandbox.answerOnce('*/answers', { status: 400 });
  await press('Enviar');
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('OK');
  await press('Enviar');
  await arrivesAt('SaleDetail');
  await screen.findByText(' Gracias! ');
});
