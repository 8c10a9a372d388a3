import type { ConfigType } from 'dayjs';
import { getOffsetDate } from '../dates';

/** On everything that shows an order. Deadlines have the hour too: `getDate` of `../dates`. */
export { formatDay as getDate } from '../dates';
export const getShortDate = (date: ConfigType): string => getOffsetDate(date)?.format('D/MM') ?? '';
