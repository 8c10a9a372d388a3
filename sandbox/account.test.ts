/*
 * Checks the sandbox's account calls over HTTP, without the app: who may read or change what,
 * which values are refused, and when a change takes effect. Each test gets a fresh sandbox, so
 * accounts, messages and PINs from one test don't reach another. `sandbox.ask` calls as a guest
 * unless it is given a token, while `ask` of a signed-in member calls in her name.
 */
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
beforeEach(async () => {
  sandbox = await trySandbox();
});
afterEach(() => sandbox.stop());

test("a member's call needs a valid token of that very member", async () => {
  const me = await sandbox.signIn('buyer');
  const other = await sandbox.signIn('seller');
  const line = `GET /users/${me.id}/stats/private`;
  // The calls run at the same time, but `Promise.all` keeps the order of the tokens. No token, the
  // word `null` and an invented token give 401; a valid token of another member gives 403.
  const statuses = [undefined, 'null', 'made-up', other.token, me.token].map(
    async (token) => (await sandbox.ask(line, undefined, token)).status,
  );
  expect(await Promise.all(statuses)).toEqual([401, 401, 401, 403, 200]);
  // A guest may read this record without a token, but a token that isn't valid is refused rather
  // than ignored.
  expect(await sandbox.ask(`GET /users/${me.id}`, undefined, 'null')).toMatchObject({ status: 401 });
  // The device names its owner in the body, so the server must compare that with the caller as
  // well.
  const device = { user: me.id, osVersion: '15', appVersion: '1', deviceToken: 'x' };
  expect(await other.ask('POST /devices', device)).toMatchObject({ status: 403 });
});

test('only the owner sees address and payout', async () => {
  const seller = await sandbox.signIn('seller');
  type Seen = { selling_address: object; payment_account_bank?: object };
  const own = (await seller.ask<Seen>('GET /users/{user}')).body;
  const seen = (await sandbox.ask<Seen>(`GET /users/${seller.id}`)).body;
  expect(own).toMatchObject({ selling_address: { street: expect.any(String) } });
  expect(own.payment_account_bank).toBeDefined();
  // Compares the whole list of keys, so any further part of the address that became visible would
  // fail here.
  expect(Object.keys(seen.selling_address)).toEqual(['region']);
  expect(seen.payment_account_bank).toBeUndefined();
});

test('a new payout account or e-mail address is stored only once its PIN is entered', async () => {
  const me = await sandbox.signIn('buyer');
  const confirm = async () =>
    (await me.ask('POST /users/{user}/pins', { pin: (await sandbox.lastMessage()).pin })).status;
  const form = { personId: '30111222', name: 'Julia', email: 'juli@pagos.test' };
  expect(await me.ask('POST /users/{user}/payments/methods', { form })).toMatchObject({ status: 204 });
  const slots = 'GET /users/{user}/payment/methods';
  // The request was accepted with 204, yet nothing may show before the PIN is confirmed.
  expect((await me.ask(slots)).body).not.toHaveProperty('payment_account_mercadopago');
  expect(await confirm()).toBe(204);
  expect((await me.ask(slots)).body).toEqual({
    payment_account_mercadopago: { person_id: '30111222', name: 'Julia', email: 'juli@pagos.test' },
  });

  // Two members ask for the same address, and the rival confirms first. The earlier PIN must then
  // fail with 409, since the address was taken between request and confirmation.
  await me.ask('PATCH /users/{user}/email', { email: 'otra@correo.test' });
  const rival = await sandbox.signIn('seller');
  await rival.ask('PATCH /users/{user}/email', { email: 'otra@correo.test' });
  await rival.ask('POST /users/{user}/pins', { pin: (await sandbox.lastMessage()).pin });
  const { body } = await sandbox.ask<{ to: string; pin: string }[]>('GET /_sandbox/outbox');
  // `body[1]` has to be the PIN of her own request, which went out between the one for the payout
  // and the rival's.
  expect(await me.ask('POST /users/{user}/pins', { pin: body[1]?.pin })).toMatchObject({ status: 409 });
});

test('a change of the profile keeps all other fields, and wrong values are refused', async () => {
  const me = await sandbox.signIn('newcomer');
  const change = (fields: object) => me.ask('PATCH /users/{user}', fields);
  expect(await change({ firstName: 'Ana', lastName: 'Ñu' })).toMatchObject({
    status: 200,
    body: { first_name: 'Ana', last_name: 'Ñu' },
  });
  // Sends a single preference. The other one and the name from the change above must survive, so
  // the server has to merge nested fields too.
  await change({ communicationsPreferences: { newsletter_mail: false } });
  expect(await me.ask('GET /users/{user}/stats/private')).toMatchObject({
    body: { communicationsPreferences: { newsletter_mail: false, newsletter_push: true }, name: 'Ana' },
  });
  // Pairs of fields and expected status. An empty change is refused as well, and contact data in
  // the description gives 409 instead of 400. In the literal, `__proto__: null` sets the prototype
  // and isn't sent, so the server sees only the unknown preference.
  const refused: [object, number][] = [
    [{}, 400],
    [{ description: 'Escribime a ana@correo.test' }, 409],
    [{ brands: [1] }, 400],
    [{ communicationsPreferences: { __proto__: null, nothing_mail: true } }, 400],
    [{ gender: 'x' }, 400],
    [{ paymentAccountBank: { personId: '1', name: 'a', bank: 'b', accountNumber: '1' } }, 400],
  ];
  // The fields stand on both sides of the comparison so that a failure shows which case it was.
  for (const [fields, status] of refused)
    expect([fields, (await change(fields)).status]).toEqual([fields, status]);
});

test('an uploaded profile picture can be requested by the URLs of the record', async () => {
  const me = await sandbox.signIn('newcomer');
  // Each upload is named `file.png`, whatever its bytes are. The server therefore has to judge the
  // content: the SVG below is refused in spite of its name.
  const upload = async (bytes: Uint8Array) => {
    const form = new FormData();
    form.append('media', new Blob([bytes as BlobPart]) as never, 'file.png');
    return me.ask<{ media: { user_big: string } }>('POST /users/{user}/media', form);
  };
  expect(await upload(Buffer.from('<svg/>'))).toMatchObject({ status: 400 });
  const dot =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  const { body } = await upload(Buffer.from(dot, 'base64'));
  // Only the path of the URL is used, so the request goes to this sandbox whatever host the record
  // names. The picture comes back as JPEG although the file was uploaded as `.png`.
  const picture = await sandbox.call(new URL(body.media.user_big).pathname);
  expect([picture.status, picture.headers.get('Content-Type')]).toEqual([200, 'image/jpeg']);
});
