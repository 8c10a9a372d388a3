import type { Market } from '../data/market';
import { isOnSale } from '../data/products';
import { follow, like } from '../data/social';
import type { Dice } from './dice';
import { account, livelyUsers } from './people';

const DAY = 24 * 60 * 60 * 1000;

/** Who follows whom and likes what. */
export function addBonds(market: Market, { from, some, roll }: Dice) {
  const ago = () => new Date(Date.now() - DAY - roll() * 200 * DAY);
  const people = livelyUsers(market);
  const closets = people.filter(({ products }) => products.length);
  const products = [...market.products.values()].filter(isOnSale);
  const popular = account(market, 'popular');

  for (const user of people) {
    const isPopular = user === popular;
    const followed = some(closets, isPopular ? 30 : from(1, 9)).filter((closet) => closet !== user);
    const liked = some(products, isPopular ? 55 : from(4, 18)).filter(({ seller }) => seller !== user);
    for (const closet of followed) follow(user, closet, true, ago());
    for (const product of liked) like(user, product, true, ago());
    if (!isPopular) follow(user, popular, true, ago());
  }

  const buyer = account(market, 'buyer');
  account(market, 'blocks-buyer').blocks.add(buyer);
  buyer.blocks.add(account(market, 'blocked-by-buyer'));
}
