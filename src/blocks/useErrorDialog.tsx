import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { tellsOfFailure } from '../state/modal/slice';
import type { AppState } from '../state/store';
import { ErrorModal, type ErrorModalProps } from '../ui/dialogs/ErrorModal';

type Texts = Pick<ErrorModalProps, 'title' | 'message' | 'extra'>;

/** Says that something went wrong which the user can't mend, unless the app says so itself at this moment. */
export function useErrorDialog() {
  const store = useStore<AppState>();
  const [texts, setTexts] = useState<Texts>();
  /** Without texts of its own it says what every such dialog says. */
  const show = useCallback(
    (own: Texts = {}) => {
      if (!tellsOfFailure(store.getState())) setTexts(own);
    },
    [store],
  );
  const visible = !!texts;
  return {
    show,
    visible,
    dialog: <ErrorModal {...texts} visible={visible} onClose={() => setTexts(undefined)} />,
  };
}
