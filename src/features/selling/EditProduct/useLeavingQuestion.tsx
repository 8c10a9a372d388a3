import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { backTo, guardPage, navigationRef } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { hasUnsentChanges } from '~/state/product/changes';
import { replaceEditableProduct } from '~/state/product/sellerCreators';
import type { AppStore } from '~/state/store';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';

/**
 * Asks the seller before she leaves the page with unsaved changes, whether she goes back or opens another page. While
 * they are being saved she can leave, because then they aren't lost.
 */
export function useLeavingQuestion(isSaving: boolean) {
  const { dispatch, getState } = useStore() as AppStore;
  const [leaving, setLeaving] = useState<{ goOn: () => void }>();
  const stay = () => setLeaving(undefined);
  const leave = () => {
    stay();
    const { savedProduct } = getState().product;
    if (savedProduct) dispatch(replaceEditableProduct(savedProduct));
    leaving?.goOn();
  };
  const ask = (goOn: () => void) => {
    // The changes have just been saved, or the user has signed out.
    if (isSaving || !hasUnsentChanges(getState())) return goOn();
    // The user may be on a page that edits one field, but the dialog is on this page.
    backTo('EditProduct');
    setLeaving({ goOn });
  };
  usePreventRemove(useAppSelector(hasUnsentChanges) && !isSaving, ({ data: { action } }) =>
    ask(() => navigationRef.dispatch(action)),
  );
  // `usePreventRemove` isn't called when a page in a tab opens, although that closes this page too.
  const leads = useEffectEvent(ask);
  useEffect(() => guardPage('EditProduct', (goOn) => leads(goOn)), []);
  return (
    <LeaveModal
      visible={!!leaving}
      title="Tenés cambios sin guardar"
      message="Si salís ahora, se pierden."
      stayText="SEGUIR EDITANDO"
      leaveText="Salir sin guardar"
      onStay={stay}
      onLeave={leave}
    />
  );
}
