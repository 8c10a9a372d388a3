/*
 * Searches the closets of the market and counts the results by trait. The same traits serve both
 * the filters and the facets, so a closet is counted under the values by which it can be filtered.
 */
import type { ClosetSearch } from '~/base/records/catalogue';
import { id, list, oneOf, optional, text, type Values } from '../core/fields';
import type { Market, User } from './model';
import { shippingOf } from './productSearch';
import { isOnSale } from './products';
import { finishedSales, closetTypeOf, runningPromotion, subTypesOf } from './records';
import { countFacets, fits, says, type Traits } from './search';

const many = optional(list(text));

export const closetFilters = {
  role: many,
  promo: many,
  shipping: many,
  subTypes: many,
  query: optional(text),
  minFollowers: optional(id),
  maxFollowers: optional(id),
  sort: optional(oneOf('best', 'popular', 'new')),
};

const traitsIn = (market: Market) =>
  ({
    // Turns one value, a list or nothing into a list: a missing type becomes an empty one, so such
    // a closet simply has no value for this trait.
    role: (user) => [closetTypeOf(user) ?? []].flat(),
    promo: (user) => [runningPromotion(user)?.type ?? []].flat(),
    shipping: (user) => shippingOf(market, user),
    subTypes: subTypesOf,
  }) satisfies Traits<User, string>;

/**
 * The keys have to match the choices of `sort` above. All three sort downwards: with 5 finished
 * sales against 2, the closet with 5 comes first.
 */
const orders = {
  best: (a: User, b: User) => finishedSales(b) - finishedSales(a),
  popular: (a: User, b: User) => b.followers.size - a.followers.size,
  new: (a: User, b: User) => b.created.getTime() - a.created.getTime(),
};

/** Finds closets that have something on sale. A search by name finds empty ones too. */
export function findClosets(market: Market, wanted: Partial<Values<typeof closetFilters>>): User[] {
  // The defaults only replace undefined, so a `maxFollowers` of 0 holds and finds closets without
  // followers. Both limits are inclusive.
  const { query, minFollowers = 0, maxFollowers = Infinity, sort = 'best' } = wanted;
  const fitsFilters = fits(traitsIn(market), wanted);
  const saysQuery = query && says(query);
  return [...market.users.values()]
    .filter(
      (user) =>
        !user.blocked &&
        !user.roles.includes('ROLE_DISABLED') &&
        (saysQuery ? saysQuery(`${user.username} ${user.firstName}`) : user.products.some(isOnSale)) &&
        user.followers.size >= minFollowers &&
        user.followers.size <= maxFollowers &&
        fitsFilters(user),
    )
    .sort(orders[sort]);
}

/**
 * Counts just the closets in `found`, so the caller decides what the numbers cover.
 */
export const closetFacets = (market: Market, found: User[]): ClosetSearch['facets'] =>
  countFacets(found, traitsIn(market), ['role', 'subTypes', 'promo', 'shipping']);
