/*
 * Feeds handmade tokens to `emailIn`, which must return the e-mail or undefined and never throw.
 * The token cut to 20 characters keeps 16 of its claims, which decode to `{"email":"an`, so
 * parsing the JSON fails.
 */
import { emailIn } from './identityToken';

const token = (claims: unknown) =>
  ['{}', JSON.stringify(claims), 'signature']
    .map((part) => Buffer.from(part).toString('base64url'))
    .join('.');

test.each([
  ['an e-mail', token({ email: 'ana@zof.test' }), 'ana@zof.test'],
  [
    'signs that only this kind of base64 has',
    token({ a: '???>>>~~~', email: 'muñoz@zof.test' }),
    'muñoz@zof.test',
  ],
  ['no e-mail', token({ sub: '1' }), undefined],
  ['something else for an e-mail', token({ email: true }), undefined],
  ['null in place of its claims', token(null), undefined],
  ['one part', 'abc', undefined],
  ['a part cut short', token({ email: 'ana@zof.test' }).slice(0, 20), undefined],
])('a token with %s', (_, text, email) => {
  expect(emailIn(text)).toBe(email);
});
