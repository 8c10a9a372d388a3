/*
 * Shows the stars and the text of a review in one card, and the answer below them if the review
 * has one. Both texts pass through helpers of the moderated module, not straight from the record.
 */
import { StyleSheet } from 'react-native';
import { answerText, reviewText } from '~/base/moderated';
import type { OrderRecord } from '~/base/records/order';
import { StarRating } from '~/ui/inputs/StarRating';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofMediumText, ZofText } from '~/ui/text';

/** The buyer's review of the closet, and the seller's answer. */
export function PurchaseMyReviewCard({ order: { review } }: { order: OrderRecord }) {
  // An order without a review gets no card at all, so the tables of cards can list this component
  // unconditionally.
  if (!review) return null;
  return (
    <ContentCard style={styles.card}>
      <ZofText fontSize={18}>Calificación:</ZofText>
      <ZofMediumText fontSize={15}>Zudevovo: {review.receivers?.[0]?.username}</ZofMediumText>
      <StarRating count={review.stars} size={14} />
      <ZofText fontSize={15}>{reviewText(review)}</ZofText>
      {!!review.answer && (
        <>
          <ZofText fontSize={18} style={styles.answer}>
            Respuesta:
          </ZofText>
          <ZofText fontSize={15}>{answerText(review)}</ZofText>
        </>
      )}
    </ContentCard>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 6 },
  answer: { marginTop: 8 },
});
