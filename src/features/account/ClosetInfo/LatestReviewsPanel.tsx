/*
 * Shows a seller's reviews page by page. The reviews live in the store under the seller's id,
 * while `usePages` keeps track of loading, failure and whether there is more. A request adds its
 * reviews to the store, and the panel draws them from there.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import { ClosetReviewList } from '~/blocks/closets/ClosetReviewList';
import { usePages } from '~/blocks/pages/usePages';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getUserReceivedReviews, saveReviews } from '~/state/users/creators';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ZofText } from '~/ui/text';
import { AboutPanel } from '../shared/about/AboutPanel';

/**
 * One array for every render, so that the review list isn't handed a new empty one each time.
 */
const none: never[] = [];

interface LatestReviewsPanelProps {
  userId: Id;
  pageSize: number;
}

/** The reviews that a seller got from her buyers, the newest first. */
export function LatestReviewsPanel({ userId, pageSize }: LatestReviewsPanelProps) {
  const dispatch = useAppDispatch();
  // Nothing may be stored for this seller yet, and then there is neither a closet nor a review.
  const { closet, reviews = none } = useAppSelector(({ user }) => user.selectedCloset[userId]) ?? {};
  const { running, failed, hasMore, open, more } = usePages({
    ask: (page, append, rows) => {
      // The store always appends, so the old reviews are removed before the first page is loaded.
      if (!append) dispatch(saveReviews(userId, []));
      return dispatch(getUserReceivedReviews(userId, rows, page));
    },
    // A short page doesn't end the list, an empty one does. With 5 reviews and pages of 3, the
    // third request is the one that hides "Ver más".
    hasMore: (last) => getUserReceivedReviews.done.match(last) && last.payload.data.length > 0,
    held: reviews.length,
    size: pageSize,
  });
  // Separates the two kinds of failure. If there are no reviews yet, a notice offers to start
  // again; if a later page fails, the reviews stay and "Ver más" serves as the retry.
  const isEmpty = reviews.length === 0;
  return (
    <AboutPanel title="Últimas calificaciones">
      {closet && <ClosetReviewList reviews={reviews} user={closet} />}
      {running && (
        <View style={styles.loader}>
          <Loader />
        </View>
      )}
      {!running && isEmpty && failed && <RetryNotice onRetry={open} />}
      {!running && isEmpty && !failed && <ZofText fontSize={14}>No hay calificaciones</ZofText>}
      {!running && !isEmpty && hasMore && <OutlineButton text="Ver más" onPress={more} style={styles.more} />}
    </AboutPanel>
  );
}

const styles = StyleSheet.create({
  loader: { height: 60 },
  more: { alignSelf: 'center' },
});
