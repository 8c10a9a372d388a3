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
 * Says that something went wrong which the user can't mend, unless the app says so itself at this moment. `onRead` is
 * for a page that has nothing to show without what failed.
 */
export function useErrorDialog(onRead?: () => void) {
  const store = useStore<AppState>();
  const [texts, setTexts] = useState<Texts>();
  /** Without texts of its own it says what every such dialog says. */
  const show = useCallback(
    (own: Texts = {}) => {
      if (!tellsOfFailure(store.getState())) setTexts(own);
    },
    [store],
  );
  /** The same for a deed that failed. Nobody else tells of it, and it may be done all the same. */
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
