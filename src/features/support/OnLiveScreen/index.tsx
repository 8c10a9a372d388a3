import { useRef } from 'react';
import { AppConfig } from '~/base/config';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { showToast } from '~/state/settings/slice';
import { addProductCart, getUserCart } from '~/state/users/cartCreators';
import { useHeader } from '~/ui/header/useHeader';
import { SitePage } from '~/ui/layout/SitePage';
import { ThemeColors } from '~/ui/theme';
import { listenToSite, readSiteMessage } from './siteMessage';

/** The web site's page for live sales. Products that a member chooses there are added to her cart in the app. */
export default function OnLiveScreen() {
  useHeader({ title: 'Live' });
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const uri = `${AppConfig.baseURL}live`;
  const shown = useRef(uri);

  const heard = async (text: string) => {
    // Ignores messages of other web sites, to which a link may have led.
    const message = shown.current.startsWith(AppConfig.baseURL) ? readSiteMessage(text) : undefined;
    if (!message || !isLoggedIn) return;
    const adding = dispatch(addProductCart(message.productId));
    // Doesn't wait for the request, because the cart shows the product as soon as it is added.
    if (message.type === 'checkout') return navigate('CheckoutDetail');
    if (addProductCart.done.match(await adding)) {
      void dispatch(getUserCart());
      dispatch(
        showToast({
          message: 'Agregamos el producto a tu carrito',
          type: 'warning',
          position: 'bottom',
          extra: { type: 'action', label: 'Ir al checkout', action: 'goToCart', color: ThemeColors.zofRed },
        }),
      );
    }
  };
  return (
    <SitePage
      uri={uri}
      agent="vivivedezu/webview"
      script={listenToSite}
      onMove={(address) => {
        shown.current = address;
      }}
      onMessage={heard}
    />
  );
}
