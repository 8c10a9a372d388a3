import { useState } from 'react';
import type { SelectedProduct } from '~/state/product/state';

/** A product with the time for which the page shows its prices. */
export interface Shown {
  product: SelectedProduct;
  at: number;
}
const shownNow = (product: SelectedProduct): Shown => ({ product, at: Date.now() });

/**
 * The product as it was last loaded. Its prices stay the same until it is loaded again, even if a promotion ends
 * meanwhile, so that the page knows which price the buyer has read.
 */
export function useShown(product: SelectedProduct): Shown {
  const [shown, show] = useState(() => shownNow(product));
  // Loading the product again replaces all its objects. The sections of the page only add theirs.
  if (shown.product.size !== product.size) show(shownNow(product));
  return shown;
}
