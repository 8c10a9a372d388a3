import { useEffect } from 'react';
import { useAppDispatch } from '../hooks';
import { addTypeModal, removeTypeModal, type ModalQueueEntry } from './slice';
import { useQueuedModal } from './useQueuedModal';

/** Keeps a dialog in the queue while `isDue` is true. Returns whether the dialog should be open. */
export function useModalWhile(id: ModalQueueEntry, isDue: boolean): boolean {
  const dispatch = useAppDispatch();
  const { visible } = useQueuedModal(id);
  useEffect(() => {
    if (!isDue) return;
    dispatch(addTypeModal({ payload: id }));
    // Otherwise the dialogs behind it would never open.
    return () => void dispatch(removeTypeModal({ payload: id }));
  }, [id, isDue, dispatch]);
  return isDue && visible;
}
