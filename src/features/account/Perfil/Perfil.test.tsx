/*
 * Checks the profile through the running app: its counters, balance and stars, the warnings before
 * signing out, and the menu rows that depend on roles. `counted` signs in, puts the wanted numbers
 * into the sandbox's answer for the statistics and opens the page. The tests then press buttons by
 * their accessible names and look at the screen or the store.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { PrivateStatsRecord } from '~/base/records/account';
import { changeWork } from '~/blocks/sending/unsent';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { setStateActiveTab } from '~/state/profile/ownProductCreators';
import { selectImagesForSelling } from '~/state/sell/creators';
import { publish } from '~/state/sell/uploads';
import { arrivesAt, dispatch, press, withScreen } from '~/testing/app';
import { fillDraft } from '~/testing/draft';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, enter, open } = withScreen('Perfil');

/** Opens the profile with these counters in the user's private statistics. */
const counted = async (counters: Partial<PrivateStatsRecord>) => {
  await enter('newcomer');
  await dispatch(callStatsPrivate());
  // The statistics loaded just before are the base, so a test replaces only the keys it names and
  // the rest stays as the sandbox sent it.
  const body = { ...store.getState().auth.statsPrivate, ...counters };
  await sandbox.answer('/users/*/stats/private', { body });
  // The second load brings the changed answer into the store before the page opens.
  await dispatch(callStatsPrivate());
  await open();
};

/**
 * The default for the cases that aren't about messages. A case with its own
 * COUNTERS_GROUP_COMMENTS replaces it, because its counters are spread later.
 */
const nobody = { buyer: { unseen: 0 }, seller: { unseen: 0 } };

// Each case has a title, the counters, the menu that must be marked and the names of its rows.
// Where two statuses are given, only the first may count: 3 paid sales and 9 in sending give "Mis
// ventas, 3".
test.each<[string, Partial<PrivateStatsRecord>, 'Vendiendo' | 'Comprando', string[]]>([
  [
    'paid sales; a total may be text',
    {
      COUNTERS_GROUP_SELLING: [
        { status: 'STATUS_ACCREDITED', total: '3' },
        { status: 'STATUS_SENDING', total: 9 },
      ],
    },
    'Vendiendo',
    ['Mis ventas, 3', 'Mis productos', 'Mensajes'],
  ],
  [
    'offers on her products',
    {
      COUNTERS_GROUP_PRODUCTS: [
        { status: 'STATUS_OFFER', total: 2 },
        { status: 'STATUS_LIVE', total: 40 },
      ],
    },
    'Vendiendo',
    ['Mis ventas', 'Mis productos, 2', 'Mensajes'],
  ],
  [
    'questions to the seller',
    { COUNTERS_GROUP_COMMENTS: { ...nobody, seller: { unseen: 12 } } },
    'Vendiendo',
    ['Mis ventas', 'Mis productos', 'Mensajes, 12'],
  ],
  [
    'unpaid purchases',
    {
      COUNTERS_GROUP_BUYING: [
        { status: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN', total: '2' },
        { status: 'STATUS_ACCREDITED', total: 5 },
      ],
    },
    'Comprando',
    ['Mis compras, 2', 'Mensajes'],
  ],
  [
    'answers to the buyer',
    { COUNTERS_GROUP_COMMENTS: { ...nobody, buyer: { unseen: 1 } } },
    'Comprando',
    ['Mis compras', 'Mensajes, 1'],
  ],
])('counters show in the profile and in the menu behind it: %s', async (_, counters, menu, rows) => {
  await counted({ COUNTERS_GROUP_COMMENTS: nobody, ...counters });
  const other = menu === 'Vendiendo' ? 'Comprando' : 'Vendiendo';
  // A name given as a string must match in full, so this fails if the other menu has news too. In
  // the same way, "Mis ventas" in the rows below proves that no number is shown there.
  screen.getByRole('button', { name: other });
  await press(`${menu}, hay novedades`);
  await arrivesAt(menu);
  for (const name of rows) screen.getByRole('button', { name });
});

test('the profile shows the balance and the stars, and signs out after a confirmation', async () => {
  // A balance of zero is still shown as an amount, and 3.5 stars are announced as 4.
  await counted({ account_total_balance: 0, stars: 3.5 });
  screen.getByRole('button', { name: 'Mi cuenta, $0' });
  screen.getByRole('image', { name: '4 estrellas' });
  await press('Salir');
  await press('Cancelar');
  expect(store.getState().auth.isLoggedIn).toBe(true);
  await press('Salir');
  await press('SALIR');
  await arrivesAt('Home');
  expect(store.getState().auth).toMatchObject({ isLoggedIn: false, token: null, statsPrivate: null });
});

test('a user who has something that is not published or sent is warned before she signs out', async () => {
  await counted({});
  await act(() => fillDraft(store));
  // The held answer keeps the upload unfinished until sendLate, so the warning can be seen.
  await sandbox.answerOnce('/products', { method: 'POST', delay: HELD });
  // The publishing isn't awaited: it can't finish before the held answer is sent, and the test
  // would hang here.
  await act(async () => void store.dispatch(publish()));
  await press('Salir');
  const warning = /^Tenés un producto que todavía no se publicó/;
  screen.getByText(warning);
  await sandbox.sendLate();
  // The dialog is still open. Its whole text equals the question only when the warning in front
  // has gone.
  await waitFor(() => screen.getByText('Estás segura que querés salir?'));
  await act(async () => changeWork('ticket', { typed: { subject: 'Pago' } }));
  screen.getByText(/^Hay cosas que escribiste y no enviaste/);

  await act(() => fillDraft(store));
  await sandbox.answerOnce('/products', { method: 'POST', status: 500 });
  // The images are selected while the upload is under way, and then it fails. The failed upload
  // must still be warned about, and it goes before the ticket text, which is still unsent.
  await act(async () => {
    const upload = store.dispatch(publish());
    store.dispatch(selectImagesForSelling());
    await upload;
  });
  screen.getByText(warning);
});

// A role pending its match already shows "Revendé", while the roles that end in PENDING show no
// row.
test.each([
  [
    ['ROLE_RESELLER_PENDING_MATCH', 'ROLE_SUPPLIER'],
    ['Revendé', 'Vendé'],
  ],
  [['ROLE_RESELLER'], ['Revendé']],
  [['ROLE_RESELLER_PENDING', 'ROLE_SUPPLIER_PENDING'], []],
])('with the roles %s a seller finds %s', async (roles, rows) => {
  await counted({ roles });
  await press(/^Vendiendo/);
  // This row is there with all the roles tested. Waiting for it makes sure that the menu is drawn;
  // otherwise the case with no rows could pass too early.
  await waitFor(() => screen.getByRole('button', { name: 'Medios de cobro' }));
  const found = ['Revendé', 'Vendé'].filter((name) => screen.queryByRole('button', { name }));
  expect(found).toEqual(rows);
});

test('"Mis productos" opens with the products on sale, whichever tab was open last', async () => {
  await counted({});
  // Another tab is set first, so the check at the end can pass only if opening the row changes it.
  await dispatch(setStateActiveTab('pausedProducts'));
  await press(/^Vendiendo/);
  await press(/^Mis productos/);
  await arrivesAt('MyProducts');
  expect(store.getState().profile.activeTab).toBe('sellingProducts');
});
