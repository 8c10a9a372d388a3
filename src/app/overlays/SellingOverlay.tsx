import { lazy, Suspense } from 'react';
import { useTimesTrue } from '~/blocks/useTimesTrue';
import { useAppSelector } from '~/state/hooks';

/** Loaded together with the later screens, because only they can send or change a product. */
const SellingResults = lazy(async () => (await import('../navigators/laterScreens')).sellingResults());

/** The dialogs that tell a seller on any page what became of a product that she has published or changed. */
export function SellingOverlay() {
  // From her first photo on, because without a connection the upload fails before the dialogs could be loaded.
  const isWaiting = useAppSelector(
    ({ sell, product }) => sell.images.length + sell.uploads.length + product.unsaved.length > 0,
  );
  // It stays for the dialogs that are still open when nothing waits any more.
  const wasWaiting = useTimesTrue(isWaiting) > 0;
  return (
    wasWaiting && (
      <Suspense fallback={null}>
        <SellingResults />
      </Suspense>
    )
  );
}
