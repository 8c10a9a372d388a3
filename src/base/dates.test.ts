/*
 * Checks the Spanish texts for dates, for the time since a connection and for the time left to
 * answer an offer. The clock is faked before each test and stands at noon on 10 January 2026, so
 * `before(hours)` lies at a known distance from the present that the code sees. One test puts its
 * own `Date` in place and needs the real timers for that.
 */
import {
  formatDate,
  formatDateInWords,
  formatDayAndTimeInWords,
  formatFullDatetime,
  formatPaddedDateInWords,
  formatTimeString,
  getOffsetDate,
  getTimeToAnswer,
  lastConnection,
  lastSeen,
  secondsOfMonth,
} from './dates';
import { isPromotionOver } from './purchase/promotions';

const now = new Date(2026, 0, 10, 12);
const before = (hours: number) => now.getTime() - hours * 3_600_000;

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test('dates are written in Spanish, in the time of the phone', () => {
  // Written in UTC and read back as 09:05, which shows the conversion to local time.
  const sent = new Date(2026, 0, 5, 9, 5).toISOString();
  expect(formatDate(sent)).toBe('05/01/2026');
  expect(formatDate(sent, false)).toBe('05/01');
  expect(formatPaddedDateInWords(sent)).toBe('05 ene 2026');
  expect(formatDateInWords(sent)).toBe('5 ene 2026');
  expect(formatTimeString(sent)).toBe('09:05 hs');
  expect(formatFullDatetime(sent)).toBe('05 ene 2026 · 09:05hs');
  expect(formatDayAndTimeInWords(sent)).toBe('5 ene a las 9:05 hs.');
});

test.each(['2026-01-05T09:05:00-0300', '2026-01-05T09:05:00.123456-0300', '2026-01-05T09:05:00-03:00'])(
  'phones read %s',
  (sent) => {
    // Imitates the JavaScript engine of phones, which can't parse an offset without a colon.
    jest.useRealTimers();
    const RealDate = Date;
    class PhoneDate extends Date {
      constructor(...given: [] | [string]) {
        // "-0300" at the end makes the date invalid, while "-03:00" doesn't match and is parsed as
        // usual.
        super(...((/[+-]\d{4}$/.test(String(given[0])) ? [NaN] : given) as [string]));
      }
      static parse = (text: string) => new PhoneDate(text).getTime();
    }
    globalThis.Date = PhoneDate as DateConstructor;
    // Compared only after the real `Date` is back, so that a failed comparison can't leave the
    // imitation in place.
    const read = [formatTimeString(sent), isPromotionOver({ date_end: sent }, now.getTime())];
    globalThis.Date = RealDate;
    expect(read).toEqual(['09:05 hs', true]);
  },
);

test('a month ends one second before the next one', () => {
  for (const [year, month] of [
    [2024, 2],
    [2025, 12],
  ] as const) {
    const { first, last } = secondsOfMonth(year, month);
    expect(new Date(first * 1000)).toEqual(new Date(year, month - 1, 1));
    // `Date` counts months from 0, so `month` is already the next one; 12 runs over into January.
    expect(new Date((last + 1) * 1000)).toEqual(new Date(year, month, 1));
  }
});

test.each([undefined, null, '', 'pronto', NaN])('%p is no date, and shows nothing', (date) => {
  for (const format of [
    formatDate,
    formatPaddedDateInWords,
    formatTimeString,
    formatFullDatetime,
    formatDayAndTimeInWords,
  ]) {
    expect(format(date)).toBe('');
  }
  expect(getOffsetDate(date)).toBeNull();
  expect(lastSeen(date)).toBeNull();
  expect(getTimeToAnswer(date, 'live')).toBe('');
  // The difference is NaN here, every comparison with it is false, and the last text remains.
  expect(lastConnection(date)).toBe('mas de 30 días');
});

// The unit is chosen before rounding: 59.6 minutes are still below 60, hence "60 minutos".
test.each([
  [-1, 'menos de un minuto'],
  [1 / 60, '1 minuto'],
  [59.6 / 60, '60 minutos'],
  [23.4, '23 horas'],
  [1, '1 hora'],
  [24, '1 día'],
  [24 * 30, 'mas de 30 días'],
])('a connection %p hours ago was %p ago', (hours, text) => expect(lastConnection(before(hours))).toBe(text));

// After exactly 24 hours the date is shown, because one day later is no longer after now.
test.each([
  [0, 'unos segs'],
  [1 / 60, '1 min'],
  [5 / 60, '5 mins'],
  [3, '3 hrs'],
  [23.9, '1 día'],
  [24, '9 ene 2026 12:00 hs'],
  [24 * 11, '30 dic 2025 12:00 hs'],
])('somebody seen %p hours ago: %p', (hours, text) => expect(lastSeen(before(hours))).toBe(text));

// The whole time is 48 hours. At 24 hours left there is no day yet, because that takes more than
// 24; 5.9 hours are cut to 5, while minutes are rounded up. The last two cases show the limits at
// 0 and 48 hours.
test.each([
  [12, 'live', 'Quedan 1 día y 12 hs'],
  [0, 'offer_accepted', 'Disponible por 2 días y 0 hs'],
  [24, 'offer_pending', 'Quedan 24 hs para responder'],
  [42.1, 'pending', '5 hs para responder'],
  [46.5, 'live', 'Quedan 1 hs'],
  [47.5, 'offer_accepted', 'Disponible por 30 min'],
  [47.999, 'offer_pending', 'Quedan 1 min para responder'],
  [51, 'live', 'Quedan 0 min'],
  [-1, 'live', 'Quedan 2 días y 0 hs'],
] as const)('an offer made %p hours ago, %s: %p', (hours, kind, text) =>
  expect(getTimeToAnswer(before(hours), kind)).toBe(text),
);
