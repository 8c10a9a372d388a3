type Amount = number | string | null | undefined;

/** "." before each three digits that end a run of digits. */
const group = (text: string): string => text.replace(/\B(?=(\d{3})+(?!\d))/g, '.');

/** Without the last digits that adding in floating point leaves behind. */
const exact = (value: number): number => Number(value.toFixed(6));

/** Two decimals at most, halves up. */
export const roundCents = (value: number): number => Math.round(exact(value * 100)) / 100;

/** A price, cut to two decimals; empty for 0. */
export function formatPrice(value: Amount): string {
  const text = typeof value === 'number' ? String(exact(value) || '') : (value ?? '');
  const [, whole, decimals] = /^(-?\d+)(?:\.(\d*))?$/.exec(text) ?? [];
  if (!whole) return '';
  return group(whole) + (decimals ? `,${decimals.slice(0, 2)}` : '');
}

const withDecimalPoint = ['sellingPriceForYou', 'installments'];

/** In a text of any other kind "." stands between thousands already. */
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

/** What a user typed as an amount, perhaps with "." between thousands, as the app writes it. Nothing typed is 0. */
export const readNumber = (text: string): number =>
  Number(/^\s*\d{1,3}(\.\d{3})+\s*$/.test(text) ? text.replaceAll('.', '') : text);
