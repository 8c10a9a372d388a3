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

/** Shown while the user follows nobody. */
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
  // Loads the ids that the follow buttons need. It must be called before `usePages`, because it doesn't load
  // anything while another list of closets is being loaded.
  useFollowedUsersSync();
  const followed = useAppSelector(({ profile }) => profile.followedUsers);
  const isOutdated = useAppSelector(({ profile }) => profile.socialUpdateRequired);
  // Following somebody marks the list as outdated. This is read only once, so that the list doesn't reload while
  // the user is looking at it.
  const [isKept] = useState(onlyPromotions === undefined && !isOutdated);
  const pages = usePages({
    ask: (page) => dispatch(getFollowedUsers(page, PAGE, onlyPromotions)),
    // The server's total also counts closets without a promotion, so it doesn't tell whether more pages follow.
    hasMore: (last) => getFollowedUsers.done.match(last) && last.payload.users.length === PAGE,
    held: followed.length,
    size: PAGE,
    isKept: isKept || undefined,
  });
  if (!onlyPromotions && !followed.length && !pages.running && !pages.failed) return <Recommended />;
  return <People pages={pages} closets={followed} />;
}
