/*
 * Tests the page on which a seller answers a review, reached from the sale detail as a seller
 * would reach it. Each test signs in, takes a reviewed sale from the sandbox, opens it and presses
 * the answer button.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { arrivesAt, press, withScreen } from '~/testing/app';
import { reviewedSale } from '~/testing/orders';

const { sandbox, enter, open } = withScreen('SaleDetail');

test('a review that has only stars is shown without a text', async () => {
  await enter('sales');
  const { id, review, ...order } = await reviewedSale();
  // Keeps the review and its stars but sets the text inside it to null.
  await sandbox.answer(`/orders/${id}`, { body: { id, ...order, review: { ...review, review: null } } });
  await open({ orderId: id });
  await screen.findByRole('button', { name: 'Responder calificación' });
  await press('Responder calificación');
  await screen.findByPlaceholderText(/^No incluyas datos/);
  // A null that was turned into a string would show up on the page as a word.
  expect(screen.queryByText(/null/)).toBeNull();
});

test('an answer is sent as it was typed, and stays in the text field if that fails', async () => {
  await enter('sales');
  const order = await reviewedSale();
  await open({ orderId: order.id });
  await screen.findByRole('button', { name: 'Responder calificación' });
  await press('Responder calificación');
  const field = await screen.findByPlaceholderText(/^No incluyas datos/);
  expect(screen.getByRole('button', { name: 'Enviar' })).toBeDisabled();
  await act(async () => void fireEvent.changeText(field, ' Gracias! '));
  // Only the next answer fails. The second press on Enviar goes through without typing again,
  // which shows that the text was kept.
  await sandbox.answerOnce('*/answers', { status: 400 });
  await press('Enviar');
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('OK');
  await press('Enviar');
  await arrivesAt('SaleDetail');
  await screen.findByText(' Gracias! ');
});
