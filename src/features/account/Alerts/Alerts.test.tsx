/*
 * Presses the notification switches of the `Alerts` page and checks both the requests that go out
 * and what the switches show afterwards, with the sandbox answering as the server. A switch is
 * found by the label that `TopicRow` builds from title, subtitle and column.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { press, withScreen } from '~/testing/app';

const { sandbox, sent, enter, open } = withScreen('Alerts');

const flip = (name: string) => press(name, 'switch');
/**
 * Leaves out other requests to the same path. `?? ''` is needed because
 * `JSON.stringify(undefined)` gives undefined, which has no `includes`.
 */
const patches = async () =>
  (await sent('/users/')).filter((body) => JSON.stringify(body ?? '').includes('communicationsPreferences'));
const start = async () => {
  await enter();
  await open();
  // Until the account data are there, the page shows `MissingAccount` and has no switches to
  // press.
  await screen.findByText('Nuevas seguidoras');
};

test('each switch saves its own preference at once', async () => {
  await start();
  await flip('Promociones de vestidores que sigo, Mail');
  await flip('Promociones de mi vestidor, Push');
  await waitFor(async () =>
    expect(await patches()).toEqual([
      { communicationsPreferences: { promotion_mail: false } },
      { communicationsPreferences: { my_promotions_push: false } },
    ]),
  );
  // Two topics are titled "Promociones", so this also shows that neither the other topic nor the
  // push switch beside it changes a mail switch.
  expect(screen.getByRole('switch', { name: 'Promociones de vestidores que sigo, Mail' })).not.toBeChecked();
  expect(screen.getByRole('switch', { name: 'Promociones de mi vestidor, Mail' })).toBeChecked();
});

test.each<[string, object]>([
  ['refused', { status: 400 }],
  ['not answered', { status: 'cut' }],
  ['answered by a server that is down', { status: 503 }],
])('a change that was %s shows an error, and its switch shows the server’s value again', async (_, rule) => {
  await start();
  // The rule holds for one request, so the second flip below succeeds and its switch stays off.
  await sandbox.answerOnce('/users/*', { method: 'PATCH', ...rule });
  const newsletter = { name: 'Newsletter de Molbrani, Mail' };
  await flip(newsletter.name);
  await screen.findByRole('button', { name: 'OK' });
  await press('OK');
  await waitFor(() => expect(screen.getByRole('switch', newsletter)).toBeChecked());
  await flip(newsletter.name);
  // The failed change counts as well, because it was sent.
  await waitFor(async () => expect(await patches()).toHaveLength(2));
  expect(screen.getByRole('switch', newsletter)).not.toBeChecked();
});
