import { refuse } from '../core/refuse';
import type { Market, User } from './model';

/** For lookups by an id from the path: throws a 404 if nothing was found. */
export function found<T>(thing: T | undefined): T {
  if (!thing) throw refuse(404, 'Not found');
  return thing;
}
export const theUser = (market: Market, id: number) => found(market.users.get(id));
export const theProduct = (market: Market, id: number) => found(market.products.get(id));

/** Refuses a user whom the seller has blocked. */
export function mustBeWelcome(me: User, seller: User) {
  if (!seller.blocks.has(me)) return;
  throw refuse(419, 'La vendedora bloqueó a tu usuario para que no puedas interactuar con sus productos.');
}
