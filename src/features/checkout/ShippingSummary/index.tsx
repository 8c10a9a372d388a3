import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { EVENT_START_PAYMENT, sendMarketingEvent } from '~/state/core/marketing';
import { useAppSelector } from '~/state/hooks';
import type { AppStore } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { CheckoutSummary } from '../shared/CheckoutSummary';
import { ShippingSummaryCard } from './ShippingSummaryCard';
import { usePlaceOrder } from './usePlaceOrder';
import { WaitingDiscounts } from './WaitingDiscounts';

/** The last page before the payment: the parcels of the purchase, their destinations and the total. */
export default function ShippingSummary() {
  const { userFromSinglePurchase } = useParams<'ShippingSummary'>();
  const fromBuyNow = userFromSinglePurchase !== undefined;
  useHeader({ title: 'Tu compra', back: fromBuyNow ? undefined : () => navigate('CheckoutDetail') });
  const { dispatch, getState } = useStore() as AppStore;
  const shippingList = useAppSelector(({ checkout }) => checkout.shippingList);
  const change = (editingStep: number) =>
    openNew('ShippingSelection', { userFromSinglePurchase, editingStep });
  const leave = () => {
    // The cart page removes products that are no longer for sale, once the cart has been loaded again.
    void dispatch(getUserCart());
    const [product] = getState().checkout.completeProducts;
    if (fromBuyNow && product) navigate('ProductDetailScreen', { productId: product.id });
    else navigate('CheckoutDetail');
  };
  const { pay, busy, dialog } = usePlaceOrder({ fromBuyNow, onMissing: change, onGone: leave });

  useEffect(() => {
    const { auth, checkout } = getState();
    sendMarketingEvent(EVENT_START_PAYMENT, { products: checkout.completeProducts, auth });
  }, [getState]);

  return (
    <ScreenSafeArea style={styles.page}>
      <ScrollArea contentContainerStyle={styles.content}>
        <TextBanner location={BannerLocation.BUYER_LOCATIONS} style={styles.banner} />
        <View style={styles.cards}>
          {fromBuyNow && <WaitingDiscounts />}
          {shippingList.map((choice) => (
            <ShippingSummaryCard key={choice.step} choice={choice} onChange={change} />
          ))}
        </View>
      </ScrollArea>
      <CheckoutSummary loading={busy} handleContinue={pay} />
      {dialog}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  content: { padding: 20 },
  banner: { marginBottom: 16 },
  cards: { rowGap: 16 },
});
