/*
 * Puts the cart page together from three hooks that work on the same cart. `useCart` loads it,
 * `useRemoval` finds and removes products that are no longer for sale, and `useNewPrices` compares
 * prices with those seen before. The page itself only decides what is visible: the closets, the
 * empty notice or the loading state, and at most one of its three notices at a time.
 */
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { CartHeaderButton } from '~/blocks/header/CartHeaderButton';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { hideInfoCheckingShoppingcartModal } from '~/state/settings/slice';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { useHeader } from '~/ui/header/useHeader';
import { NotYet } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { CartClosetSelector } from './CartClosetSelector';
import { EmptyCartNotice } from './EmptyCartNotice';
import { NewPricesNotice } from './NewPricesNotice';
import { RemovedNotice } from './RemovedNotice';
import { useCart } from './useCart';
import { useNewPrices } from './useNewPrices';
import { useRemoval } from './useRemoval';

const news =
  'A partir de ahora podés seleccionar qué vestidores incluir en tu compra.  Los demás quedarán guardados en tu carrito  🛒✨';

/**
 * The cart, grouped by closet. The buyer chooses the closets from which she buys now. The others stay in the
 * cart.
 */
export default function CheckoutDetail() {
  useHeader({ title: 'Carrito de compras', right: CartHeaderButton });
  const dispatch = useAppDispatch();
  const isNewsRead = useAppSelector(({ settings }) => settings.hiddenInfoCheckingShoppingcartModal);
  const { cart, shown, failed, load, refreshing, refresh } = useCart();
  // This hook and the next compare carts by identity, so both need the very array from the store.
  // A copy made on each render would look like a new cart every time, and `useNewPrices` would set
  // its state again without end.
  const removal = useRemoval(cart);
  const prices = useNewPrices(cart);
  // The notices wait until the news has been closed and the cart has been loaded or has failed to
  // load.
  const isTold = isNewsRead && shown;
  // A cart that the store already has is shown even while it loads or after a failure. In the last
  // branch `shown` can only be true if loading failed, so it serves as `failed`. New prices come
  // after the removed products, whose count becomes 0 when that notice is closed.
  return (
    <ScreenSafeArea>
      {cart.length > 0 ? (
        <CartClosetSelector
          cart={cart}
          at={prices.at}
          shown={shown}
          removal={removal}
          refreshing={refreshing}
          onRefresh={refresh}
          banner={<TextBanner location={BannerLocation.BUYER_LOCATIONS} marginHorizontal={20} />}
        />
      ) : shown && !failed ? (
        <EmptyCartNotice />
      ) : (
        <NotYet failed={shown} retry={load} />
      )}
      <InfoModal
        visible={!isNewsRead}
        onClose={() => dispatch(hideInfoCheckingShoppingcartModal())}
        title="NUEVO!"
        message={news}
      />
      <RemovedNotice visible={isTold && removal.count > 0} count={removal.count} onClose={removal.close} />
      <NewPricesNotice
        visible={isTold && removal.count === 0 && prices.changed.length > 0}
        prices={prices.changed}
        onClose={prices.close}
      />
      {removal.errorDialog}
    </ScreenSafeArea>
  );
}
