import { act, screen, waitFor } from '@testing-library/react-native';
import dayjs from '~/base/dayjs';
import { navigate } from '~/navigation/navigation';
import { logout } from '~/state/auth/logout';
import { setLastSync } from '~/state/home/creators';
import { arrivesAt, dispatch, goBack, goTo, press, withApp } from '~/testing/app';
import { accountOf, signIn } from '~/testing/signIn';

const { sandbox, store } = withApp({ withHome: true });

/** Which home pages were asked for, the oldest first. */
const pages = async () => {
  const requests = await sandbox.requests();
  return requests.flatMap(({ path }) => /\/(home|homes\/\d+\/user)$/.exec(path)?.[1] ?? []);
};
const areAsked = (count: number) => waitFor(async () => expect(await pages()).toHaveLength(count));
/** Comes back to a page that was loaded so long ago. */
const returns = async (minutes: number, seconds: number) => {
  await goTo('Comprar');
  const then = dayjs().subtract(minutes, 'minute').subtract(seconds, 'second');
  await dispatch(setLastSync(then.format()));
  await goTo('Home');
};
const wait = () => act(() => new Promise((go) => setTimeout(go, 700)));

test('the page is asked for once, and again when it is more than ten whole minutes old', async () => {
  await screen.findByText('Recién llegados');
  expect(await pages()).toEqual(['home']);
  await returns(10, 50);
  await wait();
  await areAsked(1);
  await returns(11, 1);
  await areAsked(2);
  // The clock was an hour fast when the page was loaded.
  await returns(-60, 0);
  await areAsked(3);
});

test('whoever signs in gets her own page, and leaves the one of guests behind', async () => {
  await screen.findByText('Recién llegados');
  await act(() => signIn(store, sandbox));
  await screen.findByText('De los vestidores que seguís');
  const { user } = store.getState().auth;
  expect(await pages()).toEqual(['home', `homes/${user}/user`]);
  await dispatch(logout());
  await waitFor(async () => expect((await pages()).at(-1)).toBe('home'));
  await waitFor(() => expect(screen.queryByText('De los vestidores que seguís')).toBeNull());
});

test('whoever comes home from signing in has her page loaded once', async () => {
  await screen.findByText('Recién llegados');
  await goTo('Auth', { screen: 'Login' });
  await act(async () => {
    await signIn(store, sandbox);
    navigate('Home');
  });
  await wait();
  expect(await pages()).toEqual(['home', `homes/${store.getState().auth.user}/user`]);
});

test('a contact that waits to be confirmed comes first; her page loads once she is back', async () => {
  await screen.findByText('Recién llegados');
  await act(() => signIn(store, sandbox, 'mail-unconfirmed'));
  await arrivesAt('ValidateEmail');
  expect(await pages()).toEqual(['home']);
  await goBack();
  await waitFor(async () =>
    expect(await pages()).toEqual(['home', `homes/${store.getState().auth.user}/user`]),
  );
});

test('a page that does not come can be asked for again', async () => {
  await screen.findByText('Recién llegados');
  await sandbox.answerOnce('/home', { status: 500 });
  await returns(11, 1);
  await screen.findByRole('button', { name: 'Reintentar' });
  await press('Reintentar');
  await screen.findByText('Recién llegados');
});

test('what other pages need comes also when the rows fail: the cart, and that a session has ended', async () => {
  await screen.findByText('Recién llegados');
  await sandbox.answer('/homes/*/user', { status: 500 });
  await act(() => signIn(store, sandbox));
  await waitFor(() => expect(store.getState().user.cart).not.toHaveLength(0));

  const { username } = await accountOf(sandbox, 'buyer');
  await sandbox.control('POST', '/sessions/end', { username });
  await press('Reintentar');
  await waitFor(() => expect(store.getState().auth.isLoggedIn).toBe(false));
  await screen.findByText('Recién llegados');
});
