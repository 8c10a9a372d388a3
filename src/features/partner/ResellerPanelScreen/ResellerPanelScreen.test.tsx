/*
 * Tests the reseller's panel as a user meets it: the lists of suppliers, the sales with their
 * filters, and the pause of the search. `start` signs in, loads the account and opens the panel
 * with params that ask for a list. The tests then press and type, and in between they change the
 * sandbox's data without the app knowing, or make a single request fail. Names such as sol.ropero
 * and numbers such as "ACTIVOS (4)" come from the sandbox's data and have to change along with it.
 */
import { screen, waitFor, within } from '@testing-library/react-native';
import { MONTHS } from '~/base/labels/months';
import { userDetails } from '~/state/auth/accountCreators';
import { partnerService } from '~/state/partner/service';
import { bodyOf } from '~/testing/answers';
import {
  arrivesAt,
  dispatch,
  goTo,
  pick,
  press,
  pressOn,
  scrollToEnd,
  type,
  withScreen,
} from '~/testing/app';

const { sandbox, sent, enter, open } = withScreen('ResellerPanelScreen');

/**
 * The params that ask for the list of active suppliers. Other tests spread them and change a flag,
 * or add the type that opens the sales.
 */
const active = { initActive: true, initPending: false, initFinished: false };
const FAILED = 'Algo salió mal, por favor intenta nuevamente.';

const choose = (role: 'radio' | 'tab', name: string | RegExp) => press(name, role);

/**
 * The account is loaded before the panel opens, so that the user's details are in the store from
 * the first render. `key` picks another account of the sandbox.
 */
async function start(params: Parameters<typeof open>[0] = active, key = 'reseller') {
  await enter(key);
  await dispatch(userDetails());
  await open(params);
}

test('each list has the suppliers of its state, found by name or code', async () => {
  await start();
  await screen.findByText('sol.ropero');
  // The numbers are loaded by a request of their own.
  await screen.findByRole('radio', { name: 'ACTIVOS (4)' });
  screen.getByText('Confirmar recepción de prendas');
  // The spaces and capitals are intended: the search must find lara.percha in spite of them.
  await type('Buscar por apodo o sku', ' LARA ');
  expect(screen.queryByText('sol.ropero')).toBeNull();
  screen.getByText('SKU: LARA');

  await choose('radio', 'PENDIENTES (2)');
  await screen.findByText('tina.baul');
  expect(screen.queryByText('lara.percha')).toBeNull();
  await choose('radio', 'FINALIZADOS');
  await screen.findByText('Falta de prendas');
});

test('a reseller who is also a supplier finds only her own suppliers here', async () => {
  // Gives the same account a relation in which she is the supplier. It must neither raise the
  // number of pending suppliers above 2 nor appear in the list.
  await sandbox.control('POST', '/accounts/reseller-1/matches', { with: 'reseller' });
  await start();
  await screen.findByRole('radio', { name: 'PENDIENTES (2)' });
  await choose('radio', /PENDIENTES/);
  await screen.findByText('tina.baul');
  expect(screen.getAllByRole('button', { name: 'VER SOLICITUD' })).toHaveLength(2);
});

test('the panel opens the first list that is not empty, and can be loaded again after a failure', async () => {
  const relations = (await sandbox.control('GET', '/relations')) as {
    id: number;
    reseller: string;
    status: string;
  }[];
  // Ends this reseller's relations that are signed or wait for a signature, one after the other.
  // That empties the list of active suppliers and leaves the two pending ones.
  for (const { id, reseller, status } of relations)
    if (reseller === 'rita.revende' && /SIGNED|CONTRACT/.test(status))
      await sandbox.control('POST', `/relations/${id}/steps`, { step: 'end' });
  // Set up only after the loop, right before the panel opens, so that the panel's own request is
  // the one that fails.
  await sandbox.answerOnce('*/relations*', { status: 500 });
  await start();
  await screen.findByText(FAILED);
  await press('Reintentar');
  await screen.findByText('tina.baul');
  // The params asked for the active list, but that one is empty now, so the panel has chosen the
  // pending one.
  screen.getByRole('radio', { name: 'PENDIENTES (2)', checked: true });
  await choose('radio', 'ACTIVOS (0)');
  await screen.findByText('Tenés vendedores para aprobar en PENDIENTES');
});

test('new params for an open panel choose its list, and the numbers are loaded again', async () => {
  await start();
  await screen.findByText('sol.ropero');
  const relations = (await sandbox.control('GET', '/relations')) as { id: number; supplier: string }[];
  const { id } = relations.find(({ supplier }) => supplier === 'tina.baul')!;
  await goTo('ResellerTrainingVideos');
  // The approval happens in the sandbox while another page is open, and the app isn't told. The
  // number can therefore fall from 2 to 1 only if the panel loads it again.
  await sandbox.control('POST', `/relations/${id}/steps`, { step: 'approve' });
  await goTo('ResellerPanelScreen', { ...active, initActive: false, initPending: true });
  await screen.findByRole('radio', { name: 'PENDIENTES (1)', checked: true });
  await screen.findByText('olga.placard');
  await goTo('ResellerPanelScreen', active);
  // The approved supplier has moved from the pending list to the active one.
  await screen.findByText('tina.baul');
  screen.getByRole('tab', { name: 'Vendedores', selected: true });
});

