/*
 * Checks the auth slice by sending it lists of actions and comparing the state that comes out. The
 * table covers signing in, closed accounts, password recovery and registration, and the later
 * tests cover roles, statistics, product counts and preferences. No server or store is needed,
 * because the reducer is called directly with made-up answers.
 */
import type { Action } from '@reduxjs/toolkit';
import type { PrivateStatsRecord } from '~/base/records/account';
import * as account from './accountFamilies';
import * as signIn from './signInFamilies';
import { authSlice } from './slice';
import { initialAuth, type AuthState } from './state';

/**
 * Runs the actions in order, each on the state that the one before it left. `from` replaces single
 * fields of the initial state.
 */
const after = (actions: Action[], from: Partial<AuthState> = {}) =>
  actions.reduce(authSlice, { ...initialAuth, ...from });
/**
 * Has no verified flags, so it also fits `loginPin.done`, and `register.done` once an e-mail is
 * added.
 */
const ana = { token: 't', user: 7, username: 'ana', firstname: 'Ana', surname: 'Paz', roles: ['ROLE_VIP'] };
const verified = { phoneVerified: true, emailVerified: true };
/**
 * The cast lets a test give just the fields it is about.
 */
const stats = (fields: Partial<PrivateStatsRecord>) =>
  account.callStatus.done({ statsPrivate: fields as PrivateStatsRecord });

// Each row has a name, the actions and the expected part of the state. Fields that a row doesn't
// list aren't compared, but a listed array such as `roles` must match in full.
test.each<[string, Action[], Partial<AuthState>]>([
  [
    'a right password signs the user in',
    [signIn.login.done({ ...ana, ...verified })],
    { isLoggedIn: true, token: 't' },
  ],
  [
    'a closed account has a token, but is not signed in',
    [signIn.login.done({ ...ana, ...verified, roles: ['ROLE_DISABLED'] })],
    { isLoggedIn: false, token: 't', signInPending: true },
  ],
  [
    'opened again, the account is signed in',
    [
      signIn.login.done({ ...ana, ...verified, roles: ['ROLE_DISABLED'] }),
      account.disableDisabledUser.requested(),
      account.disableDisabledUser.done({ payload: { roles: [] } }),
    ],
    { isLoggedIn: true, signInPending: false, roles: [] },
  ],
  [
    'a PIN for a password recovery does not sign the user in yet',
    [signIn.loginPin.done(ana)],
    { isLoggedIn: false, signInPending: true, user: 7 },
  ],
  [
    'the end of a password recovery signs the user in',
    [signIn.loginPin.done(ana), signIn.setLogin({ isLoggedIn: true })],
    { isLoggedIn: true, signInPending: false },
  ],
  [
    'a refused cancel leaves a member signed in',
    [
      signIn.login.done({ ...ana, ...verified }),
      signIn.cancelRegistration.requested(),
      signIn.cancelRegistration.errored(),
    ],
    { isLoggedIn: true, user: 7 },
  ],
  [
    'a cancelled registration leaves only the name from Apple',
    [
      signIn.setAppleData({ payload: { firstName: 'Ana' } }),
      signIn.register.done({ ...ana, email: 'a@b.c' }),
      signIn.cancelRegistration.done(),
    ],
    { ...initialAuth, appleData: { firstName: 'Ana' } },
  ],
  [
    'a right PIN confirms the new phone',
    [
      signIn.phoneRegister.done({ phone: '+5491155550000' }),
      signIn.verifyPin.done({ payload: '+5491155550000', paramKey: 'phone' }),
    ],
    { phone: '+5491155550000', tempPhone: null },
  ],
])('%s', (_, actions, outcome) => {
  expect(after(actions)).toMatchObject(outcome);
});

test('a vacation changes the roles at once, and is undone if the request fails', () => {
  // The roles are held twice, in `roles` and in `userDetails.roles`. Both must change together,
  // though `userDetails` starts empty here.
  const started = after([account.setHolidays.requested()], { roles: ['ROLE_VIP'] });
  expect(started).toMatchObject({
    roles: ['ROLE_VIP', 'ROLE_VACATION'],
    userDetails: { roles: ['ROLE_VIP', 'ROLE_VACATION'] },
  });
  // Continues from the started state, so the failure has to take `ROLE_VACATION` out of both
  // copies again.
  expect(authSlice(started, account.setHolidays.errored())).toMatchObject({
    roles: ['ROLE_VIP'],
    userDetails: { roles: ['ROLE_VIP'] },
    loading: false,
  });
});

test('the private statistics change roles and names, but not `loading`', () => {
  // `loading` starts as true to stand for another request that is still running. The statistics
  // mustn't end it.
  const held = { roles: ['ROLE_VIP'], loading: true };
  expect(after([stats({ name: 'Ana' })], held)).toMatchObject({ ...held, firstname: 'Ana' });
  // An empty list is an answer and replaces the roles, while the answer above, without `roles`,
  // keeps them.
  expect(after([stats({ roles: [] })], held).roles).toEqual([]);
});

test('the seller sees each product in its tab, whatever form the counts come in', () => {
  // The paused tab adds the text '3' and the number 2 to 5, so the text must become a number
  // first. Both approval statuses count as pending, 1 + 1 = 2, and the 9 deleted products appear
  // in no tab.
  const payload = [
    { status: 'STATUS_PAUSED', total: '3' },
    { status: 'STATUS_VACATION', total: 2 },
    { status: 'STATUS_PENDING_APPROVAL', total: 1 },
    { status: 'STATUS_PENDING_APPROVAL_EDITED', total: 1 },
    { status: 'STATUS_DELETED', total: 9 },
  ];
  // `toEqual` also demands the zeros: a tab without products has a count, and isn't left out.
  expect(after([account.getProductsTotal.done({ payload })]).totals_myproducts).toEqual({
    sellingProducts: 0,
    reservedProducts: 0,
    saleProducts: 0,
    pendingProducts: 2,
    rejectedProducts: 0,
    pausedProducts: 5,
    soldProducts: 0,
  });
});

test('changing one preference keeps the others, and ends `loading`', () => {
  const change = account.updateCommunicationPreference;
  // The answer names just the preference that changed.
  const payload = { data: { communicationsPreferences: { newsletter_mail: false } } };
  const held = after([
    stats({ communicationsPreferences: { new_likes_push: true } as never }),
    change.requested(),
  ]);
  const { loading, statsPrivate } = authSlice(held, change.done({ payload }));
  expect(loading).toBe(false);
  // Replacing the preferences instead of merging them would lose `new_likes_push`.
  expect(statsPrivate?.communicationsPreferences).toEqual({ new_likes_push: true, newsletter_mail: false });
});
