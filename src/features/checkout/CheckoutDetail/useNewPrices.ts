import { useState } from 'react';
import { newPrices, type SeenProducts } from '~/base/purchase/newPrices';
import type { ProductRecord } from '~/base/records/product';

const seenNow = (products: ProductRecord[]): SeenProducts => ({ products, at: Date.now() });

/**
 * The products whose prices have changed since the buyer last saw the cart. Calling `close` marks them as seen. Until
 * the cart is loaded again, it shows the prices of the time `at`, even if a promotion ends meanwhile.
 */
export function useNewPrices(cart: ProductRecord[]) {
  const [seen, see] = useState(() => seenNow(cart));
  const changed = seen.products === cart ? [] : newPrices(seen, cart);
  if (seen.products !== cart && !changed.length) see(seenNow(cart));
  return { changed, close: () => see(seenNow(cart)), at: seen.at };
}
