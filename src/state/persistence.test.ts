/*
 * Plays restarts and browser tabs by starting several stores on one `localStorage`. Each `launch`
 * reads what earlier ones have left, so a second launch stands for the next run, or for another
 * tab if the first store goes on. The tests dispatch actions, call `close` to write what is
 * pending, and then look at the storage or at the state of a further launch. Damaged and old data
 * is written straight to the keys `zof.root` and `zof.token`.
 */
import { storage } from '../platform/storage';
import * as account from './auth/accountFamilies';
import * as auth from './auth/signInFamilies';
import { showError } from './core/failure';
import { readKept } from './kept';
import { persistStore } from './persistence';
import { saveSearch } from './searches/creators';
import { configureStore } from './store';

/** Starts the app with the storage that the last run has left. */
async function launch() {
  const store = configureStore();
  const persistor = persistStore(store);
  // Before this the saved slices may not be in the store yet, and changes aren't watched.
  await persistor.ready;
  return {
    ...store,
    auth: () => store.getState().auth,
    follow: persistor.follow,
    // Writes what is pending but doesn't stop the store, so a test can go on dispatching after it.
    close: async () => {
      await persistor.flush();
      await storage.read('root');
    },
  };
}
/**
 * The token, the username and the first name all contain "ana", so a search for /ana/i in the
 * storage finds any of them that is left.
 */
const ana = {
  token: 'secret-of-ana',
  user: 7,
  username: 'ana',
  firstname: 'Ana',
  surname: 'Paz',
  roles: ['ROLE_VIP'],
  phoneVerified: true,
  emailVerified: true,
};
/**
 * Joins the values of all keys, so a test needn't know under which key something might remain.
 */
const device = () =>
  Array.from({ length: localStorage.length }, (_, i) =>
    localStorage.getItem(localStorage.key(i) ?? ''),
  ).join();

beforeEach(() => localStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('the user is still signed in after a restart, although a request was running when the app was closed', async () => {
  const first = await launch();
  first.dispatch(auth.login.done(ana));
  // Leaves a request without an answer, so `loading` has to be reset by the restart.
  first.dispatch(account.userInfo.requested());
  first.dispatch(showError({ payload: { error: 'Algo salió mal' } }));
  await first.close();
  // The token has a key of its own and must not appear among the slices.
  expect(localStorage.getItem('zof.root')).not.toContain('secret');

  const { user, token, isLoggedIn, roles, loading, withError } = (await launch()).auth();
  expect({ user, token, isLoggedIn, roles, loading, withError }).toEqual({
    user: 7,
    token: 'secret-of-ana',
    isLoggedIn: true,
    roles: ['ROLE_VIP'],
    loading: false,
    withError: false,
  });
});

test('a sign-out leaves nothing of the user in the store or on the device', async () => {
  const first = await launch();
  const fresh = first.getState();
  first.dispatch(auth.login.done(ana));
  await first.close();
  // This action starts the deletion, while the state still tells whose data it is.
  first.dispatch(auth.logoutRequested());
  first.dispatch(auth.logoutDone());
  await first.close();
  expect(first.getState()).toEqual(fresh);
  expect(device()).not.toMatch(/ana/i);
  expect((await launch()).getState()).toEqual(fresh);
});

// Each `spoil` breaks one thing between two runs. A token counts only together with its user: in
// the second row it is stored for user 8, but the slices belong to user 7.
test.each([
  ['the token is missing', () => localStorage.removeItem('zof.token')],
  ['the token is of another user', () => localStorage.setItem('zof.token', '{"token":"x","user":8}')],
  ['the token is damaged', () => localStorage.setItem('zof.token', '{"tok')],
  ['the state is damaged', () => localStorage.setItem('zof.root', '{"version":0,"st')],
  ['the app was removed and only the safe stayed', () => localStorage.removeItem('zof.root')],
])('opens as a guest when %s', async (_, spoil) => {
  const first = await launch();
  first.dispatch(auth.login.done(ana));
  await first.close();
  spoil();
  const next = await launch();
  expect(next.auth()).toMatchObject({ user: null, token: null, isLoggedIn: false, username: null });
  await next.close();
  // Half of a sign-in must not stay behind either. `readBack` clears the storage if the slices
  // have no fitting token, and drops a token that has no slices.
  expect(device()).not.toMatch(/ana/i);
});

test('after a restart a password recovery has ended, but a registration goes on', async () => {
  const first = await launch();
  first.dispatch(auth.loginPin.done(ana));
  await first.close();
  expect((await launch()).auth()).toMatchObject({ user: null, token: null, username: null, roles: [] });

  first.dispatch(auth.register.requested());
  // The `email` given here has to come back as `tempEmail` after the restart.
  first.dispatch(auth.register.done({ ...ana, email: 'ana@mail.com' }));
  await first.close();
  expect((await launch()).auth()).toMatchObject({
    user: 7,
    token: 'secret-of-ana',
    tempEmail: 'ana@mail.com',
  });
});

test('a storage that cannot be read is not overwritten until somebody signs in', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const first = await launch();
  first.dispatch(auth.login.done(ana));
  await first.close();

  // Makes `readBack` fail, so this store starts without permission to write.
  const read = jest.spyOn(localStorage, 'getItem').mockImplementation(() => {
    throw new Error('locked');
  });
  const guest = await launch();
  read.mockRestore();
  guest.dispatch(account.incrementCounter());
  // Changes are saved after 300 ms, so a forbidden write would have happened by now.
  await new Promise((later) => setTimeout(later, 350));
  expect((await launch()).auth().token).toBe('secret-of-ana');

  // A user in the state lifts the ban on writing, and the old data may be replaced.
  guest.dispatch(auth.login.done({ ...ana, user: 9, token: 'of-bea' }));
  await guest.close();
  expect((await launch()).auth()).toMatchObject({ user: 9, token: 'of-bea' });
});

