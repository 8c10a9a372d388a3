/*
 * Tests the user's own profile page inside the running app, against a sandbox that answers the
 * requests. `start` enters with a named account and opens the page, while `turn` and `isOn` work a
 * switch by its label. Rules given to the sandbox before a press make the next request fail, and
 * the tests then compare the screen with the store.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { arrivesAt, press, withScreen } from '~/testing/app';

const { sandbox, store, enter, open } = withScreen('editInfo');

/**
 * The switches are rendered only once the user's records are there, so finding this text means
 * that the page has loaded.
 */
const start = async (key: string) => {
  await enter(key);
  await open();
  await screen.findByText('Modo Vacaciones');
};
const turn = (name: string) => press(name, 'switch');
const isOn = (name: string) =>
  screen.getByRole('switch', { name }).props.accessibilityState?.checked as boolean;

test('a new member reads what is missing, and her counts lead to her closet', async () => {
  await start('newcomer');
  for (const text of ['Ingrese aquí su descripción', 'Sin ciudad', 'Sin métodos de envío'])
    screen.getByText(text);
  expect(screen.getByRole('button', { name: '0 Seguidores' })).toBeDisabled();
  await press('0 Productos');
  await arrivesAt('ClosetDetailScreen');
  expect(currentRoute()?.params).toMatchObject({ userId: store.getState().auth.user });
  await screen.findByRole('tab', { name: /Productos/, selected: true });
});

test.each([
  ['premium', 'Vendedora Premium'],
  ['carriers-one', 'Envíos por Correo Argentino'],
])('the account %s reads "%s"', async (key, text) => {
  await start(key);
  screen.getByText(text);
});

test('the holiday switch turns at once, and back if the user cancels; confirmed, it pauses the closet', async () => {
  await start('seller');
  await turn('Modo Vacaciones');
  expect(isOn('Modo Vacaciones')).toBe(true);
  await press('Cancelar');
  expect(isOn('Modo Vacaciones')).toBe(false);

  await turn('Modo Vacaciones');
  await press('Si! Me voy de vacaciones!');
  // The component holds the result back for at least two seconds, longer than the default wait of
  // `findByText`, hence the 4000 ms.
  await screen.findByText('Modo vacaciones activado!', {}, { timeout: 4000 });
  expect(store.getState().auth.roles).toContain('ROLE_VACATION');
  await press('Cerrar');

  // The rule holds for one request, so only the change back fails. The role stays in the store and
  // the switch must show it.
  await sandbox.answerOnce('*/vacations/enables/disables', { status: 500 });
  await turn('Modo Vacaciones');
  await press('OK, ACTIVAR');
  await screen.findByText('Hubo un error', {}, { timeout: 4000 });
  expect(isOn('Modo Vacaciones')).toBe(true);
});

// Status 409 leads to the text about pending orders, a cut connection to the general one. Neither
// may end the session.
test.each([
  ['with orders under way', { status: 409 }, /^No podés eliminar tu cuenta/],
  ['without an answer', { status: 'cut' }, /^Algo salió mal/],
])('an account %s is not closed, and a dialog says so', async (_, rule, text) => {
  await start('seller');
  await sandbox.answerOnce('*/disables', rule);
  await turn('Eliminar mi Zudevovo');
  await press('Si, Eliminar mi cuenta');
  await screen.findByText(text);
  await press('OK');
  expect(isOn('Eliminar mi Zudevovo')).toBe(false);
  expect(store.getState().auth.isLoggedIn).toBe(true);
});

test('closing the account signs the user out', async () => {
  await start('newcomer');
  await turn('Eliminar mi Zudevovo');
  await press('Si, Eliminar mi cuenta');
  await waitFor(() => expect(store.getState().auth.isLoggedIn).toBe(false));
  await arrivesAt('Home');
});

test('a record that failed to load can be loaded again', async () => {
  await enter('newcomer');
  // Set after `enter`, so that it affects the loading of the page. `start` can't be used here,
  // because it waits for a page that has loaded.
  await sandbox.answer('/users/*', { method: 'GET', status: 500, times: 2 });
  await open();
  await screen.findByText('Reintentar');
  await press('Reintentar');
  await screen.findByText('Modo Vacaciones');
});
