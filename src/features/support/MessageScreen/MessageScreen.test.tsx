/*
 * Tests the inbox through the whole app against a sandbox server: questions that change tabs,
 * failed requests and responses that arrive in the wrong order. Each test signs in before it opens
 * the screen, and sets up a special answer before the request that should get it.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { arrivesAt, goBack, press, pressOn, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, enter, open } = withScreen('MessageScreen');

const rule = (fields: object) => sandbox.answerOnce('*/comments?filter=*', fields);
const choose = (name: string) => press(name, 'radio');
/**
 * Finds the rows by the " - " and the digit that starts the date. The tabs have no such text, so
 * they are left out.
 */
const rows = () => screen.findAllByRole('button', { name: /- \d/ });

test('a question moves to the other tab when the seller has answered it', async () => {
  await enter('seller');
  await open({ userType: 'seller' });
  const [first] = await rows();
  // The number of answered questions.
  screen.getByText('10');
  await pressOn(first!);
  await arrivesAt('MessageThreadScreen');
  await screen.findByLabelText('Tu respuesta');
  await type('Tu respuesta', 'Hola! Sí.');
  await press('Enviar');
  await screen.findByText('Hola! Sí.');
  await goBack();
  await screen.findByText('11');
  expect(screen.queryByText('Hola! Sí.')).toBeNull();
  await choose('Respondidos');
  await screen.findByText('Hola! Sí.');
});

test('after a failed request there is neither "no messages" nor a count', async () => {
  await enter('newcomer');
  // Has to come before `open`, since the first request leaves as soon as the screen is shown.
  await rule({ status: 500 });
  await open({ userType: 'buyer' });
  await screen.findByRole('button', { name: 'Reintentar' });
  expect(screen.queryByText('0')).toBeNull();
  await press('Reintentar');
  await screen.findByLabelText('No hay mensajes');
  // One zero for each tab, now that a response has come.
  expect(screen.getAllByText('0')).toHaveLength(2);
});

test('each tab shows its own questions, even if the response for the other one comes last', async () => {
  await enter('buyer');
  // Holds back the response of the first tab until `sendLate`, when the other tab is already
  // filled.
  await rule({ path: '*filter=unseen*', delay: HELD, body: { comments: [] } });
  await open({ userType: 'buyer' });
  await choose('Leídos');
  const { length } = await rows();
  await sandbox.sendLate();
  await waitFor(async () => {
    const [request] = await sandbox.requests('filter=unseen');
    expect(request?.status).toBe(200);
  });
  // The late response was empty, so an unchanged number of rows shows that it did not replace
  // those of the chosen tab.
  expect(await rows()).toHaveLength(length);
});
