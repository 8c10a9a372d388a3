/*
 * Checks how amounts are written, with "." between thousands and "," before decimals, and how a
 * typed amount is read. The first three tables share the values of `noAmount`, which give an empty
 * text or, in whole pesos, "0".
 */
import { formatCurrency, formatPrice, readNumber, roundCurrency } from './money';

type Case = [value: Parameters<typeof formatPrice>[0], text: string];
const noAmount = (text: string): Case[] =>
  [null, undefined, '', NaN, 'NaN', 'undefined', Infinity].map((value) => [value, text]);

test.each<Case>([
  [1234, '1.234'],
  [1234567, '1.234.567'],
  [-1234, '-1.234'],
  [999, '999'],
  [1234.5, '1.234,50'],
  [1234.567, '1.234,57'],
  ['2500.00', '2.500,00'],
  [0.7 + 0.1, '0,80'],
  [0, ''],
  [0.1 + 0.2 - 0.3, ''],
  ['Gratis', ''],
  ...noAmount(''),
])('price %p is written %p', (value, text) => expect(formatPrice(value)).toBe(text));

// 1.005 * 100 is 100.49999999999999 in floating point; without `exact` it would round down to
// 1,00.
test.each<Case>([
  [1500.3000000000002, '1.500,30'],
  [1.005, '1,01'],
  ['1234.5', '1.234,50'],
  ['1234.00', '1.234,00'],
  [-1234567.25, '-1.234.567,25'],
  ['850', '850'],
  [850, '850'],
  [0, '0'],
  ...noAmount(''),
])('amount %p is written %p', (value, text) => expect(formatCurrency(value)).toBe(text));

// `Math.round(-2.5)` alone gives -2, so the sign is put back after rounding.
test.each<Case>([
  [1234.5, '1.235'],
  [-2.5, '-3'],
  [-0.2, '0'],
  [999.4, '999'],
  ['12abc', '12'],
  ['abc', '0'],
  [0, '0'],
  ...noAmount('0'),
])('%p in whole pesos is %p', (value, text) => expect(roundCurrency(value)).toBe(text));

// A "." separates thousands only if exactly three digits follow it, so "1.5" and "1.0000" stay
// decimals.
test.each([
  ['80.000', 80000],
  [' 12.500.000 ', 12500000],
  ['1.5', 1.5],
  ['1.0000', 1],
  ['800', 800],
  ['', 0],
  ['diez', NaN],
])('%p typed as an amount is %p', (text, value) => expect(readNumber(text)).toBe(value));
