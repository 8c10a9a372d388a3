import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileHere } from '~/blocks/useWhileHere';
import { DROPPED, isFailure, type Asked, type Outcome } from '~/state/core/ask';
import type { AnyRequest } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';

/** Sends a request, and shows an error dialog if it fails. Pass `onFailure` to handle a failure in another way. */
export function useSending() {
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const { tell, dialog: errorDialog } = useErrorDialog();
  const [isSending, setSending] = useState(false);
  /**
   * `onDone` usually opens the next page, so it isn't called if the user has left this one meanwhile. Resolves to
   * whether the request has succeeded.
   */
  const send = async (
    request: AnyRequest,
    onDone: () => void = () => undefined,
    onFailure: (last: Outcome | Asked<unknown>) => void = tell,
  ): Promise<boolean> => {
    setSending(true);
    const last = await whileHere(dispatch(request));
    setSending(false);
    if (isFailure(last)) onFailure(last);
    else if (last !== DROPPED) onDone();
    return !isFailure(last);
  };
  return { isSending, send, tell, errorDialog };
}
