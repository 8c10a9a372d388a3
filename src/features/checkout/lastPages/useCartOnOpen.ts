import { useEffect } from 'react';
import { useAppDispatch } from '~/state/hooks';
import { getUserCart } from '~/state/users/cartCreators';

/** What was bought has left the cart, and what was refused is back in it. */
export function useCartOnOpen(): void {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(getUserCart()), [dispatch]);
}
