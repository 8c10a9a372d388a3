/*
 * Shows the state and date of a finished sale, the buyer, her rating and the seller's answer. What
 * appears depends on the order alone: a missing review gives a note that it is pending, a review
 * without an answer adds the button that leads to the answer page, and an exchange adds a line
 * about the staff's check. Nothing is loaded or stored here.
 */
import { StyleSheet, View } from 'react-native';
import { answerText, reviewText } from '~/base/moderated';
import { formatDateInWords } from '~/base/dates';
import { exchangeSteps, isExchange } from '~/base/orders/exchange';
import { ownShipment } from '~/base/orders/shipments';
import { statusText } from '~/base/orders/statusText';
import type { ReviewRecord } from '~/base/records/catalogue';
import type { OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { StarRating } from '~/ui/inputs/StarRating';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';
import { OrderStateLine } from '../shared/OrderStateLine';

/** A sale that has arrived, with the buyer's review. */
export function SaleFinishedCard({ order }: { order: OrderRecord }) {
  // Without a review, the note takes the place of the stars, and both the text and the answer
  // button are left out.
  const { buyer, review } = order;
  // The date of completion comes first. The day on which the shipment was received stands in only
  // if that date is null or undefined.
  const date = formatDateInWords(order.date_finalized ?? ownShipment(order)?.received_date);
  // The answer button passes the whole order along, because the Review page reads it from its
  // params and doesn't load it. The button goes away once the review has an answer.
  return (
    <ContentCard style={styles.card}>
      <OrderStateLine text={statusText(order, true)} date={date} />
      {isExchange(order) && <Verification order={order} />}
      <View style={styles.row}>
        {review ? (
          <StarRating count={review.stars} />
        ) : (
          <ZofLightText fontSize={15}>Calificación pendiente</ZofLightText>
        )}
        <View style={styles.buyer}>
          <UserPhoto small media={buyer.media} size={32} />
          <ZofLightText fontSize={13} numberOfLines={1} style={styles.name}>
            {buyer.username}
          </ZofLightText>
        </View>
      </View>
      {review && <Review review={review} />}
      {review && !review.answer && (
        <PrimaryButton
          text="Responder calificación"
          onPress={() => openNew('Review', { order })}
          style={styles.button}
        />
      )}
    </ContentCard>
  );
}

/**
 * Whether the staff have checked the products that the buyer returns. They only check those for which she blames
 * the seller.
 */
function Verification({ order }: { order: OrderRecord }) {
  // The comparison with null also covers undefined, and false counts as a result. With the values
  // null and false in two products, the order is verified, since one decided product is enough.
  const isVerified = order.products.some((item) => item.change_has_punishment != null);
  // Without a result the line appears only while the exchange waits for the staff. Other exchanges
  // show nothing, so no one is told to expect a check that won't come.
  if (!isVerified && !exchangeSteps(order).awaitsStaff) return null;
  return (
    <ZofMediumText fontSize={14} style={{ color: isVerified ? ThemeColors.zofRed : ThemeColors.darkyellow }}>
      {isVerified ? 'VERIFICADO POR ZOF' : 'PENDIENTE DE VERIFICACIÓN'}
    </ZofMediumText>
  );
}

/**
 * The double negation turns an empty text into false. React Native would otherwise try to render
 * the empty string outside a text component, which can fail. A review with stars only shows no
 * text, and one with just a censored text still gets its line.
 */
const Review = ({ review }: { review: ReviewRecord }) => (
  <>
    {!!(review.review || review.censored_review) && (
      <ZofLightText fontSize={16}>{reviewText(review)}</ZofLightText>
    )}
    {!!review.answer && <ZofText fontSize={15}>Respuesta:</ZofText>}
    {!!review.answer && <ZofLightText fontSize={16}>{answerText(review, '')}</ZofLightText>}
  </>
);

/**
 * The buyer's block and her name may both shrink, so a long name is cut to one line and the stars
 * keep their room.
 */
const styles = StyleSheet.create({
  card: { rowGap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 10 },
  buyer: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, columnGap: 8 },
  name: { flexShrink: 1 },
  button: { marginTop: 10 },
});
