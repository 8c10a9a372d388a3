import { useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '../../state/store';
import { ErrorModal } from './ErrorModal';

/** Says that something went wrong which the user can't mend, unless the app says so itself at this moment. */
export function useErrorDialog() {
  const store = useStore<AppState>();
  const [visible, setVisible] = useState(false);
  const show = () => {
    const { modals } = store.getState().modal;
    setVisible(!modals.includes('ServerError') && !modals.includes('Blocked'));
  };
  return { show, dialog: <ErrorModal visible={visible} onClose={() => setVisible(false)} /> };
}
