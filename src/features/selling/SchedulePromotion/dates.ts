const HOUR = 60 * 60 * 1000;

/** A promotion has to start within `DAYS_AHEAD` days, and lasts from `SHORTEST` to `LONGEST_PROMOTION` hours. */
export const DAYS_AHEAD = 5;
const SHORTEST = 24;
export const LONGEST_PROMOTION = 72;

/** Returns why a promotion can't have these dates, or undefined if it can. */
export function whyNot(start: Date, end: Date, now = new Date()): string | undefined {
  const length = end.getTime() - start.getTime();
  const ahead = start.getTime() - now.getTime();
  if (ahead > DAYS_AHEAD * 24 * HOUR)
    return `La promo debe comenzar dentro\nde los próximos ${DAYS_AHEAD} días`;
  if (length < 0) return 'La fecha de inicio debe ser anterior a la fecha de finalización';
  if (length < SHORTEST * HOUR) return `La promo no puede durar menos de ${SHORTEST}hs`;
  if (length > LONGEST_PROMOTION * HOUR) return `La promo no puede durar más de ${LONGEST_PROMOTION}hs`;
  if (ahead < 0) return 'La fecha de inicio es anterior a hoy';
  return undefined;
}
