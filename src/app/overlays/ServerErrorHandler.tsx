/*
 * Turns failed requests into at most one of two queued dialogs. The listener sorts a failure by
 * status and code, queues the type of its dialog and returns whether it did so; the two modals
 * below open and close through that queue.
 */
import { useEffect, useEffectEvent } from 'react';
import { blockedText } from '~/base/errorTexts';
import { useInView } from '~/platform/inView';
import type { Failure } from '~/state/core/client';
import { isReading, watchFailures } from '~/state/core/failure';
import { useAppDispatch } from '~/state/hooks';
import { addTypeModal } from '~/state/modal/slice';
import { useQueuedModal } from '~/state/modal/useQueuedModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useNetworkReachability } from './Offline/useNetworkReachability';

/**
 * Shows a dialog when any request fails because of the server, or because a seller has blocked the user. The page that
 * sent the request then needs no dialog of its own.
 */
export function ServerErrorHandler() {
  const dispatch = useAppDispatch();
  const { isInternetReachable } = useNetworkReachability();
  const serverError = useQueuedModal('ServerError');
  const blocked = useQueuedModal('Blocked');
  const isInView = useInView();

  const failed = useEffectEvent(({ status = 0, code }: Failure) => {
    if (!isInView) return false;
    // 502 passes but 500 doesn't. A failure without a status counts as 0, so it needs the code
    // ECONNABORTED. Reachability starts as false, so nothing counts as the server's fault before
    // the first network report.
    const isServersFault = (code === 'ECONNABORTED' || status > 500) && isInternetReachable && !isReading();
    // 419 needs neither the network nor the reading check, only that the app is in view.
    if (!isServersFault && status !== 419) return false;
    dispatch(addTypeModal({ payload: isServersFault ? 'ServerError' : 'Blocked' }));
    return true;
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
