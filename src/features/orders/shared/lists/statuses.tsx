/*
 * Small components that turn an order into the status line of its card, from plain text to a
 * deadline, a progress bar or stars. They share one props type, so a tab can name any of them as
 * its `Status` and the list renders it without knowing which. None of them loads anything or keeps
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { ownShipment } from '~/base/orders/shipments';
import { getMessage, statusText } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import { StarRating } from '~/ui/inputs/StarRating';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ShipByDeadlineText } from '../ShippingLines';
import { ShippingProgressBar } from '../ShippingProgressBar';

// The components that show the status of an order in a row. Each tab uses one of them.
interface StatusProps {
  /**
   * The list casts its rows to this type, so a whole purchase can arrive here too.
   */
  order: OrderRecord;
}

export const ToPay = ({ order }: StatusProps) => (
  <ZofMediumText fontSize={16}>{getMessage(order)}</ZofMediumText>
);

export const ToSend = ({ order }: StatusProps) => (
  <ShipByDeadlineText date={order.checkpoint} style={styles.deadline} />
);

export function OnItsWay({ order }: StatusProps) {
  // An order may have no shipment of its own. Then nothing is drawn, as the bar needs one.
  const shipment = ownShipment(order);
  return shipment ? <ShippingProgressBar item={shipment} /> : null;
}

export const Cancelled = ({ order }: StatusProps) => <ZofText fontSize={15}>{statusText(order)}</ZofText>;

/**
 * Both finished states share one layout and differ in the flag for `statusText`, which is true for
 * the seller's side. With a review of 4 stars the text gets a colon and 4 is passed on as the
 * count; without a review the text stands alone.
 */
export const Bought = ({ order }: StatusProps) => <Finished order={order} text={statusText(order)} />;
export const Sold = ({ order }: StatusProps) => <Finished order={order} text={statusText(order, true)} />;

/** Also shows the stars of the buyer's review. */
const Finished = ({ order: { review }, text }: StatusProps & { text: string }) => (
  <View style={styles.finished}>
    <ZofText fontSize={15}>{review ? `${text}:` : text}</ZofText>
    {review && <StarRating count={review.stars} size={15} />}
  </View>
);

const styles = StyleSheet.create({
  deadline: { color: ThemeColors.zofRed },
  finished: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
});
