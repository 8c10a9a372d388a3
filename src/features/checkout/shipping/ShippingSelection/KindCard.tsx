/*
 * Draws one way of shipping with its destination, its price and a link to change the destination.
 * The card has three states: the price is loading, the destination is served, or nobody ships
 * there. Only a served one can be chosen; the link works in all three, so the buyer can always
 * pick another destination. The price text depends on the buyer's choice as well as on the
 * estimate, because a promotion can make the shipping free.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { destinationKinds, placeLines, type ChosenPlace } from '~/base/purchase/destinations';
import { freeShippingTexts, hasFreeShippingPromo } from '~/base/purchase/freeShipping';
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Divider } from '~/ui/layout/Divider';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { LockerNote } from '../shared/LockerNote';
import { useChoice } from '~/features/checkout/shared/useChoice';
import { Bar } from './KindSkeleton';

interface KindCardProps {
  place: ChosenPlace;
  /**
   * Undefined if there is no estimate. That differs from an estimate whose value is null, which
   * means that nobody ships to this destination.
   */
  estimate: ShippingEstimateEntry | undefined;
  /** Whether the price is still being loaded. */
  waiting: boolean;
  /**
   * Gets the estimate along with the place, so the caller needn't look up the price that the buyer
   * has just seen.
   */
  onConfirm: (place: ChosenPlace, estimate: ShippingEstimateEntry) => void;
  /** Whether the buyer has saved destinations of this kind. */
  hasSaved: boolean;
  onChange: () => void;
}

/** One kind of shipping, with its destination and its price. Pressing the upper row chooses it. */
export function KindCard({ place, estimate, waiting, onConfirm, hasSaved, onChange }: KindCardProps) {
  // Kinds without a text of their own for the first destination use the usual link text.
  const { title, link, firstLink = link } = destinationKinds[place.type];
  const cost = useCost(estimate);
  // Compares with null because 0 is a valid price: free shipping is served too.
  const isServed = estimate?.estimate.value != null;
  // While a price is loading, an estimate that is already there can't be confirmed either.
  const isReady = !waiting && isServed;
  // Only the two carrier kinds are asked for `is_locker`; the check of the type comes first so
  // that `methodInfo` is read for these alone.
  const isLocker = (place.type === 'oca' || place.type === 'ca') && place.methodInfo?.is_locker;
  return (
    <ContentCard style={styles.card}>
      <Press
        label={waiting ? title : `${title}: ${cost}`}
        disabled={!isReady}
        onPress={() => estimate && onConfirm(place, estimate)}
        style={styles.row}
      >
        <ZofMediumText fontSize={15} style={styles.title}>
          {title}
        </ZofMediumText>
        {waiting ? (
          <Bar width={60} />
        ) : (
          <ZofMediumText fontSize={15} style={!isReady && styles.line}>
            {cost}
          </ZofMediumText>
        )}
        <Picture
          name="chevron-right"
          size={20}
          tint={isReady ? ThemeColors.zofRed : ThemeColors.mediumGray}
        />
      </Press>
      <View style={waiting ? styles.bars : styles.lines}>
        {placeLines(place, ' - ').map((line) =>
          waiting ? (
            <Bar key={line} width="60%" />
          ) : (
            <ZofText key={line} fontSize={14} style={styles.line}>
              {line}
            </ZofText>
          ),
        )}
      </View>
      {!waiting && estimate && !isServed && (
        <ZofText fontSize={14} style={styles.unserved}>
          Nadie hace envíos a este destino. Elegí otro para recibir tu compra.
        </ZofText>
      )}
      {isLocker && (
        <View style={styles.note}>
          <LockerNote />
        </View>
      )}
      <Divider style={styles.rule} />
      <UnderlinedLinkButton text={hasSaved ? link : firstLink} onPress={onChange} />
    </ContentCard>
  );
}

/**
 * Turns an estimate into the text of its price. No estimate gives 'A calcular', one with a null
 * value 'Sin envío', one with the value 0 the text for free shipping, and any other value the
 * formatted amount unless a promotion applies.
 */
function useCost(estimate: ShippingEstimateEntry | undefined): string {
  // `useChoice` is a hook, so it has to run at every render, before the return for a missing
  // value.
  const isPromoted = hasFreeShippingPromo(estimate, useChoice());
  const value = estimate?.estimate.value;
  // Comes before the promotion is looked at, so a destination that nobody serves is never shown as
  // free.
  if (value == null) return estimate ? 'Sin envío' : 'A calcular';
  return isPromoted || value === 0 ? freeShippingTexts.price : `$${formatCurrency(value)}`;
}

const styles = StyleSheet.create({
  card: { paddingVertical: 6, paddingHorizontal: 16 },
  row: { minHeight: 45, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  title: { flex: 1 },
  lines: { gap: 2 },
  bars: { gap: 8, paddingVertical: 3 },
  line: { lineHeight: 20, color: ThemeColors.warmGray },
  unserved: { marginTop: 8, color: ThemeColors.error },
  note: { marginTop: 8 },
  rule: { marginTop: 8 },
});
