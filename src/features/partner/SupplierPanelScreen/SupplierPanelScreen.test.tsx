/*
 * Drives the supplier's panel through the app against a sandbox server. Each test signs in with a
 * prepared account, opens the panel and checks what she reads, where she arrives or what was sent.
 * `sandbox.control` changes the server's data behind the app's back, while `answerOnce` replaces
 * one answer with a failure or a delay, and has to be set before the step that sends the request.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { userDetails } from '~/state/auth/accountCreators';
import { arrivesAt, dispatch, goBack, goTo, pick, press, scrollToEnd, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent, enter, open } = withScreen('SupplierPanelScreen');

const active = { initActive: true, initFinished: false };
const FAILED = 'Algo salió mal, por favor intenta nuevamente.';
const WAITS = 'En breve te contactaremos con un revendedor';

const choose = (role: 'radio' | 'tab', name: string) => press(name, role);

/**
 * The user's details have to be loaded after signing in and before the panel opens, because the
 * panel depends on the account's roles and membership.
 */
async function start(params: Parameters<typeof open>[0], key = 'supplier') {
  await enter(key);
  await dispatch(userDetails());
  await open(params);
}

/** Opens another page, then comes back. */
async function visitOther() {
  // The second visit passes no parameters, so it asks for no particular list and the panel should
  // keep the chosen one.
  await goTo('PartnerLandingWebViewScreen');
  await goTo('SupplierPanelScreen');
}

test('a supplier who comes back to the panel finds its cards up to date, in the list that she had chosen', async () => {
  await start(active);
  await screen.findByRole('button', { name: 'INFORMAR ENTREGA DE PRENDAS' });
  const relations = (await sandbox.control('GET', '/relations')) as { id: number; reseller: string }[];
  const { id } = relations.find(({ reseller }) => reseller === 'gala.vende')!;
  // Counts the buttons by their disabled state, since each active agreement can have its own.
  const more = (disabled: boolean) =>
    screen.queryAllByRole('button', { name: 'QUIERO ENTREGAR MÁS PRENDAS', disabled });

  // The step is made on the server only, so the panel can't know of it until she comes back and
  // the agreements are loaded again.
  await sandbox.control('POST', `/relations/${id}/steps`, { step: 'dispatch' });
  await visitOther();
  await waitFor(() => expect(more(true)).toHaveLength(1));

  await choose('radio', 'FINALIZADOS');
  // Confirmed while the finished list is chosen. Finding dalia.fin after the visit shows that the
  // list was kept, and the two enabled buttons under ACTIVOS show that the cards were renewed too.
  await sandbox.control('POST', `/relations/${id}/steps`, { step: 'confirm' });
  await visitOther();
  await screen.findByText('dalia.fin');
  await choose('radio', 'ACTIVOS');
  await waitFor(() => expect(more(false)).toHaveLength(2));

  await choose('tab', 'Mi perfil');
  // Arriving with a wish for the finished list has to win over the open profile tab: the panel
  // goes back to the resellers and shows that list.
  await goTo('SupplierPanelScreen', { initActive: false, initFinished: true });
  await screen.findByText('dalia.fin');
});

test('a supplier without a reseller reads that she has to wait, until one is found', async () => {
  await start(undefined, 'supplier-waiting');
  await screen.findByText(WAITS);
  await sandbox.control('POST', '/accounts/supplier-waiting/matches', { with: 'reseller' });
  await visitOther();
  await waitFor(() => expect(screen.queryByText(WAITS)).toBeNull());
});

