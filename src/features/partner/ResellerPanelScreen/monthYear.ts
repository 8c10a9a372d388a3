const OLDEST = 50;

/** Whether the text is a month of the last fifty years, or the beginning of one. */
export function canBeMonth(text: string, now = new Date()): boolean {
  const [month = '', year = ''] = text.split('/');
  if (!/^(|[01]|0[1-9]|1[0-2])$/.test(month)) return false;
  const age = now.getFullYear() - Number(year);
  return year.length < 4 || (age >= 0 && age <= OLDEST);
}

export const isWholeMonth = (text: string): boolean => text.length === 7;
