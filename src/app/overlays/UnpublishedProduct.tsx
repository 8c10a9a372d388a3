import { useStore } from 'react-redux';
import { isPublishing } from '~/state/sell/creators';
import type { AppState } from '~/state/store';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';
import { useWayOut } from './useWayOut';

/**
 * Asks the seller before she leaves a product that isn't published yet, because its photos and everything she
 * typed would be lost. Opening a tab closes `Sell`, opening the first step closes the photo editor.
 */
export const UnpublishedProduct = () => (
  <>
    <Question page="Sell" />
    <Question page="ImageEdition" />
  </>
);

function Question({ page }: { page: 'Sell' | 'ImageEdition' }) {
  const { getState } = useStore<AppState>();
  const way = useWayOut(page, () => {
    const state = getState();
    return state.sell.images.length > 0 && !isPublishing(state);
  });
  return (
    <LeaveModal
      {...way}
      title="Tu producto no está publicado"
      message="Si salís ahora, se pierden las fotos y todo lo que cargaste."
      stayText="SEGUIR PUBLICANDO"
    />
  );
}
