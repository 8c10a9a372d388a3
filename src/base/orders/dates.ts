import type { ConfigType } from 'dayjs';
import { getOffsetDate } from '../dates';

/** "3 mar 2024", on everything that shows an order. Deadlines have the hour too: `getDate` of `../dates`. */
export const getDate = (date: ConfigType): string => getOffsetDate(date)?.format('D MMM YYYY') ?? '';
export const getShortDate = (date: ConfigType): string => getOffsetDate(date)?.format('D/MM') ?? '';
