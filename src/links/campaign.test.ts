/*
 * Runs `captureCampaign` on a fresh store and checks where the campaign ends up: in the state for
 * a guest, at the sandbox server for a member.
 */
import { loginPin, setLogin } from '../state/auth/signInFamilies';
import { configureStore } from '../state/store';
import { withSandbox } from '../testing/sandbox';
import { captureCampaign } from './campaign';

const sandbox = withSandbox();

// In the second row the later source wins, its "%20" stays encoded, and the part after "#" doesn't
// count. In the third the source is empty and `utm_term` isn't recorded, so nothing is kept.
test.each([
  ['zofapp://home?utm_medium=mail', { medium: 'mail' }],
  ['/home?x&utm_source=a&utm_source=b%20c#utm_campaign=no', { source: 'b%20c' }],
  ['/home?utm_source=&utm_term=x', null],
])('a guest keeps the campaign of %s', async (link, kept) => {
  const store = configureStore();
  await store.dispatch(captureCampaign(link));
  const { utmData } = store.getState().auth;
  expect(utmData).toEqual(kept && { ...kept, expireDate: expect.any(String) });
});

test("a member's campaign is sent at once, and a failure is ignored", async () => {
  await sandbox.answer('/users/1/utms', { status: 500 });
  const store = configureStore();
  store.dispatch(loginPin.done({ token: 't', user: 1, username: 'ana', roles: [] }));
  store.dispatch(setLogin({ isLoggedIn: true }));
  await store.dispatch(captureCampaign('/home?utm_source=mail'));
  expect(await sandbox.requests()).toMatchObject([
    { method: 'POST', path: '/users/1/utms', body: { source: 'mail' } },
  ]);
  expect(store.getState().auth.utmData).toBeNull();
});
