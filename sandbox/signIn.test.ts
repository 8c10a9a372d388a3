/*
 * Checks how accounts sign in: with a password, with a Google or Apple token, and with a PIN. A
 * fresh sandbox starts before each test, because a changed password or a used PIN would otherwise
 * carry over into the next one. The usernames come from the sandbox's own account list, so the
 * tests name accounts by key only.
 */
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
let names: Record<string, string>;
beforeEach(async () => {
  // The trailing space belongs to the password. The table below expects 401 without it, so
  // trimming the input would break sign-in.
  sandbox = await trySandbox({ password: 'clave de prueba ' });
  const accounts = await sandbox.ask<{ key: string; username: string }[]>('GET /_sandbox/accounts');
  names = Object.fromEntries(accounts.body.map(({ key, username }) => [key, username]));
});
afterEach(() => sandbox.stop());

/**
 * Only the middle of the three parts carries data, as base64url JSON with the e-mail address. The
 * outer parts are filler.
 */
const identityToken = (email: string) =>
  `x.${Buffer.from(JSON.stringify({ email })).toString('base64url')}.x`;

// A blocked account gets 403 only with the right password. With a wrong one it gets the same 401
// as everyone else.
test.each([
  ['buyer', 'clave de prueba ', 200],
  ['buyer', 'clave de prueba', 401],
  ['closed', 'clave de prueba ', 200],
  ['blocked', 'clave de prueba ', 403],
  ['blocked', 'wrong', 401],
  ['__proto__', 'clave de prueba ', 401],
])('%s with the password "%s" gets %i', async (key, password, status) => {
  // Reading `names['__proto__']` directly would give the prototype object, not undefined. The
  // own-property check sends the key itself as the username instead.
  const username = Object.hasOwn(names, key) ? names[key] : key;
  expect(await sandbox.ask('POST /authentication/login', { username, password })).toMatchObject({ status });
});

test('signing in with Google or Apple finds the account by its e-mail address', async () => {
  const ask = (provider: string, email: string) =>
    sandbox.ask(`POST /authentication/${provider}`, { token: identityToken(email), clientUser: 'x' });
  expect(await ask('google', `${names.buyer}@zof.test`)).toMatchObject({
    status: 200,
    body: { data: { username: names.buyer, emailVerified: true, roles: [] } },
  });
  expect(await ask('apple', `${names.blocked}@zof.test`)).toMatchObject({ status: 403 });
  expect(await ask('google', 'nobody@zof.test')).toMatchObject({ status: 401 });
});

test('a user without her password signs in with a PIN, sent only to confirmed contacts', async () => {
  const options = (key: string) =>
    sandbox.ask('POST /authentication/logins/pins/options', { identifier: names[key] });
  expect(await options('buyer')).toEqual({
    status: 200,
    body: { EMAIL: 'ju***@zof.test', SMS: '+549 *** 0000' },
  });
  expect(await options('mail-only')).toEqual({ status: 200, body: { EMAIL: expect.any(String) } });
  expect(await options('no-channel')).toEqual({ status: 204, body: undefined });

  const request = (channel: string, key = 'buyer') =>
    sandbox.ask('POST /authentication/logins/pins/requests', {
      identifier: names[key],
      channel,
      recoverPassword: true,
    });
  const enter = (pin: string) =>
    sandbox.ask<{ token: string; data: { id: number } }>('POST /authentication/logins/pins', {
      identifier: names.buyer,
      pin,
    });
  expect(await request('SMS', 'mail-only')).toMatchObject({ status: 400 });
  expect(await request('SMS')).toMatchObject({ status: 204 });
  const first = await sandbox.lastMessage();
  await request('EMAIL');
  const second = await sandbox.lastMessage();
  // Asking for a second PIN cancels the first, even though they went through different channels.
  // The failed attempt leaves the second one usable.
  expect(await enter(first.pin)).toMatchObject({ status: 400 });
  const { status, body } = await enter(second.pin);
  expect(status).toBe(200);
  // A PIN works once.
  expect(await enter(second.pin)).toMatchObject({ status: 400 });

  const me = sandbox.as(body.token, body.data.id);
  expect(await me.ask('PATCH /users/{user}/password', { password: 'otra1234' })).toMatchObject({
    status: 200,
  });
  expect(
    await sandbox.ask('POST /authentication/login', { username: names.buyer, password: 'otra1234' }),
  ).toMatchObject({ status: 200 });
});

test('a PIN is only valid for its own purpose', async () => {
  const me = await sandbox.signIn('seller');
  const identifier = me.username;
  await sandbox.ask('POST /authentication/logins/pins/requests', { identifier, channel: 'EMAIL' });
  const signIn = await sandbox.lastMessage();
  // Each PIN is tried at the other one's endpoint: the sign-in PIN here, the password-change PIN
  // at the login below.
  expect(await me.ask('POST /users/{user}/pins', { pin: signIn.pin })).toMatchObject({ status: 400 });
  await me.ask('PATCH /users/{user}/password', { password: 'nueva123', validate: true });
  const { pin } = await sandbox.lastMessage();
  expect(await sandbox.ask('POST /authentication/logins/pins', { identifier, pin })).toMatchObject({
    status: 400,
  });
});
