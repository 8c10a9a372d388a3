import { useEffect, useState } from 'react';
import { ClosetList } from '~/blocks/closets/ClosetList';
import { useFollowedUsersSync } from '~/blocks/guard/useIdsSync';
import { usePages } from '~/blocks/pages/usePages';
import { userRecommend } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getFollowedUsers } from '~/state/profile/creators';
import { PAGE, People } from './People';
import { Tip } from './Tip';

const tip = <Tip lines={['Seguí vestidores para enterarte', 'primera de las novedades!']} />;

/** For who follows nobody. */
function Recommended() {
  const dispatch = useAppDispatch();
  const closets = useAppSelector(({ auth }) => auth.userRecommends);
  const [loading, setLoading] = useState(true);
  useEffect(() => {
    void dispatch(userRecommend()).then(() => setLoading(false));
  }, [dispatch]);
  return <ClosetList list={closets} loading={loading} ListHeaderComponent={tip} />;
}

export function Followed({ onlyPromotions }: { onlyPromotions: boolean | undefined }) {
  const dispatch = useAppDispatch();
  // Before the list asks: it waits while another one is on its way, and the buttons of the list need it.
  useFollowedUsersSync();
  const followed = useAppSelector(({ profile }) => profile.followedUsers);
  const isOutdated = useAppSelector(({ profile }) => profile.socialUpdateRequired);
  // Following somebody on this page must not take the list from under her finger.
  const [isKept] = useState(onlyPromotions === undefined && !isOutdated);
  const pages = usePages({
    ask: (page) => dispatch(getFollowedUsers(page, PAGE, onlyPromotions)),
    // The totals count those without a promotion too.
    hasMore: (last) => getFollowedUsers.done.match(last) && last.payload.users.length === PAGE,
    held: followed.length,
    size: PAGE,
    isKept: isKept || undefined,
  });
  if (!onlyPromotions && !followed.length && !pages.running && !pages.failed) return <Recommended />;
  return <People pages={pages} closets={followed} />;
}
