/*
 * Puts products of "seller" into many states and spreads offers over her closet and those of
 * others. New products come from the stockist through two small helpers, while offers go onto
 * products that are already there. The same list of answers and ages serves twice: for offers that
 * "seller" receives from fans, and for offers that "buyer" makes to five other accounts. At the
 * end the cart of "buyer" gets products from two accounts with promotions.
 */
import type { ProductStatus } from '~/base/labels/products';
import type { Market, Offer, Product, User } from '../data/model';
import { isOnSale } from '../data/products';
import type { Dice } from './dice';
import { account, livelyUsers } from './people';
import { shopOf, stockist } from './stock';

const HOUR = 60 * 60 * 1000;

/**
 * Split at the commas and put behind REJECTION_, so a space or line break in here would end up in
 * a code.
 */
const rejections =
  'PHOTO_QUALITY,PHOTO_BORDERS,PHOTO_MISSING,DUPLICATE,STOCK,DATA,CATEGORY,USED,PRICE,PRODUCT,MAPPING,REPLICA,BRAND,COPYRIGHT';

type Answer = 'waits' | 'accepted' | 'countered';
const answersAndAges: [Answer, hours: number][] = [
  ['waits', 12],
  ['accepted', 28],
  ['countered', 47],
  ['waits', 47],
  ['accepted', 12],
];

function offer(market: Market, buyer: User, product: Product, answer: Answer, hours: number) {
  // Rounded to whole hundreds: a price of 12340 gives 8638 and so 8600, and a counter-offer of
  // 10489, so 10500.
  const value = Math.round((product.sellingPrice * 0.7) / 100) * 100;
  const made: Offer = {
    id: market.newId(),
    buyer,
    status: answer === 'waits' ? 'STATUS_PENDING' : 'STATUS_LIVE',
    value,
    counter: answer === 'countered' ? Math.round((product.sellingPrice * 0.85) / 100) * 100 : null,
    // Half an hour younger, so that an offer of 47 hours doesn't end while somebody looks at it.
    edited: new Date(Date.now() - hours * HOUR + HOUR / 2),
  };
  // Replaces the offers the product had, so a second call for the same product would drop the
  // first.
  product.offers = [made];
}

/** Gives the account "seller" products in every state, some that lack photos or details, and offers. */
export function addSituations(market: Market, chance: Dice) {
  const seller = account(market, 'seller');
  const shop = shopOf(market, seller)!;
  const buyer = account(market, 'buyer');
  const fans = livelyUsers(market).filter((user) => user !== seller && user !== buyer);
  const stock = stockist(market, chance);
  const add = (special: Partial<Product>) => stock(shop, special);
  const addIn = (status: ProductStatus, special: Partial<Product> = {}) => add({ status, ...special });

  // All twelve lack a colour; 0, 3, 6 and 9 lack tags as well.
  for (let i = 0; i < 12; i += 1) add(i % 3 ? { colour: null } : { colour: null, tags: [] });
  add({ photos: [], description: 'Foto en camino, se me rompió el celu!' });

  for (const code of rejections.split(',')) addIn('STATUS_REJECTED', { rejection: `REJECTION_${code}` });
  addIn('STATUS_PENDING_APPROVAL');
  addIn('STATUS_PENDING_APPROVAL_EDITED');
  addIn('STATUS_PENDING_APPROVAL_CORRECTED');
  addIn('STATUS_PAUSED');
  addIn('STATUS_PAUSED');
  addIn('STATUS_DELETED');
  // The single piece is held for somebody, so none is left in stock. The first of the two products
  // also has a fan waiting for it.
  const promised = { stock: 0, held: 1 };
  addIn('STATUS_RESERVED', { ...promised, waiting: new Set([fans[0]!]) });
  addIn('STATUS_RESERVED', promised);

  // Leaves out the products without a colour made above, so that offers land on more complete
  // ones. Five are needed.
  const ownOnSale = seller.products.filter((product) => isOnSale(product) && product.colour);
  const ofOthers = ['carriers-all', 'marketplace', 'vip', 'reseller', 'premium'];
  for (const [i, [answer, hours]] of answersAndAges.entries()) {
    // Starts at the second fan, because the first is the one who waits for the reserved product.
    offer(market, fans[i + 1]!, ownOnSale[i]!, answer, hours);
    offer(market, buyer, account(market, ofOthers[i]!).products[0]!, answer, hours);
  }

  const inCart = (key: string, amount: number) => account(market, key).products.slice(0, amount);
  // Two and three pieces, as many as the keys of the two accounts name first.
  for (const product of [...inCart('promo-2x1', 2), ...inCart('promo-3x2', 3)]) buyer.cart.add(product);
}
