import dayjs from 'dayjs';
import es from 'dayjs/locale/es';
import relativeTime from 'dayjs/plugin/relativeTime';

// Everybody takes dayjs from here, so that it speaks the app's Spanish wherever it is used.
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

/** Phones read no offset without a colon, which servers write too: "2026-01-05T10:00:00-0300". */
const withColon = (date: string) => date.replace(/(:\d\d(?:\.\d+)?[+-]\d\d)(\d\d)$/, '$1:$2');

/** When something was or will be, in milliseconds: for what the server writes, in place of `Date.parse`. */
export const instantOf = (date: string): number => Date.parse(withColon(date));

// Everything that is made or compared comes through here.
dayjs.extend((_, Dayjs) => {
  const { prototype } = Dayjs as unknown as { prototype: { parse(given: { date: unknown }): void } };
  const { parse } = prototype;
  prototype.parse = function (given) {
    const { date } = given;
    parse.call(this, { ...given, date: typeof date === 'string' ? withColon(date) : date });
  };
});

export default dayjs;
