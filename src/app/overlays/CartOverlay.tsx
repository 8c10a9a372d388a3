import { lazy, Suspense, useState } from 'react';
import { useAppSelector } from '~/state/hooks';

/** Loaded together with the later screens, because only they can add products to the cart. */
const CartActionSheet = lazy(async () => (await import('../navigators/laterScreens')).cartActionSheet());

/** The sheet that opens when a product was added to the cart. It isn't mounted before the first time. */
export function CartOverlay() {
  const open = useAppSelector(({ checkout }) => checkout.cartActionSheetOpen);
  const [needed, setNeeded] = useState(false);
  if (open && !needed) setNeeded(true);
  return (
    needed && (
      <Suspense fallback={null}>
        <CartActionSheet />
      </Suspense>
    )
  );
}
