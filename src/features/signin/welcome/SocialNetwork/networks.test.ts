/*
 * Checks the two tests for addresses: `isWhole`, which sets the mark on a network, and the looser
 * `canAsk`, which enables the button.
 */
import { bare, canAsk, isWhole, networks } from './networks';

/**
 * Skips Facebook, the second entry.
 */
const [instagram, , web] = networks;

test.each([
  [instagram, 'instagram.com/', false],
  [instagram, 'instagram.com/lino', true],
  [instagram, 'https://www.instagram.com/lino', true],
  [instagram, 'lino.com/lino', false],
  [web, 'www.lino.com.ar/ropa?a=1&b=2', true],
  [web, 'lino', false],
  [web, 'lino.com y https://otra.com', false],
])('whole address: %#', (network, text, whole) => {
  expect(isWhole(network, text)).toBe(whole);
});

// For the web site an address anywhere in the text is enough; the others need their prefix and
// something more.
test.each([
  [{}, false],
  [{ instagram: 'instagram.com/l' }, true],
  [{ facebook: 'lino' }, false],
  [{ web: 'lino' }, false],
  [{ web: 'mirá lino.com.ar' }, true],
])('with %j one can ask for a showroom: %s', (typed, can) => {
  expect(canAsk({ ...bare, ...typed })).toBe(can);
});
