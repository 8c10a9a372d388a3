import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { guardPage } from '~/navigation/navigation';
import { isPublishing, selectImagesForSelling } from '~/state/sell/creators';
import type { AppStore } from '~/state/store';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';

/** Asks before a notice or a link that leads elsewhere takes the photos and all steps of a publication with it. */
export function UnpublishedProduct() {
  const { dispatch, getState } = useStore() as AppStore;
  const [way, setWay] = useState<{ goOn: () => void }>();
  useEffect(
    () =>
      guardPage('Sell', (goOn) => {
        const state = getState();
        if (state.sell.images.length && !isPublishing(state)) setWay({ goOn });
        else goOn();
      }),
    [getState],
  );
  const stay = () => setWay(undefined);
  const leave = () => {
    stay();
    way?.goOn();
    dispatch(selectImagesForSelling());
  };
  return (
    <LeaveModal
      visible={!!way}
      title="Tu producto no está publicado"
      message="Si salís ahora, se pierden las fotos y todo lo que cargaste."
      stayText="SEGUIR PUBLICANDO"
      onStay={stay}
      onLeave={leave}
    />
  );
}
