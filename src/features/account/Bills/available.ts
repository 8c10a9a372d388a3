const FIRST_YEAR = 2023;
/** The invoices of a month are available from this day of the next month. */
const DAY = 11;

export const yearsUntil = (today: Date) =>
  Array.from({ length: today.getFullYear() - FIRST_YEAR + 1 }, (_, i) => ({
    id: FIRST_YEAR + i,
    name: String(FIRST_YEAR + i),
  }));

/**
 * The day on which a month's invoices become available, as "11/01". Undefined if they already are. `month` counts
 * from 1.
 */
export function billsFrom(year: number, month: number, today: Date): string | undefined {
  // `Date` counts months from 0, so this is the month after `month`.
  const from = new Date(year, month, DAY);
  return from <= today ? undefined : `${DAY}/${String(from.getMonth() + 1).padStart(2, '0')}`;
}
