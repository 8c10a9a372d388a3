import type { Market, User } from '../data/model';

/** The fields in which an account differs from the usual one. A function if they need the market. */
export type Special = Partial<User> | ((market: Market) => Partial<User>);
export type Row = [key: string, username: string, name: string, about: string, special?: Special];

/** Finds an account by its key. */
export function account(market: Market, key: string): User {
  const found = [...market.users.values()].find(({ seed }) => seed?.key === key);
  if (!found) throw new Error(`There is no account "${key}"`);
  return found;
}

/** Accounts that exist to try empty lists, or a sign-in that fails. */
const quiet = [
  'newcomer',
  'blocked',
  'closed',
  'mail-unconfirmed',
  'phone-unconfirmed',
  'empty-1',
  'empty-2',
];

/** The accounts that follow, like, ask and buy. */
export const livelyUsers = (market: Market) =>
  [...market.users.values()].filter(({ seed }) => seed && !quiet.includes(seed.key));
