import { lazy, Suspense, useState } from 'react';
import { useAppSelector } from '~/state/hooks';

/** It stands in the file of the later screens: they alone put something into the cart. */
const CartActionSheet = lazy(async () => (await import('../navigators/laterScreens')).cartActionSheet());

/** The sheet that follows an addition to the cart. Before the first one it costs nothing. */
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
