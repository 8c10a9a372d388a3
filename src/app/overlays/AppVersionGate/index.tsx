/*
 * Connects the version check with the dialogs that report its outcome. Returning to the app
 * dispatches the check, and three entries of the modal queue decide what is visible. This
 * component doesn't read the result of the check itself.
 */
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { checkAppVersion } from '~/state/app/creators';
import { setLastUpdateCheck } from '~/state/app/slice';
import { useAppDispatch } from '~/state/hooks';
import { useQueuedModal } from '~/state/modal/useQueuedModal';
import { Maintenance } from './Maintenance';
import { UpdateDialog } from './UpdateDialog';

/**
 * Asks the server, each time the user comes back to the app, whether this version needs an update and whether
 * the server is under maintenance.
 */
export function AppVersionGate() {
  const dispatch = useAppDispatch();
  const maintenance = useQueuedModal('maintainance');
  // Only `visible` is used: nothing here closes this dialog, unlike the optional one below.
  const mustUpdate = useQueuedModal('mustUpdate');
  const update = useQueuedModal('update');

  useEffect(() => {
    // Other states, such as 'background', are ignored, so leaving the app sends no request.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void dispatch(checkAppVersion());
    });
    // Without this, a second mount would add a second listener and each return would check twice.
    return () => subscription.remove();
  }, [dispatch]);

  // Closes the optional dialog and records in the store that the update was put off just now.
  const putOff = () => {
    update.close();
    dispatch(setLastUpdateCheck());
  };
  return (
    <>
      <Maintenance visible={maintenance.visible} />
      <UpdateDialog visible={mustUpdate.visible} text="Tenés que actualizar la versión para continuar." />
      <UpdateDialog
        visible={update.visible}
        text="Hay una nueva versión disponible. Querés actualizar?"
        onLater={putOff}
      />
    </>
  );
}
