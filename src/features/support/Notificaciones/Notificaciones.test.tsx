/*
 * Tests the notifications tab in the running app, with a sandbox server that can be told to create
 * events or to answer in a given way. The tests cover where a notification leads, when new ones
 * are loaded, how pages with nothing to show are passed over, and that a list never mixes
 * audiences or users. Creating a notification on the server doesn't tell the app about it; the
 * tests dispatch `callStatsPrivate` for that.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { profileService } from '~/state/profile/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goTo, press, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, enter, open } = withScreen('Notificaciones');

const FEED = '*/notifications?*';
/**
 * Sets the answer for requests to the feed. A `path` among the fields replaces `FEED` with a
 * narrower pattern if the sandbox merges them, as the tests below rely on to tell pages and
 * audiences apart.
 */
const rule = (fields: object) => sandbox.answer(FEED, fields);
const choose = (name: string) => press(name, 'radio');
const tell = (title: string, special: object = {}) =>
  sandbox.control('POST', '/accounts/buyer/notifications', { as: 'BUYER', title, body: 'Mirá', ...special });
/**
 * Already seen and without a date, so that the title is all the tests need to look for.
 */
const notification = (id: number, type: string) => ({ id, type, seen: true, title: `Aviso ${id}`, body: '' });

test('a notification opens its link, and new ones are loaded when the tab is opened again', async () => {
  await enter('buyer');
  await tell('Mirá tus mensajes', { actionParameter: '/mis-compras/mensajes' });
  await open();
  await screen.findByText('Nuevas');
  await press(/Mirá tus mensajes/);
  await arrivesAt('MessageScreen');
  expect(currentRoute()?.params).toMatchObject({ userType: 'buyer' });

  // Loads the account's statistics again, which is how the app learns that there are new
  // notifications.
  const count = () => dispatch(callStatsPrivate());
  await tell('Otra cosa');
  await count();
  await goTo('Notificaciones');
  await screen.findByText('Otra cosa');

  // New notifications are also loaded while the tab is open.
  await count();
  await tell('Recién');
  await count();
  await screen.findByText('Recién');
});

test('the notifications about an offer and a refused product open the tab that has the product', async () => {
  await enter('seller');
  for (const [title, tab, status, event] of [
    ['Recibiste una oferta', 'Con Oferta', 'STATUS_LIVE', 'offers'],
    ['Tenés que corregir tu producto', 'Rechazados', 'STATUS_PENDING_APPROVAL', 'rejections'],
  ] as const) {
    const products = await bodyOf(profileService.getMyProducts(1, 40, `&status[]=${status}`));
    // A product that has no offers yet, so that the event is the first thing to happen to it.
    const { id } = products.find(({ offers }) => !offers.length)!;
    await sandbox.control('POST', `/products/${id}/${event}`);
    await dispatch(callStatsPrivate());
    await open();
    await screen.findByText(title);
    // Pressing it again leads there too, although nothing is new by then.
    for (let times = 0; times < 2; times += 1) {
      await goTo('Notificaciones');
      await press(RegExp(`^${title}`));
      await arrivesAt('MyProducts');
      await screen.findByRole('radio', { name: tab, checked: true });
    }
  }
});

test('pages without visible notifications are skipped, and a failed request can be retried', async () => {
  await enter('newcomer');
  // Fails once only, so the press on "Reintentar" gets an answer.
  await rule({ status: 500, times: 1 });
  await open();
  await screen.findByRole('button', { name: 'Reintentar' });
  // Twenty entries of which none is shown: null at the even positions and a campaign at the odd
  // ones. The list has to go on to offset 20 by itself, as there is nothing to scroll.
  const others = Array.from({ length: 20 }, (_, i) => (i % 2 ? notification(i, 'CAMPAIGN') : null));
  await rule({ path: '*offset=0&*', body: others });
  await rule({ path: '*offset=20&*', body: [notification(99, 'CONTRACT')] });
  await press('Reintentar');
  await screen.findByText('Aviso 99');
});

test('a pill never shows the late response for another one, and another user sees none of them', async () => {
  await enter('buyer');
  // The answer for "Comprando" is held back until `sendLate`, by which time "Vendiendo" is already
  // on the screen.
  await rule({ path: '*as=BUYER*', body: [notification(1, 'CONTRACT')], delay: HELD });
  await rule({ path: '*as=SELLER*', body: [notification(2, 'CONTRACT')] });
  await open();
  await choose('Comprando');
  await choose('Vendiendo');
  await screen.findByText('Aviso 2');
  await sandbox.sendLate();
  // Without waiting until the late request has its status, the check below would pass simply
  // because the answer hadn't arrived.
  await waitFor(async () => {
    const [request] = await sandbox.requests('as=BUYER');
    expect(request?.status).toBe(200);
  });
  expect(screen.queryByText('Aviso 1')).toBeNull();

  // Signing in as someone else must clear the list and also put the pills back on "Todas".
  await enter('newcomer');
  await waitFor(() => expect(screen.queryByText('Aviso 2')).toBeNull());
  screen.getByRole('radio', { name: 'Todas', checked: true });
  await screen.findByLabelText('Por acá no hay nada todavía');
});
