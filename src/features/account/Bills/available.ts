const FIRST_YEAR = 2023;
/** Of the next month: then the invoices of a month are there. */
const DAY = 11;

export const yearsUntil = (today: Date) =>
  Array.from({ length: today.getFullYear() - FIRST_YEAR + 1 }, (_, i) => ({
    id: FIRST_YEAR + i,
    name: String(FIRST_YEAR + i),
  }));

/** The day from which a month's invoices can be asked for, as "11/01"; nothing once it has come. Months count from 1. */
export function billsFrom(year: number, month: number, today: Date): string | undefined {
  // As JavaScript counts months, this is the next one.
  const from = new Date(year, month, DAY);
  return from <= today ? undefined : `${DAY}/${String(from.getMonth() + 1).padStart(2, '0')}`;
}
