import { query } from '../address';

/** What a list of orders asks for: the words that were typed, then the statuses of the tab. */
export const orderQuery = (search: string, statuses: readonly string[]): string =>
  query({ search, 'status[]': statuses }).slice(1);
