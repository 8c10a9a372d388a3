/*
 * Keeps the latest answer about the camera and about the media. Each action replaces one field and
 * leaves the other, so one permission can be known while the other is still null.
 */
import { createReducer } from '@reduxjs/toolkit';
import * as f from './families';

/** Whether the user has granted these permissions. Null until she was asked. */
interface PermissionsState {
  hasCameraPermission: boolean | null;
  hasMediaPermission: boolean | null;
}
const initial: PermissionsState = { hasCameraPermission: null, hasMediaPermission: null };

export const permissionsSlice = createReducer(initial, (on) => {
  on.addCase(f.setHasCameraPermission, (state, { hasCameraPermission }) => {
    state.hasCameraPermission = hasCameraPermission;
  });
  on.addCase(f.setHasMediaPermission, (state, { hasMediaPermission }) => {
    state.hasMediaPermission = hasMediaPermission;
  });
});
