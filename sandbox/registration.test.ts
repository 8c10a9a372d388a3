/*
 * Plays the sign-up path from start to end against a sandbox: is the identifier taken, register,
 * confirm e-mail and phone by PIN, cancel. beforeEach gives each test a fresh sandbox, so both can
 * register the same form. The steps within a test depend on their order, because lastMessage is
 * read for the PIN that the request before it sent.
 */
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
beforeEach(async () => {
  sandbox = await trySandbox();
});
afterEach(() => sandbox.stop());

const form = {
  username: 'nueva_1',
  password: 'ropa2027',
  email: 'nueva@correo.test',
  firstName: 'Nueva',
  lastName: 'Pérez',
  birthDate: '1994-03-02T03:00:00.000Z',
  gender: 'female',
  showroomRequest: false,
  network: '',
  showroomWeb: '',
};

async function register() {
  const { body } = await sandbox.ask<{ token: string; data: { id: number } }>(
    'POST /authentication/registers',
    form,
  );
  return sandbox.as(body.token, body.data.id);
}

test('a person registers, confirms e-mail and phone, and is a member', async () => {
  const exists = 'POST /authentication/identifiers/exists';
  expect(await sandbox.ask(exists, { identifier: form.email })).toMatchObject({ status: 204 });
  const me = await register();
  // Another letter case must still hit the registered username 'nueva_1'.
  expect(await sandbox.ask(exists, { identifier: 'NUEVA_1' })).toMatchObject({ status: 409 });
  expect(await sandbox.ask('POST /authentication/registers', form)).toMatchObject({ status: 409 });

  const stats = 'GET /users/{user}/stats/private';
  // The address stays null for its own user until its PIN is entered. The birth date is the same
  // instant as in the form: 03:00 UTC is midnight at -03:00.
  expect(await me.ask(stats)).toMatchObject({
    status: 200,
    body: { emailVerified: false, email: null, birth_date: '1994-03-02T00:00:00.000-03:00' },
  });

  const mail = await sandbox.lastMessage();
  expect(mail).toMatchObject({ to: form.email, channel: 'EMAIL', pin: expect.stringMatching(/^\d{6}$/) });
  // A wrong PIN must not use up the right one, which is entered next.
  expect(await me.ask('POST /users/{user}/pins', { pin: 'wrong' })).toMatchObject({ status: 400 });
  expect(await me.ask('POST /users/{user}/pins', { pin: mail.pin })).toMatchObject({ status: 204 });

  const taken = (await (await sandbox.signIn('buyer')).ask<{ phone: string }>(stats)).body.phone;
  // A phone that another account holds is refused at the request, before a PIN comes into play.
  expect(await me.ask('PATCH /users/{user}/phone', { phone: taken })).toMatchObject({ status: 409 });
  const phone = '+5491122223333';
  expect(await me.ask('PATCH /users/{user}/phone/whatsapp', { phone })).toMatchObject({ status: 204 });
  const { pin } = await sandbox.lastMessage();

  // The app sends the user's id if it doesn't know a nickname yet.
  await sandbox.ask('POST /authentication/users/pins/calls', { identifier: me.id });
  // The call has to repeat the PIN of the WhatsApp message, so that either of them confirms the
  // phone.
  expect(await sandbox.lastMessage()).toMatchObject({ to: phone, channel: 'CALL', pin });

  await me.ask('POST /users/{user}/pins', { pin });
  expect(await me.ask(stats)).toMatchObject({ body: { email: form.email, phone, phoneVerified: true } });
  // With both contacts verified the registration counts as complete and can't be cancelled.
  expect(await me.ask('POST /authentication/cancels', { identifier: form.username })).toMatchObject({
    status: 409,
  });
});

test('a cancelled registration leaves nothing behind', async () => {
  const me = await register();
  const other = await sandbox.signIn('phone-unconfirmed');
  expect(await other.ask('POST /authentication/cancels', { identifier: form.username })).toMatchObject({
    status: 403,
  });
  expect(await me.ask('POST /authentication/cancels', { identifier: form.username })).toMatchObject({
    status: 204,
  });
  // The old token must stop working together with the account.
  expect(await me.ask('GET /users/{user}/stats/private')).toMatchObject({ status: 401 });
  // This succeeds only if cancelling freed both the username and the e-mail.
  expect(await sandbox.ask('POST /authentication/registers', form)).toMatchObject({ status: 200 });
});
