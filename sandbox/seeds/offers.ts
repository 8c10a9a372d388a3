import type { Market } from '../data/model';
import { makeOffer } from '../data/offers';
import type { Tailor } from './past';
import { account, livelyUsers } from './people';

/**
 * Adds more offers than fit on a page, each from another user. The account "buyer" makes none here, because
 * her own offers are a case for tests.
 */
export function addOffers(market: Market, garment: Tailor) {
  const seller = account(market, 'seller-offers');
  const buyers = livelyUsers(market).filter((user) => user !== seller && user.seed!.key !== 'buyer');
  for (const buyer of buyers.slice(0, 22)) {
    const product = garment('seller-offers');
    makeOffer(market, buyer, product, Math.ceil(product.sellingPrice * 0.7));
  }
}
