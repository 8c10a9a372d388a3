import { useEffect, useEffectEvent } from 'react';
import { blockedText } from '~/base/errorTexts';
import type { Failure } from '~/state/core/client';
import { watchFailures } from '~/state/core/failure';
import { useAppDispatch } from '~/state/hooks';
import { addTypeModal } from '~/state/modal/slice';
import { useQueuedModal } from '~/state/modal/useQueuedModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useNetworkReachability } from './Offline/useNetworkReachability';

/**
 * Shows a dialog when any request fails because of the server, or because a seller has blocked the user. The
 * screen that sent the request handles the failure too.
 */
export function ServerErrorHandler() {
  const dispatch = useAppDispatch();
  const { isInternetReachable } = useNetworkReachability();
  const serverError = useQueuedModal('ServerError');
  const blocked = useQueuedModal('Blocked');

  const failed = useEffectEvent(({ status = 0, code }: Failure) => {
    const serverFault = code === 'ECONNABORTED' || status > 500;
    if (serverFault && isInternetReachable) dispatch(addTypeModal({ payload: 'ServerError' }));
    if (status === 419) dispatch(addTypeModal({ payload: 'Blocked' }));
  });
  useEffect(() => watchFailures((failure) => failed(failure)), []);

  return (
    <>
      <ErrorModal
        visible={serverError.visible}
        onClose={serverError.close}
        title="Error!"
        message="Ups! Parece que hay un problema en nuestros servidores"
      />
      <ErrorModal
        visible={blocked.visible}
        onClose={blocked.close}
        title="UPS! no podes realizar esta acción."
        message={blockedText}
      />
    </>
  );
}
