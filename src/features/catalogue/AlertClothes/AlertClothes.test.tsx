/*
 * Drives the alerts page in the app against a sandbox server, through a change, two deletions and
 * a list that fails to load. Refusals are set up just before the press that triggers the request,
 * and the server's own list is read to confirm what was really stored.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { alertsService } from '~/state/alerts/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, withScreen } from '~/testing/app';

const { sandbox, store, enter, open } = withScreen('AlertClothes');

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

/**
 * Refuses one request with a 400. The same request succeeds when the test repeats it, so no reset
 * is needed.
 */
const refuseNext = (method: string, path: string) => sandbox.answerOnce(path, { method, status: 400 });
const gone = (find: () => unknown) => waitFor(() => expect(find()).toBeNull());

test('alerts can be changed and deleted, and a failure leaves them as they were', async () => {
  // Asks the service directly, not the page, so it shows what the server holds.
  const frequencies = async () =>
    (await bodyOf(alertsService.getAlerts(store.getState().auth.user))).map(({ frequency }) => frequency);
  await enter('buyer');
  await open();
  await screen.findByText('Para Olivia');
  expect(screen.getAllByText(/^Mujer > Ropa > /)).toHaveLength(3);

  await press('Frecuencia: Diaria');
  await press('Semanal', 'radio');
  await gone(() => screen.queryByRole('button', { name: 'Frecuencia: Diaria' }));
  // One alert was changed, so the other two must have been weekly before.
  expect(await frequencies()).toEqual([168, 168, 168]);

  await refuseNext('DELETE', '/alerts/*');
  await press('Eliminar Para Olivia');
  await screen.findByText('Ups!');
  // The loading layer has to go after a refusal too, or it would stay over the cards.
  expect(screen.queryByLabelText('Cargando')).toBeNull();
  await press('OK');
  // The alert is deleted, but the list can't be loaded again. The old list would still show the alert.
  await refuseNext('GET', '/users/*/alerts');
  await press('Eliminar Para Olivia');
  await screen.findByText('Ups!');
  await press('OK');
  expect(screen.queryByText('Para Olivia')).toBeNull();
  await press('Reintentar');
  await screen.findAllByText(/^Mujer > Ropa > /);
  expect(await frequencies()).toHaveLength(2);
});

test('a list that fails to load can be requested again, and an empty one leads to the shop', async () => {
  await refuseNext('GET', '/users/*/alerts');
  await enter('newcomer');
  await open();
  await screen.findByText('Ups!');
  await press('OK');
  expect(screen.queryByText('Todavía no tenés ninguna alerta!')).toBeNull();
  await press('Reintentar');
  await screen.findByText('Todavía no tenés ninguna alerta!');
  await press('CREAR ALERTA');
  await arrivesAt('BuyProducts');
});
