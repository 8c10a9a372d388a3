import { useStore } from 'react-redux';
import { isPublishing, selectImagesForSelling } from '~/state/sell/creators';
import type { AppStore } from '~/state/store';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';
import { useWayOut } from './useWayOut';

/**
 * Asks the seller before she leaves a product that isn't published yet, because its photos and everything she
 * typed would be lost.
 */
export function UnpublishedProduct() {
  const { dispatch, getState } = useStore() as AppStore;
  const { onLeave, ...way } = useWayOut('Sell', () => {
    const state = getState();
    return state.sell.images.length > 0 && !isPublishing(state);
  });
  const leave = () => {
    onLeave();
    dispatch(selectImagesForSelling());
  };
  return (
    <LeaveModal
      {...way}
      title="Tu producto no está publicado"
      message="Si salís ahora, se pierden las fotos y todo lo que cargaste."
      stayText="SEGUIR PUBLICANDO"
      onLeave={leave}
    />
  );
}
