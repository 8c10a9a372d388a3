import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { getFreeShippingCampaigns } from '~/state/checkout/purchaseCreators';
import { EVENT_VIEW_CART, sendMarketingEvent } from '~/state/core/marketing';
import { isFailure } from '~/state/core/ask';
import { useAppSelector } from '~/state/hooks';
import type { AppStore } from '~/state/store';
import { addProductCart, getUserCart } from '~/state/users/cartCreators';

/** Calls `react` whenever any page has added a product to the cart. Returns the function that unsubscribes. */
function onAddition({ getState, subscribe }: AppStore, react: () => unknown) {
  let { status } = getState().user;
  return subscribe(() => {
    const before = status;
    status = getState().user.status;
    if (status !== before && status === addProductCart.done.type) react();
  });
}

/** Loads the cart when its page opens, and again when a page above has added a product. */
export function useCart() {
  const store = useStore() as AppStore;
  const { dispatch, getState } = store;
  const cart = useAppSelector(({ user }) => user.cart);
  const isLoading = useAppSelector(({ user }) => user.loadingCart);
  const [isOpen, setOpen] = useState(false);
  /** The cart that the store had when loading it failed. It may be outdated. */
  const [old, setOld] = useState<ProductRecord[]>();
  const [refreshing, setRefreshing] = useState(false);

  const load = useCallback(
    () => dispatch(getUserCart()).then((last) => setOld(isFailure(last) ? getState().user.cart : undefined)),
    [dispatch, getState],
  );

  useEffect(() => {
    void load().then(() => {
      setOpen(true);
      const { auth, user } = getState();
      sendMarketingEvent(EVENT_VIEW_CART, { auth, products: user.cart });
    });
  }, [load, getState]);
  useEffect(() => onAddition(store, load), [store, load]);
  useEffect(() => void dispatch(getFreeShippingCampaigns()), [dispatch]);

  return {
    cart,
    /** False until the cart has been loaded, or has failed to load. */
    shown: isOpen && (refreshing || !isLoading),
    failed: old === cart,
    load,
    refreshing,
    refresh: async () => {
      setRefreshing(true);
      void dispatch(getFreeShippingCampaigns());
      await load();
      setRefreshing(false);
    },
  };
}
