/*
 * Runs the review page against the sandbox: one failed sending, then one that succeeds.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, withScreen } from '~/testing/app';
import { bought } from '~/testing/orders';

const { sandbox, enter, open } = withScreen('PurchaseReview');

const write = (text: string) =>
  act(async () => void fireEvent.changeText(screen.getByPlaceholderText(/^Este mensaje/), text));
const sendButton = () => screen.getByRole('button', { name: 'Enviar' });

test('a review that couldn’t be sent stays in the text field; once sent, the purchase opens', async () => {
  await enter('purchases');
  // The order must be delivered and still without a review, or there would be nothing to write.
  const { id: orderId } = await bought('STATUS_COMPLETED_DELIVERED', ({ review }) => !review);
  await open({ orderId });
  await screen.findByText(/^Cómo calificarías tu compra a/);
  await write('Divino!');
  // Text alone isn't enough: the button stays disabled until stars are chosen too.
  expect(sendButton()).toBeDisabled();
  await press('4 estrellas', 'radio');
  // This replaces a single response. It has no body, and the page reports a failure despite the
  // status 201; the second press gets the sandbox's regular response.
  await sandbox.answerOnce(`*/${orderId}/reviews`, { status: 201 });
  await press('Enviar');
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('OK');
  expect(screen.getByDisplayValue('Divino!')).toBeTruthy();
  await press('Enviar');
  await arrivesAt('PurchaseDetail');
  // The order is read again from the service, which proves that the review was stored and not just
  // shown.
  const { review } = await bodyOf(orderService.getOrderById(orderId));
  expect(review).toMatchObject({ stars: 4, review: 'Divino!' });
});
