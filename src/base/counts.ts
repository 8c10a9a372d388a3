/** A short count: 1.5k, 2.3M. */
export function formatFollowers(count: number | string | null | undefined, digits = 0): string {
  // `Number(null)` would be 0, so null is turned into NaN.
  const n = Number(count ?? NaN);
  if (!Number.isFinite(n)) return '';
  const [step, suffix] = n >= 1_000_000 ? [1_000_000, 'M'] : n >= 1000 ? [1000, 'k'] : [1, ''];
  const scale = 10 ** digits;
  // 1150 with one digit: 11500 / 1000 = 11.5, rounded to 12, gives 1.2.
  return `${Math.round((n * scale) / step) / scale}${suffix}`;
}
