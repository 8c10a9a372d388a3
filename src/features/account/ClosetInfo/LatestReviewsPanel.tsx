import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import { ClosetReviewList } from '~/blocks/closets/ClosetReviewList';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getUserReceivedReviews, saveReviews } from '~/state/users/creators';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ZofText } from '~/ui/text';
import { Panel } from '../shared/about/Panel';

const none: never[] = [];

interface LatestReviewsPanelProps {
  userId: Id;
  pageSize: number;
}

/** What buyers said of a seller, the newest first. */
export function LatestReviewsPanel({ userId, pageSize }: LatestReviewsPanelProps) {
  const dispatch = useAppDispatch();
  const { closet, reviews = none } = useAppSelector(({ user }) => user.selectedCloset[userId]) ?? {};
  const [page, setPage] = useState<'coming' | 'there' | 'failed'>('coming');
  /** How many there were when the last page was asked for: it was the last one if there still are as many. */
  const [before, setBefore] = useState<number>();

  const load = (held: number) =>
    dispatch(getUserReceivedReviews(userId, pageSize, Math.floor(held / pageSize) + 1)).then((last) => {
      setPage(isFailure(last) ? 'failed' : 'there');
      if (!isFailure(last)) setBefore(held);
    });
  const more = () => {
    setPage('coming');
    return load(reviews.length);
  };
  const open = useEffectEvent(() => {
    dispatch(saveReviews(userId, []));
    return load(0);
  });
  useEffect(() => void open(), [userId]);

  const isEmpty = reviews.length === 0;
  return (
    <Panel title="Últimas calificaciones">
      {closet && <ClosetReviewList reviews={reviews} user={closet} />}
      {isEmpty && page === 'there' && <ZofText fontSize={14}>No hay calificaciones</ZofText>}
      {isEmpty && page === 'failed' && <RetryNotice onRetry={more} />}
      {page === 'coming' && (
        <View style={styles.loader}>
          <Loader />
        </View>
      )}
      {!isEmpty && page !== 'coming' && before !== reviews.length && (
        <OutlineButton text="Ver más" onPress={more} style={styles.more} />
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  loader: { height: 60 },
  more: { alignSelf: 'center' },
});
