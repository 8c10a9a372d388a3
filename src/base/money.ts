type Amount = number | string | null | undefined;

/** Puts a "." between thousands. */
const group = (text: string): string => text.replace(/\B(?=(\d{3})+(?!\d))/g, '.');

/** Removes the errors of floating point, as in 0.1 + 0.2. */
const exact = (value: number): number => Number(value.toFixed(6));

/** Rounds to two decimals, halves up. */
export const roundCents = (value: number): number => Math.round(exact(value * 100)) / 100;

/**
 * An amount with two decimals, or with none if it is whole: "1.234,50" and "1.234". 0 is "0". Only a text keeps its
 * ",00". Empty for anything that isn't an amount.
 */
export function formatCurrency(value: Amount): string {
  const text = typeof value === 'number' ? String(roundCents(value)) : (value ?? '');
  const [, whole, decimals] = /^(-?\d+)(?:\.(\d*))?$/.exec(text) ?? [];
  if (!whole) return '';
  return group(whole) + (decimals ? `,${decimals.slice(0, 2).padEnd(2, '0')}` : '');
}

/** The same, but the number 0 is empty. */
export const formatPrice = (value: Amount): string =>
  typeof value === 'number' && !roundCents(value) ? '' : formatCurrency(value);

/** An amount in whole pesos, halves away from zero; "0" when there is none. */
export function roundCurrency(value: Amount): string {
  const amount = typeof value === 'number' ? value : parseFloat(value ?? '');
  if (!Number.isFinite(amount)) return '0';
  const whole = Math.round(Math.abs(exact(amount)));
  return group(String(amount < 0 ? -whole : whole));
}

/** Removes the "." between thousands from an amount that a user typed. */
export const ungroup = (text: string): string =>
  /^\s*\d{1,3}(\.\d{3})+\s*$/.test(text) ? text.replaceAll('.', '') : text;

/** Reads an amount that a user typed, with or without "." between thousands. An empty text is 0. */
export const readNumber = (text: string): number => Number(ungroup(text));
