/*
 * Turns the error flag of the auth state into an entry of the modal queue, and shows the dialog
 * when the queue says so. The flag and the queue are separate states, so closing has to reset
 * both.
 */
import { useEffect } from 'react';
import { modalErrors } from '~/base/errorTexts';
import { clearError } from '~/state/auth/accountFamilies';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { beginReading } from '~/state/core/failure';
import { addTypeModal } from '~/state/modal/slice';
import { useQueuedModal } from '~/state/modal/useQueuedModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

/** Shows the error that a failed request has put into the store. It isn't shown again when the app restarts. */
export function GenericErrorModal() {
  const dispatch = useAppDispatch();
  const withError = useAppSelector(({ auth }) => auth.withError);
  const error = useAppSelector(({ auth }) => auth.error);
  // Looks for the entry anywhere in the queue, so an error that is waiting behind another modal
  // isn't added twice.
  const isQueued = useAppSelector(({ modal }) => modal.modals.includes('somethingWrong'));
  const { visible, close } = useQueuedModal('somethingWrong');

  useEffect(() => {
    if (withError && !isQueued) dispatch(addTypeModal({ payload: 'somethingWrong' }));
  }, [withError, isQueued, dispatch]);
  // What `beginReading` returns is the effect's cleanup, which runs when the flag is cleared or
  // the component unmounts.
  useEffect(() => (withError ? beginReading() : undefined), [withError]);

  return (
    <ErrorModal
      visible={visible}
      onClose={() => {
        close();
        // Needed besides `close`: with `withError` still set, the first effect would queue the
        // dialog again.
        dispatch(clearError());
      }}
      title="Error!"
      message={error || modalErrors()}
    />
  );
}
