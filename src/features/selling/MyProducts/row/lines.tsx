/*
 * Renders the lines that a tab lists below the title and price of its products. Each component
 * needs at most the product as a prop, so tabs can combine them freely; facts about the seller and
 * the function that opens dialogs come from the context. The height of a row is calculated from
 * the number of listed lines and isn't measured: four lines give max(110, 46 + 20 * 4) = 126. A
 * line that renders nothing still counts, and a taller one needs room from its neighbours.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { photoErrors } from '~/base/errorTexts';
import { labelOf } from '~/base/labels/labelOf';
import { hasLiveOffer, hasPendingOffer } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';
import { counted } from '~/base/texts';
import { TimeToAnswer } from '~/blocks/TimeToAnswer';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { MyProductsContext } from '../context';

/** Each component in this file is a line below the title and the price of a product. It may render nothing. */
export interface LineProps {
  item: ProductRecord;
}

/**
 * Read out as one element with the number and its noun, as the picture alone would leave the
 * number unexplained.
 */
export const FavouritesCount = ({ item }: LineProps) => (
  <View accessible accessibilityLabel={counted(item.count_favourite, 'favorito')} style={styles.inRow}>
    <Picture name="favourite-dark" size={14} />
    <ZofText fontSize={14}>{item.count_favourite}</ZofText>
  </View>
);

export function SkuAndStock({ item: { sku, stock } }: LineProps) {
  const { isShowroom } = use(MyProductsContext);
  // A showroom with sku "A1" and stock 2 gets "Sku: A1 Stock: 2", another seller just "Sku: A1". A
  // stock of 0 is still shown, because the filter sees the text "Stock: 0" and not the number.
  const text = [sku && `Sku: ${sku}`, isShowroom && `Stock: ${stock}`].filter(Boolean).join(' ');
  return text ? (
    <ZofText fontSize={14} numberOfLines={1}>
      {text}
    </ZofText>
  ) : null;
}

/**
 * Several statuses share a text, so the seller sees neither the kinds of approval nor the
 * difference between a pause and a vacation.
 */
const statusTexts = {
  STATUS_LIVE: 'Disponible',
  STATUS_RESERVED: 'Reservado',
  STATUS_PENDING: 'Pendiente de aprobación',
  STATUS_PENDING_APPROVAL: 'Pendiente de aprobación',
  STATUS_PENDING_APPROVAL_EDITED: 'Pendiente de aprobación',
  STATUS_PENDING_APPROVAL_CORRECTED: 'Pendiente de aprobación',
  STATUS_PAUSED: 'Pausado',
  STATUS_VACATION: 'Pausado',
  STATUS_FINISHED: 'Vendido',
  STATUS_REJECTED: 'Rechazado',
};

export function ProductStatusLabel({ item }: LineProps) {
  // A pending offer takes precedence over the status, so a live product then reads "OFERTA
  // PENDIENTE". The upper case doesn't reach the ending for an accepted offer: "DISPONIBLE - En
  // oferta".
  const text = hasPendingOffer(item) ? 'Oferta Pendiente' : labelOf(statusTexts, item.status);
  return (
    <ZofMediumText fontSize={18} numberOfLines={1} style={styles.red}>
      {text.toUpperCase()}
      {hasLiveOffer(item) && ' - En oferta'}
    </ZofMediumText>
  );
}

/** How much time is left to answer the offer, or to buy at its price. */
export function OfferTimeLabel({ item }: LineProps) {
  const isLive = hasLiveOffer(item);
  // Past this line the offer is either live or pending, so `isLive` is enough to choose the kind.
  if (!isLive && !hasPendingOffer(item)) return null;
  return (
    <ZofText fontSize={14} numberOfLines={1} style={styles.red}>
      <TimeToAnswer since={item.offers[0]?.date_edited} kind={isLive ? 'live' : 'pending'} />
    </ZofText>
  );
}

/**
 * Counts as a line of 20 but takes 10, which leaves some height to the lines around it.
 */
export const Gap = () => <View style={styles.gap} />;

export const AwaitsApproval = () => (
  <ZofMediumText fontSize={15} numberOfLines={1} style={styles.waiting}>
    Pendiente de aprobación
  </ZofMediumText>
);

export function RejectionReason({ item }: LineProps) {
  // The picture is 20 wide, and 12 more on each side make an area of 44 that reacts to a press.
  const { show } = use(MyProductsContext);
  return (
    <View style={styles.inRow}>
      <ZofText fontSize={15} style={styles.red}>
        {`Motivo: ${photoErrors(item.last_rejection)}`}
      </ZofText>
      <Press label="Por qué lo rechazaron" hitSlop={12} onPress={() => show('reason', item)}>
        <Picture name="info_red" size={20} />
      </Press>
    </View>
  );
}

export function RepublishButton({ item }: LineProps) {
  const { show } = use(MyProductsContext);
  const [isBusy, setBusy] = useState(false);
  const republish = async () => {
    setBusy(true);
    // Waiting for `show` keeps the button in its loading state until the republishing has settled.
    await show('republish', item);
    setBusy(false);
  };
  // Taken from the product and not from local state, so it is still right after the row has been
  // unmounted and rendered again.
  const isDone = !!item.republished_as;
  return (
    <PrimaryButton
      text={isDone ? 'Republicado' : 'Republicar'}
      disabled={isDone}
      loading={isBusy}
      onPress={republish}
      style={styles.republish}
    />
  );
}

const styles = StyleSheet.create({
  inRow: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  gap: { height: 10 },
  red: { color: ThemeColors.zofRed },
  waiting: { color: ThemeColors.darkyellow },
  republish: { alignSelf: 'flex-start', minWidth: 130, height: 36, marginTop: 10 },
});
