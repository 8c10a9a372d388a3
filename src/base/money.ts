type Amount = number | string | null | undefined;

/** Puts a "." between thousands. */
const group = (text: string): string => text.replace(/\B(?=(\d{3})+(?!\d))/g, '.');

/** Removes the errors of floating point, as in 0.1 + 0.2. */
const exact = (value: number): number => Number(value.toFixed(6));

/** Rounds to two decimals, halves up. */
export const roundCents = (value: number): number => Math.round(exact(value * 100)) / 100;

/** A price, cut to two decimals; empty for 0. */
export function formatPrice(value: Amount): string {
  const text = typeof value === 'number' ? String(exact(value) || '') : (value ?? '');
  const [, whole, decimals] = /^(-?\d+)(?:\.(\d*))?$/.exec(text) ?? [];
  if (!whole) return '';
  return group(whole) + (decimals ? `,${decimals.slice(0, 2)}` : '');
}

const withDecimalPoint = ['sellingPriceForYou', 'installments'];

/** In text of the kinds above "." is the decimal point. In text of any other kind it separates thousands. */
export function formatNumber(value: Amount, kind: string): string {
  const isNumber = typeof value === 'number';
  const text = isNumber ? String(Number(value.toFixed(2))) : (value ?? '');
  if (!/\d/.test(text)) return '';
  if (!isNumber && text.length < 4) return text;
  return group(text.replaceAll('.', isNumber || withDecimalPoint.includes(kind) ? ',' : ''));
}

/** An amount with the decimals it has; 0 is "0". */
export const formatCurrency = (value: Amount): string => formatNumber(value, 'sellingPriceForYou');

/** An amount in whole pesos, halves away from zero; "0" when there is none. */
export function roundCurrency(value: Amount): string {
  const amount = typeof value === 'number' ? value : parseFloat(value ?? '');
  if (!Number.isFinite(amount)) return '0';
  const whole = Math.round(Math.abs(exact(amount)));
  return group(String(amount < 0 ? -whole : whole));
}

/** Reads an amount that a user typed, with or without "." between thousands. An empty text is 0. */
export const readNumber = (text: string): number =>
  Number(/^\s*\d{1,3}(\.\d{3})+\s*$/.test(text) ? text.replaceAll('.', '') : text);
