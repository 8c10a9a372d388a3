/** The digits in the three boxes, as far as the user has typed them. */
export interface DateParts {
  day: string;
  month: string;
  year: string;
  /** The month was cleared because it doesn't have that day. */
  misfit?: boolean;
}
export type Part = 'day' | 'month' | 'year';

/** February always has 29 days here. Leap years count only when the complete date is checked. */
const daysIn = (month: string): number | undefined =>
  [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31][Number(month) - 1];

/** Whether the digits that the user has typed into a box are allowed there. */
export function accepts(part: Part, digits: string, parts: DateParts): boolean {
  // Deleting digits from the end is always allowed.
  if (parts[part].startsWith(digits)) return true;
  if (part === 'year') return !/^([^12]|1[^9]|2[^0])$/.test(digits);
  if (digits.length < 2) return true;
  const most = part === 'day' ? 31 : 12;
  if (Number(digits) < 1 || Number(digits) > most) return false;
  const { day, month }: DateParts = { ...parts, [part]: digits };
  return day.length < 2 || month.length < 2 || Number(day) <= (daysIn(month) ?? 0);
}

/**
 * The boxes after the user has left one of them: a single digit gets a 0 before it, and a month that doesn't have the
 * day is cleared.
 */
export function leave(part: Part, parts: DateParts): DateParts {
  if (part === 'year') return parts;
  const padded = { ...parts, [part]: parts[part] && parts[part].padStart(2, '0') };
  const { day, month } = padded;
  const misfit = day.length === 2 && month.length === 2 && Number(day) > (daysIn(month) ?? Infinity);
  return { ...padded, month: misfit ? '' : month, misfit };
}

/** Returns "DD/MM/AAAA", or as much of it as is typed, and an empty text if all boxes are empty. */
export const compose = ({ day, month, year }: DateParts): string =>
  day || month || year ? `${day}/${month}/${year}` : '';

/** Splits a complete date. Returns null for any other text. */
export const takeApart = (date = ''): DateParts | null =>
  date.length === 10 ? { day: date.slice(0, 2), month: date.slice(3, 5), year: date.slice(6) } : null;
