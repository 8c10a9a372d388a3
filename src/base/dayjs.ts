import dayjs from 'dayjs';
import es from 'dayjs/locale/es';
import relativeTime from 'dayjs/plugin/relativeTime';

// Import dayjs from this file, never from the package, so that it always writes the app's Spanish.
dayjs.extend(relativeTime);
dayjs.locale({
  ...es,
  relativeTime: {
    future: 'en %s',
    past: 'hace %s',
    s: 'unos segs',
    m: '1 min',
    mm: '%d mins',
    h: '1 hr',
    hh: '%d hrs',
    d: '1 día',
    dd: '%d días',
    M: '1 mes',
    MM: '%d meses',
    y: '1 año',
    yy: '%d años',
  },
});

/**
 * The JavaScript engine of phones can't parse an offset without a colon, which servers send too:
 * "2026-01-05T10:00:00-0300".
 */
const withColon = (date: string) => date.replace(/(:\d\d(?:\.\d+)?[+-]\d\d)(\d\d)$/, '$1:$2');

/** Use this in place of `Date.parse` for dates of the server. Returns milliseconds. */
export const instantOf = (date: string): number => Date.parse(withColon(date));

// Every date that dayjs creates or compares goes through `parse`.
dayjs.extend((_, Dayjs) => {
  const { prototype } = Dayjs as unknown as { prototype: { parse(given: { date: unknown }): void } };
  const { parse } = prototype;
  prototype.parse = function (given) {
    const { date } = given;
    parse.call(this, { ...given, date: typeof date === 'string' ? withColon(date) : date });
  };
});

export default dayjs;
