/*
 * Links the seeded users with each other through follows, likes, blocks and a shared phone. The
 * random choices come from the dice passed in. Accounts and products must be there first, because
 * closets are picked by their products.
 */
import type { Market } from '../data/model';
import { isOnSale } from '../data/products';
import { follow, like } from '../data/social';
import type { Dice } from './dice';
import { account, livelyUsers } from './people';

const DAY = 24 * 60 * 60 * 1000;

/** Adds follows and likes, blocked users, and two accounts that share a phone. */
export function addBonds(market: Market, { from, some, roll }: Dice) {
  // At least one day ago: a roll of 0.5 gives 101 days.
  const ago = () => new Date(Date.now() - DAY - roll() * 200 * DAY);
  /** One date for each item, oldest first, which is the order in which users store them. */
  const moments = (things: unknown[]) => things.map(ago).sort((a, b) => a.getTime() - b.getTime());
  const people = livelyUsers(market);
  const closets = people.filter(({ products }) => products.length);
  const products = [...market.products.values()].filter(isOnSale);
  const popular = account(market, 'popular');

  for (const user of people) {
    const isPopular = user === popular;
    // Everyone follows "popular". The set drops it when the dice pick it again, and the next line
    // keeps users from following themselves.
    const chosen = new Set([popular, ...some(closets, isPopular ? 30 : from(1, 9))]);
    const followed = [...chosen].filter((closet) => closet !== user);
    const liked = some(products, isPopular ? 55 : from(4, 18)).filter(({ seller }) => seller !== user);
    // Dates and closets are paired by index, so both lists need the same length.
    for (const [i, at] of moments(followed).entries()) follow(user, followed[i]!, true, at);
    for (const [i, at] of moments(liked).entries()) like(user, liked[i]!, true, at);
  }

  const buyer = account(market, 'buyer');
  account(market, 'blocks-buyer').blocks.add(buyer);
  buyer.blocks.add(account(market, 'blocked-by-buyer'));

  // Both devices share this token but have ids of their own.
  const phone = { adjust_id: null, device_token: 'a-phone-for-two', os_version: '14', app_version: '1.0.0' };
  for (const { id: user } of [buyer, account(market, 'same-device')]) {
    market.devices.push({ ...phone, id: market.newId(), user });
  }
}