test('slices that an older version of the app has saved are converted', () => {
  const kept = JSON.stringify({ version: 1, state: { searches: { list: ['vestido'] } } });
  // The saved version is 1, so the step at index 0 is skipped and only the one at index 1 runs. If
  // the first ran too, the searches would be lost.
  const steps = [() => ({ searches: {} }), (older: object) => ({ ...older, settings: { toastQueue: [] } })];
  expect(readKept(kept, steps)).toEqual({ searches: { list: ['vestido'] }, settings: { toastQueue: [] } });
});

test('payments without an answer that an older version has saved among the settings are still known', async () => {
  const open = { user: 7, groupId: 1, products: [5], at: 1000, takesMoney: true };
  const settings = { toastQueue: [], openPayments: [open] };
  // Version 0 has the state converted: the list leaves `settings` and turns up as
  // `unanswered.payments`.
  localStorage.setItem('zof.root', JSON.stringify({ version: 0, state: { settings } }));
  const { settings: kept, unanswered } = (await launch()).getState();
  expect(unanswered.payments).toMatchObject([open]);
  expect(kept).not.toHaveProperty('openPayments');
});

test.each([
  ['searches', { products: 'vestido', closets: ['ana'] }],
  ['settings', { toastQueue: [null] }],
  ['category', { categoryStruct: [{ name: 'Mujer' }] }],
  ['device', { userDevices: 5 }],
  ['auth', { user: 7, isLoggedIn: true, roles: { 0: 'ROLE_VIP' } }],
])('the saved slice %s is ignored if it has another shape than expected', async (slice, kept) => {
  const fresh = configureStore().getState();
  // The token fits user 7, so the `auth` row is refused for its `roles`, which are an object
  // instead of a list, and not for a missing token.
  localStorage.setItem('zof.token', JSON.stringify({ token: 'secret-of-ana', user: 7 }));
  localStorage.setItem('zof.root', JSON.stringify({ version: 0, state: { [slice]: kept } }));
  expect((await launch()).getState()).toEqual(fresh);
});

