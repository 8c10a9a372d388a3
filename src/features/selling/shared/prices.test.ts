/*
 * Checks the price rules as tables of typed texts, first for a new product, then for one on sale,
 * followed by the earnings, the hint about a missing price and the clean-up of typed text. The
 * prices are strings, because an empty field and a typed "0" have different results.
 */
import { roundCurrency } from '~/base/money';
import { checkNewPrices, checkPrices, digitsOf, earningsOf, missingPrice } from './prices';

const tooLow = 'no debe ser menor a $100';
const tooHigh = 'debe ser menor al precio original. Ambos son obligatorios.';

// A row without an error expects none, even if the prices aren't ready: an unfinished pair stays
// silent. For 40 and 50 both rules are broken, and the minimum is the one reported.
test.each<[original: string, selling: string, seller: string, ready: boolean, error?: string]>([
  ['', '', 'plain', false],
  ['', '500', 'plain', false],
  ['9000', '', 'plain', false],
  ['101', '100', 'plain', true],
  ['200', '99', 'plain', false, tooLow],
  ['40', '50', 'plain', false, tooLow],
  ['500', '500', 'plain', false, tooHigh],
  ['9000', '0', 'plain', false, tooLow],
  ['9000', '', 'showroom', true],
  ['9000', '0', 'showroom', true],
  ['99', '', 'showroom', false, tooLow],
  ['0', '', 'showroom', false],
  ['9000', '9000', 'showroom', false, tooHigh],
])('paid %s, sold at %s by a %s seller', (...[original, selling, seller, isReady, error]) => {
  expect(checkPrices({ original, selling }, seller === 'showroom')).toMatchObject({ isReady, error });
});

// Here an empty field is an error at once. A showroom's equal prices count as one price without a
// promotion, but its typed 0 is refused.
test.each<[original: string, selling: string, seller: string, error?: string]>([
  ['10000', '', 'plain', tooLow],
  ['', '500', 'plain', tooHigh],
  ['10000', '10000', 'plain', tooHigh],
  ['10000', '100', 'plain'],
  ['10000', '10000', 'showroom'],
  ['10000', '0', 'showroom', tooLow],
  ['99', '', 'showroom', tooLow],
  ['', '', 'showroom', tooLow],
])('on sale, now paid %s and sold at %s by a %s seller', (...[original, selling, seller, error]) => {
  expect(checkNewPrices({ original, selling }, seller === 'showroom').error).toBe(error);
});

test('the earnings are what the commission leaves, in whole pesos', () => {
  const earned = (...of: Parameters<typeof earningsOf>) => roundCurrency(earningsOf(...of));
  expect(earned('1500', 20.66)).toBe('1.190');
  // The supplier's part comes off as well: 100 - 20.66 - 50 leaves 29.34%, which is 440.1 of 1500.
  expect(earned('1500', 20.66, true)).toBe('440');
  // The parts add up to more than the price, so the result stops at 0.
  expect(earned('1500', 60, true)).toBe('0');
  expect(earned('1500')).toBe('0');
});

test('a price that is missing beside the other one is named', () => {
  const missing = (original: string, selling: string, isShowroom = false) =>
    missingPrice({ original, selling }, isShowroom);
  expect(missing('', '500')).toBe('Falta el precio original');
  expect(missing('0', '500', true)).toBe('Falta el precio original');
  expect(missing('500', '')).toBe('Falta el precio de venta');
  expect([missing('', ''), missing('500', '', true), missing('500', '400')]).toEqual(
    Array(3).fill(undefined),
  );
});

test('a price field keeps nine digits of a pasted text, and shows 0 when it is emptied', () => {
  // The cut to nine digits comes before leading zeros are dropped.
  expect(['$ 1.234.567.890,50', '007', 'abc', ''].map(digitsOf)).toEqual(['123456789', '7', '0', '0']);
});
