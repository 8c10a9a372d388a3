import { useSyncExternalStore } from 'react';
import { currentRoute, navigationRef } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { PausedCloset } from './PausedCloset';
import { PendingReview } from './PendingReview';
import { Welcome } from './Welcome';

const watchPages = (changed: () => void) => navigationRef.addListener('state', changed);

/**
 * The dialogs that open by themselves, but only while the home page is open. They aren't part of that page, because on
 * iOS a page that another one covers can't show a dialog.
 */
export function Popups() {
  const atHome = useSyncExternalStore(watchPages, () => currentRoute()?.name === 'Home');
  const user = useAppSelector(({ auth }) => auth.user);
  return (
    <>
      <Welcome atHome={atHome} />
      <PausedCloset key={user} atHome={atHome} />
      <PendingReview atHome={atHome} />
    </>
  );
}
