/*
 * Lists the reviews of a seller, with her answer under a review where there is one. The review and
 * the answer go through the same layout: a photo and a name above a speech bubble. Their texts
 * pass through the helpers of `~/base/moderated` before they are shown, so the raw fields of the
 * record aren't rendered directly. The stars stand beside the reviewer's name only.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPaddedDateInWords } from '~/base/dates';
import { answerText, reviewText } from '~/base/moderated';
import type { ReviewRecord } from '~/base/records/catalogue';
import { StarRating } from '~/ui/inputs/StarRating';
import { SpeechBubble } from '~/ui/SpeechBubble';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';

/**
 * The part of a user that a bubble needs. Taken from the author's type, so the seller passed in
 * has to offer the same two fields.
 */
type Person = Pick<ReviewRecord['author'], 'username' | 'media'>;

interface SaidProps {
  by: Person;
  text: string;
  /** Shown beside the name. */
  children?: ReactNode;
}

/**
 * Returns a fragment, not a view: head and bubble become direct children of the caller's view,
 * whose `rowGap` of 8 then separates them.
 */
const Said = ({ by, text, children }: SaidProps) => (
  <>
    <View style={styles.head}>
      <UserPhoto media={by.media} size={36} />
      <View style={styles.names}>
        <ZofBoldText fontSize={17} style={styles.name}>
          {by.username}
        </ZofBoldText>
        {children}
      </View>
    </View>
    <SpeechBubble>{text}</SpeechBubble>
  </>
);

/**
 * The seller comes in separately, because the answer is drawn with her name and photo and not with
 * the author's. An empty or missing answer leaves out the whole indented block.
 */
const Review = ({ review, seller }: { review: ReviewRecord; seller: Person }) => (
  <View style={styles.review}>
    <Said by={review.author} text={reviewText(review)}>
      <StarRating count={review.stars} size={16} style={styles.stars} />
    </Said>
    <ZofText fontSize={12} style={styles.date}>
      {formatPaddedDateInWords(review.datetime)}
    </ZofText>
    {!!review.answer && (
      <View style={styles.answer}>
        <Said by={seller} text={answerText(review)} />
      </View>
    )}
  </View>
);

interface ClosetReviewListProps {
  reviews: readonly ReviewRecord[];
  /** The seller, who may have answered the reviews. */
  user: Person;
}

export const ClosetReviewList = memo(function ClosetReviewList({ reviews, user }: ClosetReviewListProps) {
  return (
    <View style={styles.list}>
      {reviews.map((review) => (
        <Review key={review.id} review={review} seller={user} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { rowGap: 24 },
  review: { rowGap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  // If the name is too long, the stars wrap to the next line.
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 2 },
  name: { maxWidth: '100%' },
  stars: { columnGap: 5 },
  date: { color: ThemeColors.warmGray },
  answer: { marginTop: 8, marginLeft: 20, rowGap: 8 },
});
