/*
 * Tests the closet page through the running app: a test opens the screen, presses what a user
 * would press, and then checks the texts, the store or the addresses that the sandbox was asked
 * for. The helpers at the top turn the key of a test account into an id or a user name, and wait
 * for requests. A test that doesn't call `enter` runs as a guest. Since the request log grows
 * during a test, the order of its steps matters wherever requests are counted or the newest one is
 * read.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, press, pressOn, scrollToEnd, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { accountOf } from '~/testing/signIn';
import { openCloset } from '~/navigation/openPage';

const { sandbox, store, enter, open } = withScreen('ClosetDetailScreen');

/**
 * Goes through the same look-up by user name that the app uses, so no id is written into the
 * tests.
 */
const idOf = async (key: string) => {
  const { username } = await accountOf(sandbox, key);
  return (await bodyOf(userService.getUserId(username))).id;
};
const name = async (key: string) => (await accountOf(sandbox, key)).username;

/** The requested addresses that contain this text, the newest last. */
async function asked(path: string): Promise<string[]> {
  const requests = await sandbox.requests();
  // The paths are decoded, so that the tests can write `user[]=` instead of its escaped form.
  return requests.map((request) => decodeURIComponent(request.path)).filter((one) => one.includes(path));
}
/**
 * Repeats until the newest matching request contains the query. An older request with the same
 * query is not enough.
 */
const asks = (path: string, query: string) =>
  waitFor(async () => expect((await asked(path)).at(-1)).toContain(query));

/**
 * Waits for the tab first, because the tabs appear with the closet's record and not with the
 * screen.
 */
const turnTo = async (tab: RegExp) => {
  await screen.findByRole('tab', { name: tab });
  await press(tab, 'tab');
};
/**
 * Some failures also open a dialog. It has to be closed before the button on the page can be
 * pressed.
 */
const tryAgain = async () => {
  await screen.findByText('Reintentar');
  if (screen.queryByText('OK')) await press('OK');
  await press('Reintentar');
};

// Two closets lie on top of each other here. Each must keep its own tab and list, while the
// filters of the lower one survive what happens in the upper one.
test('a closet under another one keeps its tab and filters, and loads nothing again when the user returns', async () => {
  await enter('buyer');
  const [seller, popular] = [await idOf('seller'), await idOf('popular')];
  await open({ userId: seller });
  await screen.findByText('Filtrar');
  await press('Filtrar');
  const size = await screen.findByRole('checkbox', { name: 'M' });
  await pressOn(size);
  // Ends at `size[]=`, so the test doesn't depend on the value that stands for size M.
  const filtered = `?page=1&pageSize=30&user[]=${seller}&size[]=`;
  // The request goes out as soon as the size is ticked, before "Aplicar filtros" is pressed.
  await asks('/products?page', filtered);
  await press('Aplicar filtros');
  await arrivesAt('ClosetDetailScreen');
  await screen.findAllByRole('button', { name: /talle M$/ });

  // Opens the page without a press, so the state updates that follow have to be wrapped in `act`.
  await act(async () => openCloset(popular));
  await turnTo(/Seguidores/);
  await asks('/followers/', `/${popular}?page=1&pageSize=30`);
  await press('Sobre mí');
  await arrivesAt('ClosetInfo');
  // The counter on the info page leads back to the closet with the favourites chosen, which the
  // two checks after it confirm.
  await press(/\d favoritos$/);
  await arrivesAt('ClosetDetailScreen');
  await asks('/favourite?', `/${popular}/favourite?pageSize=30&offset=0`);
  screen.getByRole('tab', { name: /Favoritos/, selected: true });

  // Counted before going back, so that the same number afterwards proves that the return sent no
  // request for products.
  const before = (await asked('/products?page')).length;
  // One step is enough to reach the seller, because the counter went back to the page of the
  // popular closet instead of adding another one.
  await goBack();
  await screen.findAllByText(await name('seller'));
  screen.getByRole('tab', { name: /Productos/, selected: true });
  expect(store.getState().user.buyFilters.sizes).toHaveLength(1);
  expect(await asked('/products?page')).toHaveLength(before);
  await turnTo(/Seguidos/);
  await turnTo(/Productos/);
  // The `$` is the point of this check: nothing may follow the user, so the size filter is gone
  // once the tab has been left and opened again.
  await waitFor(async () =>
    expect((await asked('/products?page')).at(-1)).toMatch(new RegExp(`user\\[\\]=${seller}$`)),
  );
});

// Favourites go from `offset=0` to `offset=30`, followers from `page=1` to `page=2`. Both use
// pages of 30.
test('the end of a list loads the next page: people by page number, favourites by offset', async () => {
  const id = await idOf('popular');
  await open({ userId: id, tab: 'favourites' });
  await screen.findAllByRole('button', { name: /talle/ });
  // "Compartir" is in the header, which is part of the list, so it serves to find the list that
  // has to scroll.
  await scrollToEnd(screen.getByText('Compartir'));
  await asks('/favourite?', 'offset=30');
  await turnTo(/Seguidores/);
  await screen.findAllByRole('button', { name: /^Vestidor de/ });
  await scrollToEnd(screen.getByText('Compartir'));
  await asks('/followers/', '?page=2&pageSize=30');
  // Two pages of 30 make 60 people. Waiting for them in the store makes sure that the second page
  // has been added before the next scroll.
  await waitFor(() => expect(store.getState().user.selectedCloset[id]?.users?.items).toHaveLength(60));
  await scrollToEnd(screen.getByText('Compartir'));
  // The third scroll asks for nothing more: the two requests are those for pages 1 and 2.
  expect(await asked('/followers/')).toHaveLength(2);
});

