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

export default dayjs;
