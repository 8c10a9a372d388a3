import { useEffect } from 'react';
import { useAppDispatch } from '~/state/hooks';
import { getUserCart } from '~/state/users/cartCreators';

/**
 * Loads the cart when the page opens. Products that were bought are no longer in it. After a refused payment they
 * are back.
 */
export function useCartOnOpen(): void {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(getUserCart()), [dispatch]);
}
