import { useCallback, useEffect } from 'react';
import { useLinkRouter } from '~/links/router';
import { userRecommend } from '~/state/auth/accountCreators';
import { isSignedIn } from '~/state/auth/selectors';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getHomeClosets } from '~/state/home/creators';
import { ClosetCarouselSection } from '~/blocks/closets/ClosetCarouselSection';
import type { HomeSectionProps } from './HomeSection';

/** For members: who follows her, or whom she may like to follow. Asked for anew whenever it comes into view. */
export function HomeClosetSection({ section, sectionId, load }: HomeSectionProps) {
  const { source, target } = section;
  const dispatch = useAppDispatch();
  const router = useLinkRouter();
  const member = useAppSelector(isSignedIn);
  const ofFollowers = /followers/i.test(source);
  const recommended = useAppSelector(({ auth }) => (ofFollowers ? undefined : auth.userRecommends));
  useEffect(() => {
    if (load && member) void dispatch(ofFollowers ? getHomeClosets(source, sectionId) : userRecommend());
  }, [load, member, ofFollowers, source, sectionId, dispatch]);

  const openAll = useCallback(() => router.navigate(target), [router, target]);
  return (
    <ClosetCarouselSection
      title={section.title}
      closets={recommended ?? section.closets}
      onViewAllPress={openAll}
    />
  );
}
