/*
 * Runs `missingStep` over partial account states, each laid over `initialAuth`. The cases without
 * `isLoggedIn` lead to the pages of the registration, the others to those on which a member
 * confirms her contacts.
 */
import { initialAuth } from '~/state/auth/state';
import { missingStep } from './missingStep';

/**
 * A user id without `isLoggedIn` stands for a registration that has begun; a guest has no id
 * either.
 */
const registering = { user: 5, username: 'ana' };
const member = { ...registering, isLoggedIn: true, email: 'a@b.test' };

/**
 * Shared by two cases, because `tempEmail` wins over `email`: the corrected address is expected
 * even where an old one is still there.
 */
const waits = { email: 'a@b.test', userName: 'ana', validatingMail: true };

test.each<[string, object, object | undefined]>([
  ['a guest', {}, undefined],
  ['an e-mail that waits', { ...registering, tempEmail: 'a@b.test' }, { screen: 'Validate', params: waits }],
  [
    'an e-mail that was corrected, though the server still names the old one',
    { ...registering, email: 'old@b.test', tempEmail: 'a@b.test' },
    { screen: 'Validate', params: waits },
  ],
  [
    'a confirmed e-mail',
    { ...registering, email: 'a@b.test', emailVerified: true },
    { screen: 'PhoneRegister' },
  ],
  [
    'an e-mail that was confirmed elsewhere',
    { ...registering, tempEmail: 'a@b.test', statsPrivate: { emailVerified: true } },
    { screen: 'PhoneRegister' },
  ],
  [
    'a phone that waits',
    { ...registering, email: 'a@b.test', emailVerified: true, tempPhone: '+5491122223333' },
    { screen: 'Validate', params: { phone: '+5491122223333' } },
  ],
  ['a password that is being recovered', { ...registering, signInPending: true }, undefined],
  [
    'a member without a confirmed e-mail',
    member,
    { screen: 'ValidateEmail', params: { userName: 5, isLoggedIn: true } },
  ],
  ['a member without a phone', { ...member, emailVerified: true }, { screen: 'ValidatePhone', params: {} }],
  [
    'a member whose contacts only the server knows as confirmed',
    { ...member, statsPrivate: { emailVerified: true, phoneVerified: true } },
    undefined,
  ],
])('%s leads on to where it has to', (_, auth, step) => {
  const found = missingStep({ ...initialAuth, ...auth });
  // Both sides are in an array because `toMatchObject` accepts only objects, and some cases expect
  // undefined. It also lets a case name only part of the params.
  expect([found]).toMatchObject([step]);
});
