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

export const phoneOf = ({ countryCode, areaCode, number }: PhoneParts): string =>
  withoutGaps(countryCode + areaCode + number);

/**
 * Tells whether a phone number is accepted, and which of its parts are wrong. Only Argentine numbers need a
 * certain length.
 */
export function checkPhone(typed: PhoneParts) {
  const countryCode = withoutGaps(typed.countryCode);
  const areaCode = withoutGaps(typed.areaCode);
  const number = withoutGaps(typed.number);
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
