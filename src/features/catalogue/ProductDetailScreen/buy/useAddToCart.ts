import { useState } from 'react';
import { useStore } from 'react-redux';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useStillInView } from '~/platform/inView';
import { openCartActionSheet } from '~/state/checkout/purchaseCreators';
import { FB_EVENT_ADD_TO_CART, sendMarketingEvent } from '~/state/core/marketing';
import { isFailure } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { addProductCart, getUserCart } from '~/state/users/cartCreators';

/**
 * Opens the sheet with the cart, which loads the cart again. Resolves when the cart is loaded, or when the sheet was
 * closed without loading it.
 */
const showCart = ({ dispatch, getState, subscribe }: AppStore) =>
  new Promise<void>((resolve) => {
    let isAsked = false;
    const stop = subscribe(() => {
      const { user, checkout } = getState();
      isAsked ||= user.loadingCart;
      if (user.loadingCart || (!isAsked && checkout.cartActionSheetOpen)) return;
      stop();
      resolve();
    });
    dispatch(openCartActionSheet());
  });

/** Adds a product to the cart. `busy` stays true until the cart is loaded again. */
export function useAddToCart(productId: number) {
  const store = useStore() as AppStore;
  const isStillInView = useStillInView();
  const error = useErrorDialog();
  const [busy, setBusy] = useState(false);

  const add = async () => {
    const { dispatch, getState } = store;
    sendMarketingEvent(FB_EVENT_ADD_TO_CART, { userId: getState().auth.user });
    setBusy(true);
    const before = getState().user.cart;
    const last = await dispatch(addProductCart(productId));
    if (addProductCart.done.match(last)) {
      // The button "SEGUIR COMPRANDO" of the sheet closes the page below it. So the sheet opens only over this page. If
      // the user has left the page, only the number in the header changes.
      const canRise = isStillInView() && !getState().checkout.cartActionSheetOpen;
      await (canRise ? showCart(store) : dispatch(getUserCart()));
    }
    setBusy(false);
    // The server may respond with success without having added the product. So this looks whether it is in the cart.
    const { cart } = getState().user;
    const isMissing = cart !== before && !cart.some(({ id }) => id === productId);
    if (!isFailure(last) && isMissing) error.tell(undefined);
  };
  return { add, busy, errorDialog: error.dialog };
}
