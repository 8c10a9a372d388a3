import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure, type Outcome } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';
import { tellsOfFailure } from '~/state/modal/slice';
import type { AppState } from '~/state/store';

/** Sends what was decided on a page. It tells when that failed, with the generic dialog or by `onFailure`. */
export function useSending() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const navigation = useNavigation();
  const error = useErrorDialog();
  const [isSending, setSending] = useState(false);
  /** `onDone` leads on: not who has left meanwhile. Answers whether it went well. */
  const send = async (
    request: Request,
    onDone: () => void = () => undefined,
    onFailure: (last: Outcome) => void = () => error.show(),
  ): Promise<boolean> => {
    setSending(true);
    const last = await dispatch(request);
    setSending(false);
    if (!isFailure(last)) {
      if (navigation.isFocused()) onDone();
      return true;
    }
    if (!tellsOfFailure(store.getState())) onFailure(last);
    return false;
  };
  return { isSending, send, errorDialog: error.dialog };
}