test('"VER VENTAS" selects its supplier once; the filter offers all present and former suppliers', async () => {
  await start();
  await screen.findByText('sol.ropero');
  const [first] = screen.getAllByRole('button', { name: 'VER VENTAS' });
  await pressOn(first!);
  await screen.findByRole('button', { name: 'Vendedores: sol.ropero' });
  await choose('tab', 'Vendedores');
  await screen.findByRole('radio', { name: 'ACTIVOS (4)', checked: true });
  await choose('tab', 'Ventas');
  // The button has its plain name again, without "sol.ropero". The supplier was selected for the
  // first visit only, and going to the other tab and back doesn't select her again.
  await press('Vendedores');
  const options = await screen.findAllByRole('radio');
  const offers = (name: string) => options.some((option) => within(option).queryByText(name));
  // tina.baul is still pending, so she is neither a present nor a former supplier, and the filter
  // leaves her out.
  expect(['sol.ropero', 'lara.percha', 'nora.pocas', 'tina.baul'].map(offers)).toEqual([
    true,
    true,
    true,
    false,
  ]);
});

test('the search for new suppliers can be paused and resumed; a failure changes nothing', async () => {
  await start();
  await screen.findByText('sol.ropero');
  await sandbox.answerOnce('/pauses/*', { status: 400 });
  await press('Pausar conexión con nuevos vendedores');
  await press('Aceptar');
  await screen.findByText(FAILED);
  await press('OK');
  // The dialog of the panel is still open behind the error, so the change can be tried again
  // without pressing the link a second time.
  await press('Aceptar');
  await screen.findByText('Quiero recibir más vendedores');
  await press('Quiero recibir más vendedores');
  await press('Aceptar');
  await screen.findByText('Pausar conexión con nuevos vendedores');
  // The failed request was one to pause, so the single request to resume is the one from the
  // second dialog.
  expect(await sent('/unpauses/')).toHaveLength(1);
});

test('a reseller who has paused the search reads so, instead of that she will be contacted', async () => {
  // In this account the search is already paused when the panel opens. After resuming, the other
  // message has to appear without the panel being opened again.
  await start(active, 'reseller-paused');
  await screen.findByText('Pausaste la conexión con nuevos vendedores');
  await press('Quiero recibir más vendedores');
  await press('Aceptar');
  await screen.findByText('En breve te contactaremos con un vendedor');
});

test('sales are listed by month and supplier, page after page', async () => {
  await start({ ...active, type: 'sales' });
  // The month and the year are taken from the service's answer, so the test doesn't depend on a
  // fixed date.
  const { items } = await bodyOf(partnerService.getPartnerResellerSales({ offset: 0 }));
  const { month, year } = items.find(({ username }) => username === 'lara.percha')!;
  // A sale of a different month, which has to disappear once the filter is set.
  const other = items.find((one) => one.month !== month)!;
  // The field and the query both use two digits: month 3 becomes "03".
  const digits = String(month).padStart(2, '0');
  await screen.findAllByText(`${MONTHS[month]} ${year}`);
  // Reaching the end of the list has to ask for the page after the one with offset 0.
  await scrollToEnd(screen.getByText('Concepto'));
  await waitFor(async () => expect(await sent('/reseller/sales?offset=1')).toHaveLength(1));
  await type('Mes y año', digits.slice(0, 1));
  await type('Mes y año', `${digits}/${String(year).slice(0, 3)}`);
  // Counted after the incomplete texts, so the two further requests expected below are the one for
  // the complete month and the one for the supplier.
  const before = await sent('/reseller/sales');
  await type('Mes y año', `${digits}/${year}`);
  await waitFor(() => expect(screen.queryByText(RegExp(`^${MONTHS[other.month]}`))).toBeNull());
  await pick('Vendedores', 'lara.percha');
  await waitFor(() => expect(screen.queryByText('sol.ropero')).toBeNull());
  await screen.findByRole('button', { name: /^Ver detalle/ });
  expect(await sent('/reseller/sales')).toHaveLength(before.length + 2);
  // Just one request has the month and a supplier together, which shows that choosing the supplier
  // keeps the month.
  expect(await sent(`/reseller/sales?month=${digits}&year=${year}&supplier=`)).toHaveLength(1);

  const amounts = () => screen.getAllByText(/^\$/).map(({ props }) => props.children as string);
  // Passes over the first amount on the page and keeps the second, for the comparison at the end.
  const [, hers] = amounts();
  await sandbox.answerOnce('*/sales/details*', { status: 500 });
  await press(/^Ver detalle/);
  await arrivesAt('ResellerSaleDetailsScreen');
  await screen.findByText(FAILED);
  await press('Reintentar');
  await screen.findByText(`Detalle de ventas lara.percha del mes ${MONTHS[month]}`);
  // The last amount on the page with the details must equal the one kept from the list, so that
  // both pages agree about the same sales.
  expect(amounts().at(-1)).toBe(hers);
});
