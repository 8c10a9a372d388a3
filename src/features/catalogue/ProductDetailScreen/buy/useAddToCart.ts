import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { openCartActionSheet } from '~/state/checkout/purchaseCreators';
import { FB_EVENT_ADD_TO_CART, sendMarketingEvent } from '~/state/core/marketing';
import { isFailure } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { addProductCart, getUserCart } from '~/state/users/cartCreators';

/**
 * Raises the sheet, which reads the cart again, and waits for the end of that. A sheet that closes without having read
 * the cart ends the waiting too.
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

/** Puts a product into the cart. It is busy until the cart is known to hold it. */
export function useAddToCart(productId: number) {
  const store = useStore() as AppStore;
  const navigation = useNavigation();
  const error = useErrorDialog();
  const [busy, setBusy] = useState(false);

  const add = async () => {
    const { dispatch, getState } = store;
    sendMarketingEvent(FB_EVENT_ADD_TO_CART, { userId: getState().auth.user });
    setBusy(true);
    const before = getState().user.cart;
    const last = await dispatch(addProductCart(productId));
    if (addProductCart.done.match(last)) {
      // The sheet leads back from the page that it lies over: elsewhere only the count in the header changes.
      const canRise = navigation.isFocused() && !getState().checkout.cartActionSheetOpen;
      await (canRise ? showCart(store) : dispatch(getUserCart()));
    }
    setBusy(false);
    // The cart itself has the last word.
    const { cart } = getState().user;
    const isMissing = cart !== before && !cart.some(({ id }) => id === productId);
    if (!isFailure(last) && isMissing) error.show();
  };
  return { add, busy, errorDialog: error.dialog };
}
