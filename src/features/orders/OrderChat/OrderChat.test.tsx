/*
 * Runs the chat page against a sandbox server, as a seller, and checks when a message can be
 * written, sent and kept. Each test enters the account, picks a sold order that fits its case,
 * sets up failing answers where it needs them and then opens the page. The answers have to be in
 * place before the press or the visit that triggers the request.
 */
import { screen, waitFor } from '@testing-library/react-native';
import type { OrderRecord } from '~/base/records/order';
import { goBack, goTo, press, type, withScreen } from '~/testing/app';
import { sold } from '~/testing/orders';

const { sandbox, enter, open, sent } = withScreen('OrderChat');

const sendButton = () => screen.getByRole('button', { name: 'Enviar' });

test('a message that couldn’t be sent stays in the text field, with the server’s error; once sent, it is the last one', async () => {
  await enter('sales');
  const { id: orderId, buyer } = await sold('STATUS_ACCREDITED', ({ comments }) => comments.length === 0);
  await open({ orderId, isSeller: true });
  await screen.findByText(`CHAT - pedido ${orderId}`);
  await screen.findByText(buyer.username);
  // Blank text doesn't count as a message, so the button stays disabled whether or not the chat
  // has loaded.
  await type('Tu mensaje', '   ');
  expect(sendButton()).toBeDisabled();
  // The leading space is deliberate in the checks below: the text is trimmed only to decide
  // whether it can be sent, and it is sent and shown as typed.
  await type('Tu mensaje', ' Hoy lo despacho');
  await waitFor(() => expect(sendButton()).toBeEnabled());

  const message = 'La vendedora bloqueó a tu usuario para que no puedas interactuar con sus productos.';
  const path = `*/${orderId}/comments`;
  // Only the first POST is refused. The second press of the same button goes through with the text
  // that stayed in the field.
  await sandbox.answerOnce(path, { method: 'POST', status: 400, body: { message } });
  await press('Enviar');
  await screen.findByText(message);
  await press('OK');
  expect(screen.getByLabelText('Tu mensaje').props.value).toBe(' Hoy lo despacho');
  await press('Enviar');
  await screen.findByText(' Hoy lo despacho');
  expect(screen.getByLabelText('Tu mensaje').props.value).toBe('');
  expect((await sent(`/${orderId}/comments`)).at(-1)).toEqual({ comment: ' Hoy lo despacho' });
});

test('a message whose response was lost leaves the text field when the chat has it, and can then be sent again', async () => {
  await enter('sales');
  const { id: orderId } = await sold('STATUS_ACCREDITED', ({ comments }) => comments.length === 0);
  await open({ orderId, isSeller: true });
  await screen.findByLabelText('Tu mensaje');
  await type('Tu mensaje', 'Hola');
  await waitFor(() => expect(sendButton()).toBeEnabled());
  const path = `*/${orderId}/comments`;
  await sandbox.answerOnce(path, { method: 'POST', status: 'cut', after: true });
  // The loading is cut as well, so the page can't find out straight after the failure that the
  // chat already holds the message.
  await sandbox.answerOnce(path, { method: 'GET', status: 'cut' });
  await press('Enviar');
  await screen.findByText(/^No recibimos la respuesta/);
  await press('OK');
  expect(screen.getByLabelText('Tu mensaje').props.value).toBe('Hola');

  // Going to another page and back starts a new visit, which loads the messages again and finds
  // the one whose response was lost.
  await goTo('OrderTracking', { orderId });
  await goBack();
  await screen.findByText('Hola');
  expect(screen.getByLabelText('Tu mensaje').props.value).toBe('');
  await type('Tu mensaje', 'Hola');
  await press('Enviar');
  // Two equal messages are expected: the second is a message of its own and isn't taken for the
  // first.
  await waitFor(() => expect(screen.getAllByText('Hola')).toHaveLength(2));
});

test('a chat that failed to load offers a retry, and no message can be sent until then', async () => {
  await enter('sales');
  const { id: orderId } = await sold('STATUS_ACCREDITED', ({ comments }) => comments.length > 0);
  await sandbox.answerOnce(`*/${orderId}/comments`, { status: 400 });
  await open({ orderId, isSeller: true });
  await screen.findByRole('button', { name: 'Reintentar' });
  await press('OK');
  await type('Tu mensaje', 'Hola');
  expect(sendButton()).toBeDisabled();
  await press('Reintentar');
  await waitFor(() => expect(sendButton()).toBeEnabled());
});

test('six days after the end of an order its chat is read-only', async () => {
  await enter('sales');
  const day = 24 * 60 * 60 * 1000;
  const age = ({ date_finalized: end }: OrderRecord) => (Date.now() - Date.parse(end ?? '')) / day;
  // At 5.9 days, 5 whole days have passed, which is still within the limit. The second order, just
  // over 6 days old, has passed it.
  const nearly = await sold('STATUS_COMPLETED_DELIVERED', (order) => age(order) > 5.9 && age(order) < 6);
  await open({ orderId: nearly.id, isSeller: true });
  await screen.findByText('Sí, mañana a primera hora.');
  screen.getByLabelText('Tu mensaje');
  screen.unmount();

  const over = await sold('STATUS_COMPLETED_DELIVERED', (order) => age(order) > 6 && age(order) < 6.1);
  await open({ orderId: over.id, isSeller: true });
  // Waiting for a message shows that the page has loaded, so a text field that is absent below is
  // really left out and not just late.
  await screen.findByText('Sí, mañana a primera hora.');
  screen.getByText('Chat Finalizado');
  expect(screen.queryByLabelText('Tu mensaje')).toBeNull();
});
