import { useCallback, useEffect } from 'react';
import { AppState } from 'react-native';
import { permissions } from '~/platform/permission';
import type { Permission } from '~/platform/permission.types';
import { requestPermission } from '~/platform/requestPermission';
import { useAppDispatch } from '~/state/hooks';
import { saveHasCameraPermission, saveHasMediaPermission } from '~/state/permissions/creators';

const saved = { photos: saveHasMediaPermission, camera: saveHasCameraPermission };
const labels = { photos: 'galería', camera: 'camara' };

/**
 * Asks for access to photos and camera when the page opens. Returns the function that asks for one of them again,
 * which is to be called before it is used.
 */
export function useMediaPermissions(): (what: Permission) => Promise<boolean> {
  const dispatch = useAppDispatch();
  const ask = useCallback(
    async (what: Permission) => {
      const isGranted = await requestPermission(what, labels[what]);
      dispatch(saved[what](isGranted));
      return isGranted;
    },
    [dispatch],
  );
  useEffect(() => {
    void ask('photos').then(() => ask('camera'));
  }, [ask]);
  return ask;
}

/**
 * Checks the permissions again when the user returns to the app, because she may have changed them in the settings.
 */
export function useChangedPermissions() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const look = async (what: Permission) => dispatch(saved[what](await permissions.isAllowed(what)));
    const phone = AppState.addEventListener('change', (now) => {
      if (now === 'active') void Promise.all([look('photos'), look('camera')]);
    });
    return () => phone.remove();
  }, [dispatch]);
}
