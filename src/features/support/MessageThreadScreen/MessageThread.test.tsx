/*
 * Tests the thread page against a sandbox server: replying, marking as seen, loading again after a
 * failure and closed threads. `question` signs the user in and picks a suitable thread from her
 * real inbox, so it must run before `open`, which needs the id. Answers set with `answerOnce`
 * apply to one request, so a second try reaches the normal server.
 */
import { screen, waitFor } from '@testing-library/react-native';
import type { MessageThreadRecord } from '~/base/records/comment';
import { currentRoute } from '~/navigation/navigation';
import { commentService } from '~/state/comments/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, pressOn, type, withScreen } from '~/testing/app';

const { sandbox, store, enter, open, sent } = withScreen('MessageThreadScreen');

const BOX = 'Tu respuesta';

/** Signs a seller or a buyer in, and returns the first question in her inbox for which `which` returns true. */
async function question(
  side: 'seller' | 'buyer',
  which: (thread: MessageThreadRecord) => boolean = ({ product }) => product.status === 'STATUS_LIVE',
) {
  await enter(side);
  // Asks the same service as the inbox does, but for both tabs at once and for up to 100 questions
  // from the start.
  const getMessages = side === 'seller' ? commentService.getSellerMessages : commentService.getBuyerMessages;
  const { comments } = await bodyOf(getMessages(store.getState().auth.user!, 'all', 0, 100));
  // If no question fits, this is undefined and the test stops where it takes the id from it.
  return comments.find(which)!;
}

test('a reply that fails stays in its box and the reason is shown; once sent, it is in the thread', async () => {
  const { id: parentId, comment } = await question('buyer');
  await open({ parentId, userType: 'buyer' });
  await screen.findByText(comment);
  // Only a seller can mark a question as seen.
  expect(screen.queryByRole('button', { name: 'Marcar como visto' })).toBeNull();
  // Spaces alone do not count as a reply, so the button has to stay disabled.
  await type(BOX, '  ');
  expect(screen.getByRole('button', { name: 'Enviar' })).toBeDisabled();
  await type(BOX, ' Y de largo? ');
  await sandbox.answerOnce(`*/comments/${parentId}/comments`, {
    status: 400,
    body: { message: 'Product is not live' },
  });
  await press('Enviar');
  await screen.findByText('El producto ya esta vendido');
  await press('OK');
  // The text is kept exactly as typed, with its outer spaces, so that nothing is lost when the
  // request fails.
  expect(screen.getByLabelText(BOX).props.value).toBe(' Y de largo? ');
  await press('Enviar');
  await screen.findByText('Y de largo?');
  expect(screen.getByLabelText(BOX).props.value).toBe('');
  // Two requests with the same body: the one that failed and the one that succeeded. The spaces
  // are trimmed for sending only.
  expect(await sent(`/comments/${parentId}/comments`)).toEqual(Array(2).fill({ comment: 'Y de largo?' }));
});

test('the seller can mark a question as seen, and try again if that fails', async () => {
  const { id: parentId } = await question('seller', ({ seen_by_seller: seen }) => !seen);
  await open({ parentId, userType: 'seller' });
  await screen.findByLabelText(BOX);
  // Cuts the connection, so the app gets no response at all, unlike the status 400 above.
  await sandbox.answerOnce('*/seens', { status: 'cut' });
  await press('Marcar como visto');
  await screen.findByText('Hubo un error al marcar el producto como visto. Intenta de nuevo');
  await press('OK');
  expect(screen.queryByText('Mensaje Visto')).toBeNull();
  await press('Marcar como visto');
  await screen.findByText('Mensaje Visto');
  expect(screen.getByRole('button', { name: 'Marcar como visto' })).toBeDisabled();
});

// In both cases the app does not get the saved reply back, so it has to load the thread again to
// show it.
test.each([
  ['although the response is empty', { status: 200, body: {} }],
  ['although the response was lost', { status: 'cut' }],
])('a reply that the server has saved appears %s, and marks the question as seen', async (_, answer) => {
  // A condition given here replaces the default one, so the check for a live product has to be
  // repeated.
  const { id: parentId } = await question(
    'seller',
    (thread) => thread.product.status === 'STATUS_LIVE' && !thread.seen_by_seller,
  );
  await open({ parentId, userType: 'seller' });
  await screen.findByLabelText(BOX);
  // With `after`, the server handles the request first and the prepared answer takes the place of
  // its own. The reply therefore exists although the app cannot tell from the answer.
  await sandbox.answerOnce(`*/comments/${parentId}/comments`, { after: true, ...answer });
  await type(BOX, 'Sí, está');
  await press('Enviar');
  await screen.findByText('Sí, está');
  expect(screen.getByLabelText(BOX).props.value).toBe('');
  await screen.findByText('Mensaje Visto');
});

test('a thread that fails to load can be requested again, and leads to its product', async () => {
  const { id: parentId, product } = await question('buyer');
  // A successful status with a body that lacks the fields of a thread must count as a failed load,
  // and not be drawn half empty.
  await sandbox.answerOnce(`*/comments/${parentId}`, { body: { id: 5 } });
  await open({ parentId });
  await screen.findByRole('button', { name: 'Reintentar' });
  // Without a thread there is nothing to reply to, so the box is missing too.
  expect(screen.queryByLabelText(BOX)).toBeNull();
  await press('Reintentar');
  const title = await screen.findByText(product.title);
  await pressOn(title);
  await arrivesAt('ProductDetailScreen');
  expect(currentRoute()?.params).toMatchObject({ productId: product.id });
});

test('nobody can reply in a thread about a paused product', async () => {
  const { id: parentId } = await question('seller', ({ product }) => product.status === 'STATUS_PAUSED');
  await open({ parentId, userType: 'seller' });
  await screen.findByText('PAUSADO');
  screen.getByPlaceholderText(/^Este producto ya no se encuentra disponible/);
  // Some text is typed so that an empty box cannot be the reason for the disabled button.
  await type(BOX, 'Hola');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Enviar' })).toBeDisabled());
});
