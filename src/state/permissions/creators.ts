/*
 * Wraps the plain yes or no about a permission in the action storing it.
 */
import * as f from './families';

export const saveHasCameraPermission = (granted: boolean) =>
  f.setHasCameraPermission({ hasCameraPermission: granted });
export const saveHasMediaPermission = (granted: boolean) =>
  f.setHasMediaPermission({ hasMediaPermission: granted });
