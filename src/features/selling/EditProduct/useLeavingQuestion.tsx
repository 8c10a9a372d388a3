import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { guardPage, navigate, navigationRef } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { hasUnsentChanges } from '~/state/product/changes';
import { replaceEditableProduct } from '~/state/product/sellerCreators';
import type { AppStore } from '~/state/store';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';

/** Asks before the page is left with changes that only this phone knows, whichever way leads out. */
export function useLeavingQuestion() {
  const { dispatch, getState } = useStore() as AppStore;
  const [way, setWay] = useState<{ goOn: () => void }>();
  const stay = () => setWay(undefined);
  const leave = () => {
    stay();
    const { savedProduct } = getState().product;
    if (savedProduct) dispatch(replaceEditableProduct(savedProduct));
    way?.goOn();
  };
  const ask = (goOn: () => void) => {
    // Just saved, or signed out.
    if (!hasUnsentChanges(getState())) return goOn();
    // The way may lead out of the page of one field.
    navigate('EditProduct');
    setWay({ goOn });
  };
  usePreventRemove(useAppSelector(hasUnsentChanges), ({ data: { action } }) =>
    ask(() => navigationRef.dispatch(action)),
  );
  // What leads to a tab removes nothing by itself.
  const leads = useEffectEvent(ask);
  useEffect(() => guardPage('EditProduct', (goOn) => leads(goOn)), []);
  return (
    <LeaveModal
      visible={!!way}
      title="Tenés cambios sin guardar"
      message="Si salís ahora, se pierden."
      stayText="SEGUIR EDITANDO"
      leaveText="Salir sin guardar"
      onStay={stay}
      onLeave={leave}
    />
  );
}
