import { useSyncExternalStore } from 'react';
import { currentRoute, navigationRef } from '~/navigation/navigation';
import { PendingReview } from './PendingReview';
import { Welcome } from './Welcome';

const watchPages = (changed: () => void) => navigationRef.addListener('state', changed);

/**
 * The dialogs that open by themselves, but only while the home page is open. They aren't part of that page, because on
 * iOS a page that another one covers can't show a dialog.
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
