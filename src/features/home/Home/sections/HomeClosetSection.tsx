/*
 * Connects a section of the store to the carousel of closets. `useRow` dispatches the request, and
 * the closets come back through the store as a new `section` prop, not as a result of the hook.
 */
import { useCallback } from 'react';
import { ClosetCarouselSection } from '~/blocks/closets/ClosetCarouselSection';
import { useLinkRouter } from '~/links/router';
import { isSignedIn } from '~/state/auth/selectors';
import { getHomeClosets } from '~/state/home/creators';
import { useAppSelector } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';
import type { HomeSectionProps } from './props';
import { useRow } from './useRow';

/** A row of closets, only for members. They are loaded again each time the row comes into view. */
export function HomeClosetSection({ section, sectionId, load }: HomeSectionProps) {
  const { source, target } = section;
  const router = useLinkRouter();
  const member = useAppSelector(isSignedIn);
  // For a guest `wanted` stays false, so nothing is requested. Closets that are already there
  // aren't considered, which is why a row that comes back into view asks again.
  const { failed, refreshing, refresh } = useRow(load && member, () => getHomeClosets(source, sectionId));

  const openAll = useCallback(() => router.navigate(target), [router, target]);
  return (
    <ClosetCarouselSection
      title={section.title}
      closets={section.closets}
      instead={(failed || refreshing) && <NotYet failed={failed} retry={refresh} partOfPage />}
      onViewAllPress={openAll}
    />
  );
}
