import { useEffect, useEffectEvent } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { currentRoute, navigate, navigationRef } from '~/navigation/navigation';
import { closetCartActionSheet } from '~/state/checkout/purchaseCreators';
import { isFailure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';
import { deleteProductCart, getUserCart } from '~/state/users/cartCreators';

export function useCartActionSheet(open: boolean) {
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  const close = () => void dispatch(closetCartActionSheet());

  /** Sends a request to which the server responds with the cart, and closes the sheet if the cart is empty. */
  const ask = async (request: Request) => {
    const last = await dispatch(request);
    const answered = getUserCart.done.match(last) || deleteProductCart.done.match(last);
    if (answered && last.payload.cart.length === 0) close();
    return last;
  };
  const opened = useEffectEvent(() => void ask(getUserCart()));
  useEffect(() => {
    if (open) opened();
  }, [open]);
  // Closes the sheet when another page opens below it, for example by a link.
  useEffect(
    () =>
      open ? navigationRef.addListener('state', () => void dispatch(closetCartActionSheet())) : undefined,
    [open, dispatch],
  );

  const remove = async (productId: number) => {
    const last = await ask(deleteProductCart(productId));
    if (isFailure(last)) error.tell(last);
  };

  return {
    close,
    remove,
    errorDialog: error.dialog,
    keepShopping: () => {
      close();
      if (currentRoute()?.name !== 'Home' && navigationRef.canGoBack()) navigationRef.goBack();
    },
    goToCart: () => {
      close();
      navigate('CheckoutDetail');
    },
  };
}
