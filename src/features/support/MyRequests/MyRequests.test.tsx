/*
 * Tests the list of support requests: when it loads, how it recovers from an error and where its
 * buttons lead. The number of requests sent is checked as well as the texts.
 */
import { screen } from '@testing-library/react-native';
import { arrivesAt, goTo, press, withScreen } from '~/testing/app';

const { sandbox, enter, open, sent } = withScreen('MyRequests');

test('the list is loaded with `shouldRefresh` only, can be retried, and opens a conversation', async () => {
  await enter('buyer');
  await open();
  await screen.findByText('Mis consultas');
  // Opened without `shouldRefresh`, the screen must not ask the server.
  expect(await sent('/tickets')).toEqual([]);

  await sandbox.answerOnce('*/users/*/tickets', { status: 500 });
  await goTo('MyRequests', { shouldRefresh: true });
  await screen.findByText('Reintentar');
  await press('Reintentar');
  await screen.findByText('Pagué dos veces la misma compra');
  screen.getByText(/No Aplica/);
  // The failed request and its repetition, and none from the first visit.
  expect(await sent('/tickets')).toHaveLength(2);
  await press(/Pagué dos veces/);
  await arrivesAt('RequestConversation');
});

test('without tickets there is a hint, and without anybody in the chat the button opens the form', async () => {
  await enter('newcomer');
  // Sets the chat as unattended, which is what makes the button lead to the form.
  await sandbox.control('PATCH', '/help', { live_chat: false });
  await open({ shouldRefresh: true });
  await screen.findByText('Tus consultas');
  await press('CREAR NUEVA CONSULTA');
  await arrivesAt('NewRequest');
});
