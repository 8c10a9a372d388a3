import { useEffect } from 'react';
import { modalErrors } from '~/base/errorTexts';
import { clearError } from '~/state/auth/accountFamilies';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { addTypeModal } from '~/state/modal/slice';
import { useQueuedModal } from '~/state/modal/useQueuedModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

/** Shows what went wrong when a request asks for it; also what was still to be read when the app was closed. */
export function GenericErrorModal() {
  const dispatch = useAppDispatch();
  const withError = useAppSelector(({ auth }) => auth.withError);
  const error = useAppSelector(({ auth }) => auth.error);
  const isQueued = useAppSelector(({ modal }) => modal.modals.includes('somethingWrong'));
  const { visible, close } = useQueuedModal('somethingWrong');

  useEffect(() => {
    if (withError && !isQueued) dispatch(addTypeModal({ payload: 'somethingWrong' }));
  }, [withError, isQueued, dispatch]);

  return (
    <ErrorModal
      visible={visible}
      onClose={() => {
        close();
        dispatch(clearError());
      }}
      title="Error!"
      // Other requests keep whole answers of the server here.
      message={(typeof error === 'string' && error) || modalErrors()}
    />
  );
}
