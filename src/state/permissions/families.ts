/*
 * These actions carry the answers about permissions, and the reducer takes each into its field.
 */
import { action } from '../core/family';

export const setHasCameraPermission = action<{ hasCameraPermission: boolean }>()(
  'PERMISSIONS::SET_HAS_CAMERA_PERMISSIONS',
);
export const setHasMediaPermission = action<{ hasMediaPermission: boolean }>()(
  'PERMISSIONS::SET_HAS_MEDIAS_PERMISSIONS',
);
