import dayjs from '~/base/dayjs';

/** Patterns for the day, the month and the year. They also match while the last digits are missing. */
const parts = [/^([0-3]?|0[1-9]|[12]\d|3[01])$/, /^([01]?|0[1-9]|1[0-2])$/, /^([12]?|(19|20)\d{0,2})$/];

/**
 * Whether the text is a date, or the beginning of one. It may be a day that the month doesn't have, such as 31/04:
 * `isoDayOf` finds that out.
 */
export const canBeDate = (text: string): boolean =>
  text.split('/').every((part, index) => parts[index]!.test(part));

/** Converts "05/03/2024" to "2024-03-05". Returns undefined if the date isn't complete or doesn't exist. */
export function isoDayOf(text: string): string | undefined {
  const day = text.split('/').reverse().join('-');
  return text.length === 10 && dayjs(day).format('YYYY-MM-DD') === day ? day : undefined;
}
