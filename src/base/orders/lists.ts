import { query } from '../address';

/** The query for a list of orders: the typed search, then the statuses of the tab. */
export const orderQuery = (search: string, statuses: readonly string[]): string =>
  query({ search, 'status[]': statuses }).slice(1);
