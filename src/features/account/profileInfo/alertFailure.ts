import { showAlert } from '~/platform/alert';
import { tellsOfFailure } from '~/state/modal/slice';
import type { AppThunk } from '~/state/store';

/** Unless the app itself says at this moment that the server is at fault. */
export const alertFailure =
  (title: string): AppThunk =>
  (_, getState) => {
    if (!tellsOfFailure(getState())) showAlert(title);
  };
