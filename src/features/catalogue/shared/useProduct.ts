import { useState } from 'react';
import type { Id } from '~/base/address';
import { useAnswer } from '~/blocks/useAnswer';
import { useTimesTrue } from '~/blocks/useTimesTrue';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getProductById, productGone } from '~/state/product/creators';
import type { SelectedProduct } from '~/state/product/state';

/**
 * Returns the product from the store. Loads it first if it isn't there, or if `isOutdated` says so when the page opens.
 * When the session ends, the store is emptied while the page is still open. Then the product is loaded again.
 */
export function useProduct(productId: Id, isOutdated: (held: SelectedProduct) => boolean = () => false) {
  const dispatch = useAppDispatch();
  const product = useAppSelector((state) => state.product.selectedProduct[productId]);
  const [wasGood] = useState(() => product !== undefined && !isOutdated(product));
  const timesMissing = useTimesTrue(!product);
  const { answer, ...asked } = useAnswer(wasGood && product ? undefined : timesMissing, async () => {
    const last = await dispatch(getProductById(productId));
    if (productGone.match(last)) return 'gone';
    return isFailure(last) ? undefined : 'there';
  });
  return { ...asked, product, isGone: answer === 'gone' };
}
