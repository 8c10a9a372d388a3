import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { expiredText, unsureText } from '~/base/errorTexts';
import { isSignedIn } from '~/state/auth/selectors';
import { isUnsure, type Asked, type Outcome } from '~/state/core/ask';
import { tellsOfFailure } from '~/state/modal/slice';
import type { AppState } from '~/state/store';
import { ErrorModal, type ErrorModalProps } from '~/ui/dialogs/ErrorModal';

type Texts = Pick<ErrorModalProps, 'title' | 'message' | 'extra'>;

/**
 * An error dialog for a request that failed. `onRead` is called when the user has closed the dialog, for
 * example to leave a page that would be empty.
 */
export function useErrorDialog(onRead?: () => void) {
  const store = useStore<AppState>();
  const [texts, setTexts] = useState<Texts>();
  /**
   * For data that couldn't be loaded. Does nothing while the app itself shows a dialog about a failure.
   * Without `own` the dialog has the default texts.
   */
  const show = useCallback(
    (own: Texts = {}) => {
      if (!tellsOfFailure(store.getState())) setTexts(own);
    },
    [store],
  );
  /**
   * For something that the user wanted to do. No other dialog reports that it failed, so this one always opens. It
   * also says if the session has expired, or if the server may have done it all the same.
   */
  const tell = useCallback(
    (last: Outcome | Asked<unknown>, own: Texts = {}) => {
      const isExpired = last.meta?.status === 401 && isSignedIn(store.getState());
      setTexts(isUnsure(last) ? { message: unsureText } : isExpired ? { message: expiredText } : own);
    },
    [store],
  );
  const visible = !!texts;
  const close = () => {
    setTexts(undefined);
    onRead?.();
  };
  return {
    show,
    tell,
    visible,
    dialog: <ErrorModal {...texts} visible={visible} onClose={close} />,
  };
}
