import { useSyncExternalStore } from 'react';
import { currentRoute, navigationRef } from '~/navigation/navigation';
import { PendingReview } from './PendingReview';
import { Welcome } from './Welcome';

const watchPages = (changed: () => void) => navigationRef.addListener('state', changed);

/**
 * What comes up by itself on the home page, not in the middle of something else. It lies over all pages: on iOS a page
 * that is not in view could not show it.
 */
export function Popups() {
  const atHome = useSyncExternalStore(watchPages, () => currentRoute()?.name === 'Home');
  return (
    <>
      <Welcome atHome={atHome} />
      <PendingReview atHome={atHome} />
    </>
  );
}
