import dayjs from '~/base/dayjs';

/** What each part can be, from its first digit on. */
const parts = [/^([0-3]?|0[1-9]|[12]\d|3[01])$/, /^([01]?|0[1-9]|1[0-2])$/, /^([12]?|(19|20)\d{0,2})$/];

/** Whether this can become a date. Of a month's last days only the whole date tells. */
export const canBeDate = (text: string): boolean =>
  text.split('/').every((part, index) => parts[index]!.test(part));

/** "2024-03-05" for a whole date that the calendar has. */
export function isoDayOf(text: string): string | undefined {
  const day = text.split('/').reverse().join('-');
  return text.length === 10 && dayjs(day).format('YYYY-MM-DD') === day ? day : undefined;
}
