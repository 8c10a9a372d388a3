const HOUR = 60 * 60 * 1000;

/** What forbids a promotion between these two; the first of several. */
export function whyNot(start: Date, end: Date, now = new Date()): string | undefined {
  const length = end.getTime() - start.getTime();
  const ahead = start.getTime() - now.getTime();
  if (ahead > 5 * 24 * HOUR) return 'La promo debe comenzar dentro\nde los próximos 5 días';
  if (length < 0) return 'La fecha de inicio debe ser anterior a la fecha de finalización';
  if (length < 24 * HOUR) return 'La promo no puede durar menos de 24hs';
  if (length > 72 * HOUR) return 'La promo no puede durar más de 72hs';
  if (ahead < 0) return 'La fecha de inicio es anterior a hoy';
  return undefined;
}