test('browser tabs follow each other’s sign-in and sign-out, and do not overwrite the data of another session', async () => {
  const [one, other] = [await launch(), await launch()];
  other.dispatch(saveSearch('abrigo', 'products'));
  one.dispatch(auth.login.done(ana));
  await one.close();
  // The search is still waiting to be saved here. `flush` must drop it, because the stored token
  // is no longer the one this tab knows, which is none.
  await other.close();
  expect((await launch()).auth().token).toBe('secret-of-ana');
  expect(await other.follow()).toBe('begun');
  expect(other.auth()).toEqual(one.auth());
  // When a session begins, `follow` takes only `device` and `auth` from the storage, so the search
  // made in this tab stays.
  expect(other.getState().searches.products).toEqual(['abrigo']);

  other.dispatch(auth.logoutRequested());
  other.dispatch(auth.logoutDone());
  await other.close();
  // This tab still has the user in its store, but its change must not bring her data back to the
  // device.
  one.dispatch(account.incrementCounter());
  await one.close();
  expect(device()).not.toMatch(/ana/i);
  expect(await one.follow()).toBe('ended');
  expect(one.auth().user).toBeNull();

  // The session of one tab has ended on the server, and somebody else has signed in in the other tab
  // meanwhile.
  one.dispatch(auth.login.done(ana));
  await one.close();
  other.dispatch(auth.login.done({ ...ana, user: 9, token: 'of-bea' }));
  await other.close();
  // The storage now belongs to user 9. `erase` compares the users and leaves it alone, since this
  // tab signs out user 7.
  one.dispatch(auth.logoutRequested());
  one.dispatch(auth.logoutDone());
  await one.close();
  expect((await launch()).auth()).toMatchObject({ user: 9, token: 'of-bea' });
});

test('a member who has signed in again in one browser tab goes on in the other, with all that is in its store', async () => {
  const one = await launch();
  one.dispatch(auth.login.done(ana));
  await one.close();
  const other = await launch();
  other.dispatch(auth.sessionEnded({ why: 'expired' }));
  other.dispatch(saveSearch('abrigo', 'products'));
  // The same user with another token: `follow` puts only the new token into the other store and
  // reports no end of the session.
  one.dispatch(auth.login.done({ ...ana, token: 'new-secret' }));
  await one.close();
  expect(await other.follow()).toBe('renewed');
  expect(other.auth()).toMatchObject({ token: 'new-secret', isLoggedIn: true, signInAgain: 'renewed' });
  expect(other.getState().searches.products).toEqual(['abrigo']);
});

test('somebody who signs in at the moment in which the last user is signed out stays signed in', async () => {
  const first = await launch();
  first.dispatch(auth.login.done(ana));
  await first.close();
  first.dispatch(auth.logoutRequested());
  first.dispatch(auth.logoutDone());
  // The deletion for the last user is still running. `keepAfter` waits for it, otherwise it could
  // remove the new sign-in as well.
  first.dispatch(auth.login.done({ ...ana, user: 9, token: 'of-bea' }));
  await new Promise((later) => setTimeout(later, 50));
  await first.close();
  expect((await launch()).auth()).toMatchObject({ user: 9, token: 'of-bea', isLoggedIn: true });
});

test('while a member replaces a forgotten password, a restart finds her old sign-in', async () => {
  const first = await launch();
  first.dispatch(auth.login.done(ana));
  first.dispatch(auth.sessionEnded({ why: 'expired' }));
  await first.close();
  // This token stays in the store only. The subscriber returns before it saves anything, so the
  // storage keeps the expired sign-in.
  first.dispatch(auth.loginPin.done({ ...ana, token: 'by-pin' }));
  await first.close();
  expect((await launch()).auth()).toMatchObject({ token: 'secret-of-ana', signInAgain: 'expired' });
  // The stored token differs from the one in the store, but `erase` goes by the user, who is 7 in
  // both.
  first.dispatch(auth.logoutRequested());
  first.dispatch(auth.logoutDone());
  await new Promise((later) => setTimeout(later, 50));
  await first.close();
  expect(device()).not.toMatch(/ana/i);
});
