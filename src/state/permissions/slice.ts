import { createReducer } from '@reduxjs/toolkit';
import * as f from './families';

/** What the user has allowed; null until she is asked. */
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
