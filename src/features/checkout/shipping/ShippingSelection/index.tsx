/*
 * Puts together the shipping page, which shows one seller at a time under a numbered heading.
 * `useDestinations` loads the saved destinations for the page as a whole, and `useStep` says whose
 * shipment is shown. Confirming a card leads back into `useStep`, which either changes `step`, so
 * the same page shows the next seller, or opens the summary.
 */
import { useEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet } from 'react-native';
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { firstMoment } from '~/platform/firstMoment';
import { useHeader } from '~/ui/header/useHeader';
import { EmptyState } from '~/ui/layout/EmptyState';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText } from '~/ui/text';
import { SellerShippingMethods } from './SellerShippingMethods';
import { useDestinations } from './useDestinations';
import { useStep } from './useStep';

/** The buyer chooses how and where the products of each seller are sent, one seller after the other. */
export default function ShippingSelection() {
  useHeader({ title: 'Medio de envío' });
  const saved = useDestinations();
  const { step, shipment, confirm } = useStep();
  const page = useRef<ComponentRef<typeof ScrollArea>>(null);
  // A new step doesn't open a new page, so without this the next seller would appear at the scroll
  // position of the last one.
  useEffect(() => {
    page.current?.scrollTo({ y: 0, animated: false });
    // Ignore the second press of a double press, which was meant for the previous seller.
    firstMoment.begin();
  }, [step]);
  // `step` counts from 0 and the heading from 1. A step without a seller has no shipment and gets
  // the empty state.
  return (
    <ScreenSafeArea>
      <ScrollArea ref={page} contentContainerStyle={styles.page}>
        <TextBanner location={BannerLocation.BUYER_LOCATIONS} marginHorizontal={20} />
        <ZofMediumText
          fontSize={18}
          accessibilityRole="header"
          accessibilityLiveRegion="polite"
          style={styles.step}
        >
          Envío {step + 1}:
        </ZofMediumText>
        {shipment ? (
          <SellerShippingMethods shipment={shipment} saved={saved} onConfirm={confirm} />
        ) : (
          <EmptyState />
        )}
      </ScrollArea>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 20 },
  step: { marginHorizontal: 20, marginBottom: 12 },
});
