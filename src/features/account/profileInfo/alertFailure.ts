import { showAlert } from '~/platform/alert';
import { tellsOfFailure } from '~/state/modal/slice';
import type { AppThunk } from '~/state/store';

/** Shows an alert, unless the app itself already shows a dialog about a failure. */
export const alertFailure =
  (title: string): AppThunk =>
  (_, getState) => {
    if (!tellsOfFailure(getState())) showAlert(title);
  };
