/** What stands in the three boxes: digits, as far as they have been typed. */
export interface DateParts {
  day: string;
  month: string;
  year: string;
  /** The month was taken away because it lacks that day. */
  misfit?: boolean;
}
export type Part = 'day' | 'month' | 'year';

/** February always has 29: whether its year has them is asked of the whole date. */
const daysIn = (month: string): number | undefined =>
  [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31][Number(month) - 1];

/** Whether a box may hold these digits from now on. */
export function accepts(part: Part, digits: string, parts: DateParts): boolean {
  // What is deleted from the end is never held back.
  if (parts[part].startsWith(digits)) return true;
  if (part === 'year') return !/^([^12]|1[^9]|2[^0])$/.test(digits);
  if (digits.length < 2) return true;
  const most = part === 'day' ? 31 : 12;
  if (Number(digits) < 1 || Number(digits) > most) return false;
  const { day, month }: DateParts = { ...parts, [part]: digits };
  return day.length < 2 || month.length < 2 || Number(day) <= (daysIn(month) ?? 0);
}

/** What becomes of the boxes when one of them is left. */
export function leave(part: Part, parts: DateParts): DateParts {
  if (part === 'year') return parts;
  const padded = { ...parts, [part]: parts[part] && parts[part].padStart(2, '0') };
  const { day, month } = padded;
  const misfit = day.length === 2 && month.length === 2 && Number(day) > (daysIn(month) ?? Infinity);
  return { ...padded, month: misfit ? '' : month, misfit };
}

/** "DD/MM/AAAA", or as much of it as there is; nothing when all boxes are empty. */
export const compose = ({ day, month, year }: DateParts): string =>
  day || month || year ? `${day}/${month}/${year}` : '';

/** The parts of a whole date; nothing of any other text. */
export const takeApart = (date = ''): DateParts | null =>
  date.length === 10 ? { day: date.slice(0, 2), month: date.slice(3, 5), year: date.slice(6) } : null;