test('the agreement that keeps a supplier from leaving is the one in force, not the newest one', async () => {
  // Set before the panel opens, so that the first request for the agreements is the one that
  // fails.
  await sandbox.answerOnce('*/relations*', { status: 500 });
  await start(active);
  await choose('tab', 'Mi perfil');
  // Without her agreements the page can't know whether she has one.
  await screen.findByRole('button', { name: 'Reintentar' });
  // Checked only after the retry button has appeared. Earlier, the link would also be missing just
  // because the agreements were still loading.
  expect(screen.queryByText('Quiero darme de baja')).toBeNull();
  await press('Reintentar');
  await screen.findByText('Quiero darme de baja');
  await press('Quiero darme de baja');
  await arrivesAt('SupplierResignScreen');
  // The link has to pass on the signed agreement whose term still runs. `isDropout` is false
  // because there is an agreement to end.
  expect(currentRoute()?.params).toMatchObject({
    relation: { reseller: { user: { username: 'gala.vende' } } },
    expired: false,
    isDropout: false,
  });
});

test('a supplier who goes back while she is leaving the programme finds the way into it, not her old panel', async () => {
  await start(undefined, 'supplier-waiting');
  await choose('tab', 'Mi perfil');
  await screen.findByText('Quiero darme de baja');
  await press('Quiero darme de baja');
  await screen.findByRole('button', { name: 'Motivos' });
  await pick('Motivos', 'Otro');
  await type('Tu opinión', 'Me mudo');
  // Holds the answer back until `sendLate`, so that she can leave the page while her request is
  // still on its way.
  await sandbox.answerOnce('*/dropouts', { delay: HELD });
  await press('Aceptar');
  // Going back has to wait until the request is out; otherwise the test wouldn't cover an answer
  // that arrives after she has left the page.
  await waitFor(async () => expect(await sent('/dropouts')).toHaveLength(1));
  await goBack();
  await arrivesAt('SupplierPanelScreen');
  await sandbox.sendLate();
  // The late answer has to take effect although the page that sent the request is no longer the
  // current one.
  await arrivesAt('ResellerHowTo');
});

test('all localities are sent together, after the supplier has confirmed a warning', async () => {
  await start(active);
  await choose('tab', 'Mi perfil');
  await press('LOCALIDADES');
  await screen.findAllByRole('button', { name: /^Localidad: / });
  await press('Agregar localidad +');
  const fields = () => screen.getAllByRole('button', { name: /^Provincia/ });
  // Counted after the new field was added, so it includes the locality that is about to be chosen.
  const count = fields().length;
  await pick('Provincia$', 'Mendoza', 'mend');
  await pick('Localidad$', 'Godoy Cruz', 'godoy');
  await sandbox.answerOnce('*/regions', { method: 'PATCH', status: 500 });
  await press('ACTUALIZAR INFORMACIÓN');
  // Confirms the warning and sends the first attempt, which fails. After the error is dismissed,
  // the same button sends again, so the warning has to have stayed open.
  await press('Aceptar');
  await screen.findByText(FAILED);
  await press('OK');
  await press('Aceptar');
  await waitFor(() => expect(screen.queryByText('IMPORTANTE')).toBeNull());
  const bodies = (await sent('/regions')) as { regions?: number[] }[];
  // The last body belongs to the repeated attempt. It must carry the id of each locality on the
  // page, not just the new one, and the fields must still be there afterwards.
  expect(bodies.at(-1)!.regions).toHaveLength(count);
  expect(fields()).toHaveLength(count);
});

test('a page of sales that could not be loaded can be loaded again', async () => {
  await start(active);
  await choose('tab', 'Ventas');
  await screen.findAllByText('A liberar');
  await sandbox.answerOnce('*/sales?page=2*', { status: 500 });
  await scrollToEnd(screen.getByText('Concepto'));
  await screen.findByText('Reintentar');
  await press('Reintentar');
  // Twenty sales are two pages of ten: the retry has loaded the second page, once.
  await waitFor(() => expect(store.getState().partner.supplierSales).toHaveLength(20));
  await scrollToEnd(screen.getByText('Concepto'));
  await waitFor(() => expect(store.getState().partner.supplierSales.length).toBeGreaterThan(20));
  // A page that was loaded twice would repeat its sales, and the set would then be smaller than
  // the list.
  const ids = store.getState().partner.supplierSales.map(({ sku }) => sku);
  expect(new Set(ids).size).toBe(ids.length);
});
