/*
 * Checks when the home page is requested: at the start, after a sign-in or sign-out, when it has
 * become too old, and on request after a failure. Most tests wait for the first rows to appear and
 * then compare the list of home requests that the sandbox has recorded. The age of the page is set
 * in the store, so no test has to wait for minutes.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import dayjs from '~/base/dayjs';
import { navigate } from '~/navigation/navigation';
import { logout } from '~/state/auth/logout';
import { setLastSync } from '~/state/home/creators';
import { arrivesAt, dispatch, goBack, goTo, press, withApp } from '~/testing/app';
import { accountOf, signIn } from '~/testing/signIn';

const { sandbox, store } = withApp({ withHome: true });

/** The requests for the home page, the oldest first. The one of a member has her id in its path. */
const pages = async () => {
  // The capture keeps what follows the last matching slash, such as "home" or "homes/7/user".
  // Other paths give an empty array, which flatMap drops.
  const requests = await sandbox.requests();
  return requests.flatMap(({ path }) => /\/(home|homes\/\d+\/user)$/.exec(path)?.[1] ?? []);
};
const areAsked = (count: number) => waitFor(async () => expect(await pages()).toHaveLength(count));
/** Leaves the home page and comes back, as if it had been loaded this long ago. */
const returns = async (minutes: number, seconds: number) => {
  // The time is changed while another page is open, so that the home page finds it on coming back.
  await goTo('Comprar');
  const then = dayjs().subtract(minutes, 'minute').subtract(seconds, 'second');
  await dispatch(setLastSync(then.format()));
  await goTo('Home');
};
/**
 * Real time, not fake: it gives a superfluous request the chance to be sent before the requests
 * are counted.
 */
const wait = () => act(() => new Promise((go) => setTimeout(go, 700)));

test('the page is loaded once, and again when it is more than ten whole minutes old', async () => {
  await screen.findByText('Recién llegados');
  expect(await pages()).toEqual(['home']);
  // 10 minutes and 50 seconds are ten whole minutes, which is not yet more than ten. 11 minutes
  // and 1 second are eleven, so the page is loaded again.
  await returns(10, 50);
  await wait();
  // This would pass at once even if a request were still to come, hence the wait before it.
  await areAsked(1);
  await returns(11, 1);
  await areAsked(2);
  // The clock was an hour fast when the page was loaded.
  await returns(-60, 0);
  await areAsked(3);
});

test('the page is loaded again after a sign-in, and after a sign-out', async () => {
  await screen.findByText('Recién llegados');
  await act(() => signIn(store, sandbox));
  await screen.findByText('De los vestidores que seguís');
  const { user } = store.getState().auth;
  expect(await pages()).toEqual(['home', `homes/${user}/user`]);
  await dispatch(logout());
  // The last request is compared, not the whole list, because a guest's page was already requested
  // at the start.
  await waitFor(async () => expect((await pages()).at(-1)).toBe('home'));
  await waitFor(() => expect(screen.queryByText('De los vestidores que seguís')).toBeNull());
});

test('the page is loaded only once when the sign-in leads back to it', async () => {
  await screen.findByText('Recién llegados');
  await goTo('Auth', { screen: 'Login' });
  // Sign-in and navigation happen within one act, so the change of the user and the return to the
  // page come together. Either could cause a request, and only one may.
  await act(async () => {
    await signIn(store, sandbox);
    navigate('Home');
  });
  await wait();
  expect(await pages()).toEqual(['home', `homes/${store.getState().auth.user}/user`]);
});

test('a member first has to confirm her e-mail, and her page is loaded when she comes back', async () => {
  await screen.findByText('Recién llegados');
  await act(() => signIn(store, sandbox, 'mail-unconfirmed'));
  await arrivesAt('ValidateEmail');
  // The member's page must not have been requested while she is still asked to confirm her
  // address.
  expect(await pages()).toEqual(['home']);
  await goBack();
  await waitFor(async () =>
    expect(await pages()).toEqual(['home', `homes/${store.getState().auth.user}/user`]),
  );
});

test('a page that fails to load can be requested again', async () => {
  await screen.findByText('Recién llegados');
  // Only one answer fails, so the request after "Reintentar" gets the usual page.
  await sandbox.answerOnce('/home', { status: 500 });
  await returns(11, 1);
  await screen.findByRole('button', { name: 'Reintentar' });
  await press('Reintentar');
  await screen.findByText('Recién llegados');
});

test.each([false, true])(
  'without network the page says so itself, and no dialog does (member: %s)',
  async (isMember) => {
    await screen.findByText('Recién llegados');
    if (isMember) await act(() => signIn(store, sandbox));
    if (isMember) await screen.findByText('De los vestidores que seguís');
    // The asterisk cuts off all paths, not just that of the home page.
    await sandbox.answer('*', { status: 'cut' });
    await returns(11, 1);
    await screen.findByRole('button', { name: 'Reintentar' });
    // Now the data for other pages is requested too.
    await wait();
    // An "OK" button would belong to an error dialog, which must not appear on top of the message
    // in the page.
    expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
  },
);

test('if the rows fail, the cart is loaded all the same, and an expired session is noticed', async () => {
  await screen.findByText('Recién llegados');
  await sandbox.answer('/homes/*/user', { status: 500 });
  await act(() => signIn(store, sandbox));
  // A filled cart shows that the failed rows didn't stop the other data of the member from
  // loading.
  await waitFor(() => expect(store.getState().user.cart).not.toHaveLength(0));

  const { username } = await accountOf(sandbox, 'buyer');
  // The session ends on the server alone. The store still takes the user for signed in until the
  // next request is refused.
  await sandbox.control('POST', '/sessions/end', { username });
  await press('Reintentar');
  await arrivesAt('LoginOrRegister');
  await goBack();
  // Going back from the sign-in shows the page of a guest, and the store has dropped the session.
  await screen.findByText('Recién llegados');
  expect(store.getState().auth.isLoggedIn).toBe(false);
});
