/*
 * Lays out a card for each parcel and the button that pays, and leaves the payment itself to
 * usePlaceOrder. The choiceId of the route ties the parts together: it goes to the hook, to the
 * search for campaigns and on to ShippingSelection when a parcel is changed. Whether the purchase
 * began with a single product decides where the buyer lands when products are gone.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { findCampaigns } from '~/state/checkout/campaignValues';
import { selectChoice } from '~/state/checkout/selectors';
import { EVENT_START_PAYMENT, sendMarketingEvent } from '~/state/core/marketing';
import type { AppStore } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { CheckoutSummary } from '../shared/CheckoutSummary';
import { useChoice } from '../shared/useChoice';
import { ShippingSummaryCard } from './ShippingSummaryCard';
import { usePlaceOrder } from './usePlaceOrder';

/** The last page before the payment: the parcels of the purchase, their destinations and the total. */
export default function ShippingSummary() {
  const { choiceId, userFromSinglePurchase } = useParams<'ShippingSummary'>();
  // Compared with undefined, so a falsy value such as 0 still counts as a single purchase.
  const fromBuyNow = userFromSinglePurchase !== undefined;
  useHeader({ title: 'Tu compra', back: fromBuyNow ? undefined : () => navigate('CheckoutDetail') });
  const { dispatch, getState } = useStore() as AppStore;
  const { completeProducts: products, shippingList, discounts, campaignValues } = useChoice();
  const change = (editingStep: number) =>
    openNew('ShippingSelection', { choiceId, userFromSinglePurchase, editingStep });
  const leave = () => {
    // The cart page removes products that are no longer for sale, once the cart has been loaded again.
    void dispatch(getUserCart());
    const [product] = products;
    // The product page needs an id, so an empty list leads to the cart even for a single purchase.
    if (fromBuyNow && product) navigate('ProductDetailScreen', { productId: product.id });
    else navigate('CheckoutDetail');
  };
  const { pay, busy, dialog } = usePlaceOrder(choiceId, { fromBuyNow, onMissing: change, onGone: leave });

  // Waits until the page is no longer busy, so the promotions come first. An applied discount
  // makes the search needless, and a value other than null holds it back.
  const needsCampaigns = !busy && discounts.id === undefined && campaignValues === null;
  useEffect(() => {
    if (needsCampaigns) void dispatch(findCampaigns(choiceId, true));
  }, [needsCampaigns, dispatch, choiceId]);
  useEffect(() => {
    // Read from the store instead of the render, so the products aren't a dependency and a change
    // in them doesn't send the event again.
    const { completeProducts } = selectChoice(getState(), choiceId);
    sendMarketingEvent(EVENT_START_PAYMENT, { products: completeProducts, auth: getState().auth });
  }, [getState, choiceId]);

  return (
    <ScreenSafeArea style={styles.page}>
      <ScrollArea contentContainerStyle={styles.content}>
        <TextBanner location={BannerLocation.BUYER_LOCATIONS} style={styles.banner} />
        <View style={styles.cards}>
          {shippingList.map((shipment) => (
            <ShippingSummaryCard key={shipment.step} shipment={shipment} onChange={change} />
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
