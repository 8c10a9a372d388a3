import dayjs from './dayjs';

// Rules for the fields of a user's profile. Texts aren't trimmed, and the case of letters counts.

/** Letters of any language. Some keyboards write an accent in place of an apostrophe: "D´Angelo". */
export const isName = (text: string): boolean => /^(?=.*\p{L})[\p{L}\p{M}\s'’´`-]{2,}$/u.test(text);

export const isEmail = (text: string): boolean => /^[\w+-]+(\.[\w+-]+)*@([a-z\d-]+\.)+[a-z]{2,}$/i.test(text);

/** The name of a closet. */
export const isNickname = (text: string): boolean => /^[\w.-]{3,25}$/.test(text);

/** The rule of `isPassword`, as the user reads it. */
export const passwordRule =
  'La contraseña debe contener al menos 8 caracteres, contener al menos una letra y un número. Tampoco puede conincidir con el nombre de tu vestidor ni e-mail.';

/** The password may be neither the nickname of its owner nor the first part of her e-mail address. */
export function isPassword(
  text: string,
  owner: { username?: string | null; email?: string | null },
): boolean {
  const known = [owner.username, owner.email?.split('@')[0]];
  return text.length >= 8 && /[a-zA-Z]/.test(text) && /\d/.test(text) && !known.includes(text);
}

export const isWebAddress = (text: string): boolean =>
  /^(https?:\/\/)?([\w-]+\.)+[a-zA-Z]{2,}(:\d+)?(\/\S*)?$/.test(text);

/**
 * Whether the last digit of a block fits the others. They count 3, 1, 7 and 9 times, again and again, from the right.
 */
const isChecked = (block: string): boolean =>
  [...block].reverse().reduce((sum, digit, i) => sum + Number(digit) * (i ? [9, 3, 1, 7][i % 4]! : 1), 0) %
    10 ===
  0;

/** Whether a CBU, the number of a bank account, is free of typing errors. It consists of two blocks. */
export const isCbu = (text: string): boolean =>
  /^\d{22}$/.test(text) && isChecked(text.slice(0, 8)) && isChecked(text.slice(8));

/** Midnight of a day written as DD/MM/YYYY, or null if there is no such day. */
export function dayOf(text: string): Date | null {
  const [, day, month, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text) ?? [];
  const date = dayjs(`${year}-${month}-${day}T00:00:00`);
  return date.isValid() && date.format('DD/MM/YYYY') === text ? date.toDate() : null;
}

/** Like `dayOf`, but null for a day in the future. */
export function birthDayOf(text: string): Date | null {
  const day = dayOf(text);
  return day && day.getTime() < Date.now() ? day : null;
}

/** The number of a house as it is typed: at most five digits, or "S/N" or its beginning. */
export function houseNumberOf(text: string): string {
  const [without] = /^s\/?n?/i.exec(text.trim()) ?? [];
  return without ? without.toUpperCase().replace('SN', 'S/N') : text.replace(/\D/g, '').slice(0, 5);
}

/** What a user reads if she has typed only the beginning of "S/N". */
export const houseNumberError = (number: string): string | undefined =>
  /^S\/?$/.test(number) ? 'Escribí el número, o S/N si no tiene' : undefined;

export interface PhoneParts {
  countryCode: string;
  areaCode: string;
  number: string;
}
/** The parts that are wrong. */
export type PhoneMarks = Partial<Record<keyof PhoneParts, boolean>>;

export const NO_PHONE: PhoneParts = { countryCode: '+549', areaCode: '', number: '' };

/** Many people write "5555-1234" or "5555 1234". */
export const withoutGaps = (text: string): string => text.replace(/[\s\p{Pd}]/gu, '');

/**
 * The parts without gaps. Many people write an Argentine number as for a call within the country: "011 15 5555-1234".
 * The server expects it without the 0 and the 15.
 */
function partsOf(typed: PhoneParts): PhoneParts {
  const [countryCode, areaCode, number] = [typed.countryCode, typed.areaCode, typed.number].map(
    withoutGaps,
  ) as [string, string, string];
  if (countryCode !== '+549') return { countryCode, areaCode, number };
  const area = areaCode.replace(/^0/, '');
  const has15 = number.startsWith('15') && (area + number).length === 12;
  return { countryCode, areaCode: area, number: has15 ? number.slice(2) : number };
}

export function phoneOf(typed: PhoneParts): string {
  const { countryCode, areaCode, number } = partsOf(typed);
  return countryCode + areaCode + number;
}

/**
 * Tells whether a phone number is accepted, and which of its parts are wrong. Only Argentine numbers need a
 * certain length.
 */
export function checkPhone(typed: PhoneParts) {
  const { countryCode, areaCode, number } = partsOf(typed);
  const marks: PhoneMarks = {
    countryCode: !/\+\d/.test(countryCode),
    areaCode: !areaCode,
    number: !number,
  };
  const without9 = countryCode === '+54';
  const wrongLength = countryCode === '+549' && (areaCode + number).length !== 10;
  if (without9) marks.countryCode = true;
  if (wrongLength) marks.areaCode = marks.number = true;
  return {
    accepted: !Object.values(marks).includes(true),
    marks,
    brokenArgentineRule: without9 || wrongLength,
  };
}

/**
 * Returns what is wrong with a selling price, as the end of a sentence, or undefined if it is high enough.
 */
export const validMinPrice = (price: number | string): string | undefined =>
  Number(price) >= 100 ? undefined : 'no debe ser menor a $100';
