import { refuse } from '../core/refuse';
import type { Market, User } from './model';

/** For ids out of a path: 404 when there is no such thing. */
export function found<T>(thing: T | undefined): T {
  if (!thing) throw refuse(404, 'Not found');
  return thing;
}
export const theUser = (market: Market, id: number) => found(market.users.get(id));
export const theProduct = (market: Market, id: number) => found(market.products.get(id));

/** Refuses whom this seller has blocked. */
export function mustBeWelcome(me: User, seller: User) {
  if (!seller.blocks.has(me)) return;
  throw refuse(419, 'La vendedora bloqueó a tu usuario para que no puedas interactuar con sus productos.');
}
