import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure, type Outcome } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';

/** Sends what was decided on a page. It tells when that failed, with the generic dialog or by `onFailure`. */
export function useSending() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { tell, dialog: errorDialog } = useErrorDialog();
  const [isSending, setSending] = useState(false);
  /** `onDone` leads on: not who has left meanwhile. Answers whether it went well. */
  const send = async (
    request: Request,
    onDone: () => void = () => undefined,
    onFailure: (last: Outcome) => void = tell,
  ): Promise<boolean> => {
    setSending(true);
    const last = await dispatch(request);
    setSending(false);
    if (isFailure(last)) onFailure(last);
    else if (navigation.isFocused()) onDone();
    return !isFailure(last);
  };
  return { isSending, send, tell, errorDialog };
}
