import type { Market, User } from '../data/model';

/** What a special account differs in; a function when it needs the market. */
export type Special = Partial<User> | ((market: Market) => Partial<User>);
export type Row = [key: string, username: string, name: string, about: string, special?: Special];

/** An account by its key. */
export function account(market: Market, key: string): User {
  const found = [...market.users.values()].find(({ seed }) => seed?.key === key);
  if (!found) throw new Error(`There is no account "${key}"`);
  return found;
}

/** Accounts whose case is that they have nothing, or that they cannot do anything. */
const quiet = [
  'newcomer',
  'blocked',
  'closed',
  'mail-unconfirmed',
  'phone-unconfirmed',
  'empty-1',
  'empty-2',
];

/** Who follows, likes, asks and buys. */
export const livelyUsers = (market: Market) =>
  [...market.users.values()].filter(({ seed }) => seed && !quiet.includes(seed.key));
