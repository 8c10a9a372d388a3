/*
 * Plays failed requests through `doOnce` with fake timers, so that the long waits around `look`
 * and `catchUp` pass at once.
 */
import { login, sessionEnded, signInClosed } from '../auth/signInFamilies';
import { configureStore } from '../store';
import { catchUp, doOnce } from './deed';
import { onceSignedIn } from './session';

test('a record that cannot be read is asked for less and less often, and then no more', async () => {
  jest.useFakeTimers({ now: 0 });
  const times: number[] = [];
  const find = async () => {
    times.push(Date.now() / 1000);
    throw new Error('The server cannot read it');
  };
  await doOnce({ of: 'a payment', find }, async () => ({ failure: { status: 500 } }), jest.fn());
  for (let second = 0; second < 3600; second += 5) {
    await jest.advanceTimersByTimeAsync(5000);
    catchUp();
  }
  // `doOnce` looks at 0 and the first `catchUp` at 5, then the pauses of 10, 60, 300 and 900
  // seconds follow: 5 + 10 = 15, 15 + 60 = 75. No pause is left after 1275.
  expect(times).toEqual([0, 5, 15, 75, 375, 1275]);
  jest.useRealTimers();
});

test('the time in which the user signs in again isn’t taken from the look at what became of a request', async () => {
  jest.useFakeTimers();
  const { dispatch } = configureStore();
  const ana = { user: 1, username: 'ana', firstname: '', surname: '', roles: [] };
  const signIn = (token: string) =>
    dispatch(login.done({ ...ana, token, phoneVerified: true, emailVerified: true }));
  signIn('old');
  dispatch(sessionEnded({ why: 'expired' }));
  const find = () => onceSignedIn().then(() => 'found');
  const done = doOnce({ of: 'a message', find }, async () => ({ failure: { status: 500 } }), String);
  // Twenty times the `PATIENCE` of `look`: if this time counted, the reply would be `unsure`,
  // without a value.
  await jest.advanceTimersByTimeAsync(300_000);
  signIn('new');
  dispatch(signInClosed());
  expect(await done).toMatchObject({ value: 'found' });
  jest.useRealTimers();
});
