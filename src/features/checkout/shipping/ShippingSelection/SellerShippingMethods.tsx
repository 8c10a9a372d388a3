/*
 * Renders the step of one seller: who sends, notices for what failed to load, and a card for each
 * kind of shipping she offers. The saved destinations come from the parent, the carriers and
 * prices from hooks called here, and the chosen destination of each kind from the store. Carriers
 * decide which kinds appear, prices decide their order, and the buyer's decision goes up through
 * `onConfirm`.
 */
import { StyleSheet, View } from 'react-native';
import {
  destinationKinds,
  savedOfKind,
  placeChosen,
  shippingKinds,
  type ChosenPlace,
} from '~/base/purchase/destinations';
import type { Shipment } from '~/base/purchase/sellers';
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import type { Answered } from '~/blocks/useAnswer';
import { useAppSelector } from '~/state/hooks';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useChoice } from '~/features/checkout/shared/useChoice';
import { KindCard } from './KindCard';
import { KindSkeleton } from './KindSkeleton';
import { openShippingMethodEditor } from './openShippingMethodEditor';
import { Sender } from './Sender';
import { useCarriersOfSeller } from './useCarriersOfSeller';
import { useEstimates } from './useEstimates';

interface SellerShippingMethodsProps {
  shipment: Shipment;
  /** The state of the request for the buyer's saved destinations. */
  saved: Answered<unknown>;
  onConfirm: (place: ChosenPlace, estimate: ShippingEstimateEntry) => void;
}

/** A seller and the kinds of shipping for her products, the cheapest first. */
export function SellerShippingMethods({ shipment, saved, onConfirm }: SellerShippingMethodsProps) {
  const { carriers, ...asked } = useCarriersOfSeller(shipment.sellerId);
  const destinations = useAppSelector(({ checkout }) => checkout.shippingMethods);
  const { shippingMethodSelected: chosen } = useChoice();
  // Carriers that failed to load don't hold the prices back, because loading has ended then too.
  // Shipping to a home can still be priced and chosen.
  const estimates = useEstimates(shipment, !asked.loading && !!saved.answer);

  // A kind that needs no carrier is offered by every seller. While `carriers` is empty, before the
  // answer or after a failure, only such kinds are left.
  const isOffered = ({ carrier }: { carrier?: string }) =>
    carrier === undefined || carriers.some(({ name }) => name === carrier);
  // `filter` and `map` make new arrays, so `sort` leaves the shared `shippingKinds` as it is.
  // Prices of 900, none and 0 end up as 0, 900, none. Two kinds without a price differ by 0 and
  // keep their order; with `Infinity` in `priceOf` the difference would be NaN.
  const kinds = shippingKinds
    .filter((kind) => isOffered(destinationKinds[kind]))
    .map((kind) => ({
      kind,
      estimate: estimates.answer?.find(({ addressId }) => addressId === chosen[kind]?.id),
    }))
    .sort((a, b) => priceOf(a.estimate) - priceOf(b.estimate));
  // Loading prices don't count here: the cards are shown already and get `waiting` instead.
  const isLoading = saved.loading || asked.loading;
  return (
    <View style={styles.card}>
      <Sender shipment={shipment} />
      {saved.failed && <RetryNotice onRetry={saved.retry} />}
      {estimates.failed && <RetryNotice onRetry={estimates.retry} />}
      {asked.failed && !saved.failed && (
        <ContentCard style={styles.missing}>
          <ZofText fontSize={15} style={styles.text}>
            No pudimos ver todas las formas de envío de esta vendedora. Puede haber otras más baratas.
          </ZofText>
          <OutlineButton text="Reintentar" onPress={asked.retry} />
        </ContentCard>
      )}
      {isLoading && kinds.map(({ kind }) => <KindSkeleton key={kind} />)}
      {!isLoading &&
        !!saved.answer &&
        kinds.map(({ kind, estimate }) => (
          <KindCard
            key={kind}
            place={placeChosen(kind, chosen[kind])}
            estimate={estimate}
            waiting={estimates.loading}
            onConfirm={onConfirm}
            hasSaved={savedOfKind(kind, destinations).length > 0}
            onChange={() => openShippingMethodEditor(kind, destinations, carriers)}
          />
        ))}
    </View>
  );
}

/** Kinds of shipping without a price come last. */
const priceOf = (entry?: ShippingEstimateEntry): number => entry?.estimate.value ?? Number.MAX_VALUE;

const styles = StyleSheet.create({
  missing: { alignItems: 'center', rowGap: 12 },
  text: { textAlign: 'center' },
  card: { flex: 1, gap: 16, padding: 20, backgroundColor: ThemeColors.backgroundGrey },
});
