import { useStore } from 'react-redux';
import { isUnsent } from '~/state/sell/uploads';
import type { AppState } from '~/state/store';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';
import { useWayOut } from './useWayOut';

/**
 * Asks the seller before she leaves a product that she hasn't sent yet, because its photos and everything she typed
 * would be lost. Opening a tab closes `Sell`, opening the first step closes the photo editor.
 */
export const UnpublishedProduct = () => (
  <>
    <Question page="Sell" />
    <Question page="ImageEdition" />
  </>
);

function Question({ page }: { page: 'Sell' | 'ImageEdition' }) {
  const { getState } = useStore<AppState>();
  const way = useWayOut(page, () => isUnsent(getState()));
  return (
    <LeaveModal
      {...way}
      title="Tu producto no está publicado"
      message="Si salís ahora, se pierden las fotos y todo lo que cargaste."
      stayText="SEGUIR PUBLICANDO"
    />
  );
}
