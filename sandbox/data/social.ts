import type { Product, User } from './model';

// Both sides store a follow or a like, so that neither has to be searched for.

export function follow(me: User, closet: User, on: boolean, at = new Date()) {
  if (me.following.has(closet) === on) return;
  if (on) me.following.set(closet, at);
  else me.following.delete(closet);
  if (on) closet.followers.add(me);
  else closet.followers.delete(me);
  me.followingChanged = at;
}

export function like(me: User, product: Product, on: boolean, at = new Date()) {
  if (me.favourites.has(product) === on) return;
  if (on) me.favourites.set(product, at);
  else me.favourites.delete(product);
  if (on) product.likedBy.add(me);
  else product.likedBy.delete(me);
  me.favouritesChanged = at;
}

/** Removes a deleted user from the lists of followers, followed closets and likes. */
export function leaveAll(me: User) {
  for (const closet of me.following.keys()) closet.followers.delete(me);
  for (const fan of me.followers) fan.following.delete(me);
  for (const product of me.favourites.keys()) product.likedBy.delete(me);
}