test('a closet on holiday shows a notice instead of its products, but still its favourites', async () => {
  await open({ userId: await idOf('vacation') });
  await screen.findByLabelText('Vestidor de vacaciones');
  // The filter button goes together with the list, so it is missing while the notice is there.
  expect(screen.queryByText('Filtrar')).toBeNull();
  await turnTo(/Favorito/);
  await screen.findAllByRole('button', { name: /talle/ });
});

test('switching the holiday mode off brings the products back to the closet', async () => {
  await enter('vacation');
  // `enter` has signed the user in, so the store holds her id.
  await open({ userId: store.getState().auth.user! });
  await screen.findByLabelText('Vestidor de vacaciones');
  await press('Sobre mí');
  await screen.findByRole('switch', { name: 'Modo Vacaciones' });
  await press('Modo Vacaciones', 'switch');
  await press('OK, ACTIVAR');
  // The notice may take longer than the second that `findBy` queries wait by default.
  await screen.findByText('Modo vacaciones desactivado!', {}, { timeout: 4000 });
  await press('Cerrar');
  await goBack();
  // The closet page takes the roles of the own closet from the session, so the change shows on the
  // page that was open all the time.
  await screen.findAllByRole('button', { name: /talle/ });
});

// Without an id the screen has to look it up by the name before it can load the closet.
test('a link with only the user name opens the closet; a guest has to sign in to follow it', async () => {
  await open({ username: await name('popular') });
  await screen.findByRole('tab', { name: /Productos/ });
  expect(screen.queryByText('Bloquear')).toBeNull();
  await press('Seguir');
  await arrivesAt('LoginOrRegister');
});

test('confirming to block never unblocks, even if an older response arrives in between', async () => {
  await enter('buyer');
  const seller = await idOf('seller');
  // The seller is already blocked on the server before the page opens, but the page doesn't know
  // it yet.
  await userService.block(seller);
  // Holds back the answer about the block, so that the page still offers "Bloquear" and the dialog
  // can be opened with that outdated state.
  await sandbox.answer('*/blocks/*', { method: 'GET', delay: HELD });
  await open({ userId: seller });
  await screen.findByText('Bloquear');
  await press('Bloquear');
  await sandbox.sendLate();
  // The dialog is still open over the page, so the label behind it can count as hidden.
  await screen.findByText('Bloqueado', { includeHiddenElements: true });
  await press('Confirmar');
  // The three are the block at the start, the delayed GET and the confirmed block. An address with
  // `/unblocks/` doesn't contain `/blocks/`, so it would not be counted here.
  await waitFor(async () => expect(await asked('/blocks/')).toHaveLength(3));
  expect(await asked('/unblocks/')).toEqual([]);
});

test('other closets can be blocked, with a dialog if that fails; the own closet leads to the own pages', async () => {
  await enter('buyer');
  await open({ userId: await idOf('seller') });
  await screen.findByText('Bloquear');
  // Just one request fails, so the same two presses succeed after the dialog is closed.
  await sandbox.answerOnce('*/blocks/*', { status: 500 });
  await press('Bloquear');
  await press('Confirmar');
  await screen.findByText('Ups!');
  await press('OK');
  await press('Bloquear');
  await press('Confirmar');
  await screen.findByText('Bloqueado');
  await press('Sobre mí');
  await arrivesAt('ClosetInfo');
  await screen.findByText('Desbloquear');
  await press(/Desbloquear/);
  await press('Confirmar');
  await screen.findByText('Bloquear');
  await goBack();
  // The block was lifted on the info page, and the closet page below has to follow.
  await waitFor(() => expect(screen.queryByText('Bloqueado')).toBeNull());

  await act(async () => openCloset(store.getState().auth.user!));
  await screen.findByRole('button', { name: 'Cambiar la foto de perfil' });
  // `loquear` matches "Bloquear" as well as "Desbloquear".
  expect(screen.queryByRole('button', { name: /Seguir|loquear/ })).toBeNull();
  await press('Sobre mí');
  await arrivesAt('editInfo');
});

// Each row is one of the requests that the page needs before it can show products. The asterisks
// stand for the parts that vary.
test.each([
  ['the name', '/users/*/username'],
  ['the record', '/users/*'],
  ['the counts', '/users/*/stats/public'],
  ['the products', '/products?page=1&pageSize=30*'],
])('%s failed to load, or came malformed: the user can retry', async (_, path) => {
  const username = await name('seller');
  await sandbox.forgetRequests();
  // Sets up two bad answers for the same address. The first load gets one and the first retry the
  // other, so the products appear after the second retry.
  for (const rule of [{ status: 'cut' }, { status: 200, body: [] }]) await sandbox.answerOnce(path, rule);
  // Opened by name, because with an id the look-up of the first row would never be sent.
  await open({ username });
  await tryAgain();
  await tryAgain();
  await screen.findAllByRole('button', { name: /talle/ });
});
