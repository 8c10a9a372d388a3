import { lazy, Suspense } from 'react';
import { useTimesTrue } from '~/blocks/useTimesTrue';
import { useAppSelector } from '~/state/hooks';

/** Loaded together with the later screens, because only they can send a product. */
const PublishingResult = lazy(async () => (await import('../navigators/laterScreens')).publishingResult());

/** The dialogs that tell a seller on any page what became of a product that she has published. */
export function SellingOverlay() {
  // From her first photo on, because without a connection the upload fails before the dialogs could be loaded.
  const isWaiting = useAppSelector(({ sell }) => sell.images.length + sell.uploads.length > 0);
  // It stays for the dialogs that are still open when nothing waits any more.
  const wasWaiting = useTimesTrue(isWaiting) > 0;
  return (
    wasWaiting && (
      <Suspense fallback={null}>
        <PublishingResult />
      </Suspense>
    )
  );
}
