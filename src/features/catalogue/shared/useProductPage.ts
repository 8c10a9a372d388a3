import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Id } from '~/base/address';
import { MINUTE, stillRuns } from '~/base/dates';
import { EVENT_PRODUCT_DETAIL, sendMarketingEvent } from '~/state/core/marketing';
import { isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getProductById, productGone } from '~/state/product/creators';
import type { SelectedProduct } from '~/state/product/state';
import type { AppState } from '~/state/store';

const isFresh = (product?: SelectedProduct) => stillRuns(product?.lastUpdated, 20 * MINUTE);

/** With 'failed' the store may still have an older copy of the product. 'gone' means that it no longer exists. */
export type PageState = 'loading' | 'ready' | 'failed' | 'gone' | 'retrying';

export const pageStateAfter = (last: Outcome): 'ready' | 'failed' | 'gone' =>
  !isFailure(last) ? 'ready' : productGone.match(last) ? 'gone' : 'failed';

/**
 * Returns the product from the store. Loads it first if it isn't there or is too old, or with `shouldRefresh`, which a
 * link sets because the user may come for something new.
 */
export function useProductPage(productId: Id, shouldRefresh = false) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const product = useAppSelector((state) => state.product.selectedProduct[productId]);
  const [page, setPage] = useState<PageState>(!shouldRefresh && isFresh(product) ? 'ready' : 'loading');

  const load = useEffectEvent(() => dispatch(getProductById(productId)));
  const isHeld = product !== undefined;
  // When the session ends, the store is emptied while this page is still open. Then the product is loaded again.
  const isWanted = page === 'loading' || page === 'retrying' || (page === 'ready' && !isHeld);
  useEffect(() => {
    if (isWanted) void load().then((last) => setPage(pageStateAfter(last)));
  }, [isWanted]);

  const isTold = useRef(false);
  const tell = useEffectEvent(() =>
    sendMarketingEvent(EVENT_PRODUCT_DETAIL, { auth: store.getState().auth, product }),
  );
  useEffect(() => {
    if (!isHeld || isTold.current) return;
    isTold.current = true;
    tell();
  }, [isHeld]);

  return { product, page, reload: () => setPage('retrying') };
}
