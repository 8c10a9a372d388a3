/*
 * Runs the text made by `tokenScript` in a fake page and reads its messages with `readAnswer`, so
 * that both ends of the exchange with the gateway are checked together. `run` builds the page,
 * moves a fake clock to the script's six seconds and returns the parsed messages. The tests vary
 * the fields, the gateway's reply or the address of the page, and call the smaller helpers
 * directly.
 */
import { isSamePage } from '~/platform/samePage';
import { readAnswer } from './tokenAnswer';
import { tokenFields, tokenScript, withoutSecrets } from './tokenRequest';

/**
 * The quotes and the backslash in the name would break the script if the fields weren't written
 * into it as JSON.
 */
const typed = {
  number: '4500120000001111',
  name: 'Ana "Lu" \\ Paz',
  exp: '07/29',
  code: '123',
  dni: '12345678',
};
const saved = {
  id: 'c1',
  payment_type_id: 'credit_card',
  last_four_digits: '1111',
  first_six_digits: '450012',
  secure_thumbnail: '',
  expiration_month: 7,
  expiration_year: 2029,
};

/**
 * Runs the script in a fake page whose gateway library has this `createCardToken`. Returns the messages that the
 * page has sent to the app.
 */
async function run(
  fields: Record<string, string>,
  createCardToken: (asked: unknown) => unknown,
  href = 'https://zof.test/mobilev2.html',
) {
  jest.useFakeTimers();
  const said: string[] = [];
  // Stays a function that does nothing if the script leaves before it creates an observer, as it
  // does at a wrong address.
  let change = () => {};
  const device = { value: null as string | null, getAttribute: () => device.value };
  const page = {
    window: { ReactNativeWebView: { postMessage: (text: string) => said.push(text) } },
    document: { getElementById: (id: string) => (id === 'deviceId' ? device : null) },
    MutationObserver: class {
      constructor(heard: () => void) {
        change = heard;
      }
      observe() {}
    },
    Mercadopago: () => ({ createCardToken }),
    location: new URL(href),
    // A page may have functions of its own that lie about its address.
    URL: class {
      origin = 'https://zof.test';
      pathname = '/mobilev2.html';
    },
  };
  // The keys of `page` become parameters of the function, so the script finds these fakes instead
  // of globals. `setTimeout` isn't among them and is the fake clock's. The capitals in the address
  // must not matter, because `new URL` lowers the host.
  new Function(...Object.keys(page), tokenScript(fields, 'https://ZOF.test/mobilev2.html'))(
    ...Object.values(page),
  );
  await jest.advanceTimersByTimeAsync(5999);
  expect(said).toEqual([]);
  // The value is set before the observer is told, because the script reads it when it posts.
  // `change` causes the first request, and the last millisecond the second one.
  device.value = 'phone';
  change();
  await jest.advanceTimersByTimeAsync(1);
  jest.useRealTimers();
  return said.map((text) => JSON.parse(text) as unknown);
}

test('the gateway gets the card as it was typed, for each id of the device and once more', async () => {
  const asked = jest.fn((_: unknown) => ({ id: 't1' }));
  const answer = { token: { id: 't1' }, deviceId: 'phone' };
  expect(await run(tokenFields(typed), asked)).toEqual([answer, answer]);
  expect(asked).toHaveBeenCalledWith({
    cardNumber: '4500120000001111',
    cardholderName: 'Ana "Lu" \\ Paz',
    cardExpirationMonth: '07',
    cardExpirationYear: '29',
    securityCode: '123',
    identificationType: 'DNI',
    identificationNumber: '12345678',
  });
  expect(tokenFields({ card: { ...saved, code: '321' } })).toEqual({ cardId: 'c1', securityCode: '321' });
});

test('the next page gets neither the number nor the code of the card', () => {
  expect(withoutSecrets(typed)).toEqual({ issuer: undefined });
  expect(withoutSecrets({ card: { ...saved, code: '321' } })).toEqual({ card: saved });
});

// The code in `cause` comes before the error's own: E302 wins over "x", but 325 is used when
// `cause` is empty. "toString" exists on every object, so it shows that only the table's own keys
// count.
test.each([
  ['E302', { code: 'x', cause: [{ code: 'E302' }, { code: 325 }] }, 'Revisa el código de seguridad'],
  ['325 alone', { code: 325, cause: [] }, 'El mes es inválido'],
  ['the first of a list', [{ cause: [{ code: 316 }] }, { code: 'E301' }], 'Ingresa un nombre válido'],
  ['an unknown code', { code: 'toString' }, 'Revisa los datos'],
  ['no code', { message: 'no' }, undefined],
  ['nothing', undefined, undefined],
])('an error with %s has a text for the user', async (_, error, reason) => {
  const [said] = await run({}, () => Promise.reject({ error }));
  expect(readAnswer(JSON.stringify(said))).toEqual({ isToken: false, reason });
});

// "null" is valid JSON without a token, so it is a refusal, while "loaded" can't be parsed and is
// ignored.
test.each([
  ['{"token":{"id":"t1"}}', { isToken: true }],
  ['{"token":{}}', { isToken: false, reason: undefined }],
  ['null', { isToken: false, reason: undefined }],
  ['loaded', undefined],
])('the message %s is read correctly', (text, answer) => {
  expect(readAnswer(text)).toEqual(answer);
});

// The wrong addresses differ in host, scheme, port, the part before the @, or path. In the last
// one the final slash, the query and the hash make no difference.
test.each([
  ['https://otro.test/mobilev2.html', false],
  ['http://zof.test/mobilev2.html', false],
  ['https://zof.test:8443/mobilev2.html', false],
  ['https://zof.test@otro.test/mobilev2.html', false],
  ['https://zof.test/otra/mobilev2.html', false],
  ['https://zof.test/mobilev2.html/?v=2#listo', true],
])('the page at %s gets the card: %s', async (address, isRight) => {
  const asked = jest.fn(() => ({ id: 't1' }));
  const said = await run(tokenFields(typed), asked, address);
  expect(said).toHaveLength(isRight ? 2 : 0);
  expect(asked).toHaveBeenCalledTimes(said.length);
  // The app's own check has to agree with the one inside the script.
  expect(isSamePage(address, 'https://ZOF.test:443/mobilev2.html')).toBe(isRight);
});
