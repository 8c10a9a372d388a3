import { usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { navigate, navigationRef } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { hasUnsentChanges } from '~/state/product/changes';
import { replaceEditableProduct } from '~/state/product/sellerCreators';
import type { AppStore } from '~/state/store';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

/** Asks before the page is left with changes that only this phone knows, whichever way leads out. */
export function useLeavingQuestion() {
  const { dispatch, getState } = useStore() as AppStore;
  const [way, setWay] = useState<NavigationAction>();
  const stay = () => setWay(undefined);
  const leave = () => {
    stay();
    const { savedProduct } = getState().product;
    if (savedProduct) dispatch(replaceEditableProduct(savedProduct));
    if (way) navigationRef.dispatch(way);
  };
  usePreventRemove(useAppSelector(hasUnsentChanges), ({ data: { action } }) => {
    // Just saved, or signed out.
    if (!hasUnsentChanges(getState())) return navigationRef.dispatch(action);
    // The way may lead out of the page of one field.
    navigate('EditProduct');
    setWay(action);
  });
  return (
    <DialogModal
      visible={!!way}
      onClose={stay}
      primaryActionText="SEGUIR EDITANDO"
      onPrimaryAction={stay}
      secondaryActionText="Salir sin guardar"
      onSecondaryAction={leave}
    >
      <DialogTitle>Tenés cambios sin guardar</DialogTitle>
      <DialogMessage>Si salís ahora, se pierden.</DialogMessage>
    </DialogModal>
  );
}
