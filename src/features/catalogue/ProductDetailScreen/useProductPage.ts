import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Id } from '~/base/address';
import { MINUTE, stillRuns } from '~/base/dates';
import { EVENT_PRODUCT_DETAIL, sendMarketingEvent } from '~/state/core/marketing';
import type { AppState } from '~/state/store';
import { useProduct } from '../shared/useProduct';

/**
 * Returns the product for its page, not older than 20 minutes. With `shouldRefresh` it is always loaded again. A link
 * sets that, because the user may come for something new.
 */
export function useProductPage(productId: Id, shouldRefresh = false) {
  const store = useStore<AppState>();
  const loaded = useProduct(
    productId,
    ({ lastUpdated }) => shouldRefresh || !stillRuns(lastUpdated, 20 * MINUTE),
  );
  const { product } = loaded;

  const isHeld = product !== undefined;
  const isTold = useRef(false);
  const tell = useEffectEvent(() =>
    sendMarketingEvent(EVENT_PRODUCT_DETAIL, { auth: store.getState().auth, product }),
  );
  useEffect(() => {
    if (!isHeld || isTold.current) return;
    isTold.current = true;
    tell();
  }, [isHeld]);

  return loaded;
}
